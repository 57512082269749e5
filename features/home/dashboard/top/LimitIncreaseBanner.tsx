import { useMemo } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { approvedLimitOf, lastDayOf, limitOffer } from '../../../../shared/card/limit/limitOffer';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { getMoney } from '../../../../ui/money/getMoney';
import { SentenceTicker } from './SentenceTicker';

export function LimitIncreaseBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const offer = limitOffer.use(({ data }) => data);
  const newLimit = approvedLimitOf(offer);
  const lastDay = lastDayOf(offer);
  const sentences = useMemo(
    () =>
      ['See your offer', lastDay && `Offer ends on ${lastDay}`]
        .filter(Boolean)
        .map((text) => ({ type: 'TEXT', text })),
    [lastDay],
  );
  if (newLimit === null) return null;

  const open = () => {
    const action = 'LimitIncreaseBannerClick';
    const pageName = 'DashboardHome';
    EventLogger.actionEvent({ action, pageName });
    amplitudeLogEvent(amplitudeEvents.CREDIT_LIMIT_INCREASE_FLOW, {
      screen_name: pageName,
      action_name: action,
    });
    navigation.navigate('IncreaseLimit');
  };
  return (
    <ActionRow
      icon="arrow-upward"
      tone="green"
      title={`Credit limit offer: ${getMoney(newLimit, true)}`}
      text={<SentenceTicker sentences={sentences} speed={400} />}
      onPress={open}
    />
  );
}
