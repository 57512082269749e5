import { memo } from 'react';
import { daysLeftFromCurrentDate, formatDate, localDay } from '../../../core/helpers/dates';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaParticipationBannerProps {
  name: string;
  rewardPoints?: number | null;
  navigation: Pick<AppNavigation, 'navigate'>;
  isCredited: boolean;
  /** Date when the customer will receive the points, as the backend sent it. */
  creditOn?: string;
}

/** Thanks the customer after the Christmas festival, and shows when the reward points are credited. */
export const BonanzaParticipationBanner = memo(function BonanzaParticipationBanner({
  name,
  rewardPoints,
  navigation,
  isCredited,
  creditOn,
}: BonanzaParticipationBannerProps) {
  return (
    <BonanzaBanner
      intro="Thanks for participating"
      title={`in the ${name}`}
      text={isCredited ? 'Points credited' : creditText(rewardPoints ?? 0, creditOn)}
      onViewDetails={() => navigation.navigate('RewardParticipation')}
    />
  );
});

function creditText(points: number, creditOn = ''): string {
  if (points <= 0) return 'See you next time!';
  const day = localDay(creditOn);
  if (Number.isNaN(day.getTime())) return 'Points will be credited';
  if (daysLeftFromCurrentDate(creditOn) === 0) return 'Points will be credited today';
  return `Points will be credited on ${day.getDate()} ${formatDate(day, 'MMMM YYYY')}`;
}
