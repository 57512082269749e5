/*
 * Shows a row about a changed credit limit, either an offer to raise it or a notice that the bank
 * wants to lower it. The approved limit is taken from the offer and compared with the current
 * limit from the session, and the result picks the icon, tone, title and ticker sentences. Without
 * an approved limit nothing is shown. A press logs to two event systems and opens the limit page.
 */
import { useMemo } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import {
  approvedLimitOf,
  isLowerLimit,
  lastDayOf,
  limitOffer,
} from '../../../../shared/card/limit/limitOffer';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { getMoney } from '../../../../ui/money/getMoney';
import { SentenceTicker } from './SentenceTicker';

export function LimitIncreaseBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const offer = limitOffer.useData(({ data }) => data);
  const newLimit = approvedLimitOf(offer);
  const currentLimit = useSession((data) => data.cardLimit[0]);
  const isLower = isLowerLimit(newLimit, currentLimit);
  const lastDay = lastDayOf(offer);
  // The ticker is memoized, so keeping the same array between renders spares it needless renders.
  // If there is no last day, the filter drops the second entry and the ticker repeats a single
  // sentence.
  const sentences = useMemo(
    () =>
      (isLower
        ? ['See the new limit', lastDay && `Please decide by ${lastDay}`]
        : ['See your offer', lastDay && `Offer ends on ${lastDay}`]
      )
        .filter(Boolean)
        .map((text) => ({ type: 'TEXT', text })),
    [isLower, lastDay],
  );
  // Must stay below the hooks, because an earlier return would change how many of them run once an
  // offer arrives.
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
      icon={isLower ? 'arrow-downward' : 'arrow-upward'}
      tone={isLower ? 'amber' : 'green'}
      title={
        isLower
          ? 'The bank wants to lower your credit limit'
          : `Credit limit offer: ${getMoney(newLimit, true)}`
      }
      text={<SentenceTicker sentences={sentences} speed={400} />}
      onPress={open}
    />
  );
}
