/*
 * Offers the setting of a card PIN as the single step of a `SetupCard`. A press logs the event and
 * then opens the PIN screen with `resetFlowCardPin` set to false.
 */
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { analytics } from '../../../../platform/analytics';
import { SetupCard } from './SetupCard';

export function CardPin({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const setPin = () => {
    analytics.event('Action_DashBoardSetPin');
    navigation.navigate('SetCardPin', { resetFlowCardPin: false });
  };
  return (
    <SetupCard
      steps={[
        {
          title: 'Set Quorvel PIN',
          text: 'Secure your card with a 4 digit PIN',
          button: 'Set PIN',
          onPress: setPin,
        },
      ]}
    />
  );
}
