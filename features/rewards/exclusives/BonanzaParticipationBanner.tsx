import { memo } from 'react';
import { formatDate, localDay } from '../../../core/helpers/dates';
import { textAt } from '../../../core/helpers/lookups';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { CAMPAIGN_DATA } from '../../../core/records/CAMPAIGN_DATA';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaParticipationBannerProps {
  name: string;
  rewardPoints?: number | null;
  navigation: Pick<AppNavigator, 'navigate'>;
  /** The points are on the card. */
  isCredited: boolean;
}

/** What the festival brings to who took part. */
export const BonanzaParticipationBanner = memo(function BonanzaParticipationBanner({
  name,
  rewardPoints,
  navigation,
  isCredited,
}: BonanzaParticipationBannerProps) {
  return (
    <BonanzaBanner
      intro="Thanks for participating"
      title={`in the ${name}`}
      text={isCredited ? 'Points credited' : creditText(rewardPoints ?? 0)}
      onViewDetails={() => navigation.navigate('RewardParticipation')}
    />
  );
});

function creditText(points: number): string {
  if (points <= 0) return 'See you next time!';
  const day = localDay(textAt('additionalData.creditOn', CAMPAIGN_DATA.festCamp) ?? '');
  if (Number.isNaN(day.getTime())) return 'Points will be credited';
  if (formatDate(day) === formatDate(new Date())) return 'Points will be credited today';
  return `Points will be credited on ${day.getDate()} ${formatDate(day, 'MMMM YYYY')}`;
}
