import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { endSession } from '../../../core/session/endSession';
import { os } from '../../../platform/os';
import { shortcuts } from '../../../platform/shortcuts';
import { SimIllustration } from '../../../shared/launch/binding/SimIllustration';
import { sendLogOut } from '../../../shared/launch/sendLogOut';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MessagePage } from '../../../ui/MessagePage';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const pageName = 'VerifySimWelcomeScreen';

/** Logs the customer out in the backend and on the phone. Errors are ignored. */
function logOutForSim(): void {
  // The request must start before `endSession`, because it needs the session.
  sendLogOut().catch(() => {});
  endSession();
  // Removes the app shortcuts, because they only work while a customer is logged in.
  if (os.name === 'android') shortcuts.removeAllShortcuts().catch(() => {});
}

/** Page that asks an existing customer to log in again, because the SIM card must be verified. */
export default function VerifySimWelcomeScreen() {
  const navigation = useNavigation();

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
  });

  const relogin = () => {
    EventLogger.actionEvent({ action: 'LoginSecurely', pageName });
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, {
      action_name: 'Action_LoginSecurely',
      screen_name: pageName,
    });
    logOutForSim();
    navigation.navigate('MobileNumber');
  };

  return (
    <MessagePage
      picture={<SimIllustration mark="lock" />}
      title="Relogin for SIM Verification"
      paragraphs={[
        'Relogin with your registered mobile number. This is the first step in securing your Quorvel app.',
      ]}
      onBackPress={() => true}
      footer={
        <>
          <VynText size="xxs" color={THEME.text_gray}>
            SIM verification is required to make your Quorvel experience more secure.
          </VynText>
          <VynButton text="Relogin Securely" onPress={relogin} />
        </>
      }
    />
  );
}
