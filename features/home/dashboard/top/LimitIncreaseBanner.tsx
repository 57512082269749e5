import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { getMoney } from '../../../../ui/getMoney';
import { approvedLimitOf } from '../../../card/limit/limitOffer';
import { HomeRow } from '../sections/HomeRow';

/** Shows while another credit limit is on offer. */
export function LimitIncreaseBanner({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const newLimit = useSession((data) => approvedLimitOf(data.latestCreditOfferData));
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
    <HomeRow
      icon="arrow-upward"
      tone="green"
      title={`New limit: ${getMoney(newLimit, true)}`}
      text="Have a look and accept it"
      onPress={open}
    />
  );
}
