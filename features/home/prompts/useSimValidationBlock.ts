import { useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { authSession } from '../../../core/session/authSession';
import { endSession } from '../../../core/session/endSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { isInForeground } from '../../../platform/isInForeground';
import { os } from '../../../platform/os';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';
import { shell } from '../../../platform/shell';
import { SmsError, sms } from '../../../platform/sms';
import { toast } from '../../../platform/toast';
import { approvalChannel, isApprovalDue } from '../../../shared/controls/approval/service/approvalRequests';
import { wasSimBoundUnseen } from '../../../shared/launch/binding/simPermission';
import { useExploreDashboard } from '../../../shared/upi/explore/useExploreDashboard';
import { isLayerOpen } from '../../../ui/sheets/useCovered';

function signInAnew(navigation: ScreenNavigation, isSimHidden = false) {
  endSession();
  navigation.navigate('MobileNumber', { isSimHidden });
}

/** "hidden": Android doesn't let the app see it. */
async function findSim(): Promise<'present' | 'missing' | 'hidden'> {
  try {
    return (await sms.checkIfSimPresent()) ? 'present' : 'missing';
  } catch (error) {
    if (error instanceof SmsError && error.kind === 'PERMISSION_DENIED') return 'hidden';
    EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'Sim validation', error });
    return 'missing';
  }
}

function askToSeeSim(): Promise<PermissionAnswer> {
  toast.show('Please allow phone access so that Quorvel can check your SIM.', 'long');
  return permissions.request('READ_PHONE_STATE');
}

/** The phone or a sheet asks the customer something, or a purchase waits for approval. */
const isAnythingAsked = () => !isInForeground() || isLayerOpen() || isApprovalDue();

/** Looks for the SIM card at the start and whenever the app comes back to the front. Android only. */
export function useSimValidationBlock() {
  const navigation = useNavigation();
  const [showModal, setShowModal] = useState(false);
  const isRetrying = useRef(false);

  useEffect(() => {
    if (os.name !== 'android') return;
    let isMounted = true;
    let answer: Promise<PermissionAnswer> | undefined;

    async function checkSimAndValidate() {
      // The home tab stays under the pages of a new sign-in, where the app is left to send the SMS.
      if (!authSession.sessionId) return;
      const sim = await findSim();
      if (!isMounted) return;
      setShowModal(sim === 'missing');
      if (sim === 'hidden') await regainPermission();
    }

    /**
     * Android takes permissions back from apps that were long unused. The customer is asked once, and one who says no
     * proves the number anew. While anything else is asked this waits for the next look.
     */
    async function regainPermission() {
      // A customer who refused when the SIM was bound has proved it all the same.
      if (isAnythingAsked() || (await wasSimBoundUnseen().catch(() => true))) return;
      answer ??= askToSeeSim();
      try {
        // Without it the phone had said that UPI isn't set up.
        if ((await answer) === 'granted') return void useExploreDashboard.getState().getDashboardButtons();
      } catch {
        answer = undefined; // Nobody was asked.
        return;
      }
      if (!isMounted || !authSession.sessionId || isAnythingAsked()) return;
      if (navigation.isFocused()) signInAnew(navigation, true);
      else navigation.whenFocused(checkSimAndValidate);
    }

    checkSimAndValidate();
    const stops = [
      shell.onAppState((state) => {
        if (state === 'active') checkSimAndValidate();
      }),
      approvalChannel.addListener('postClose', checkSimAndValidate),
    ];
    return () => {
      isMounted = false;
      for (const stop of stops) stop();
    };
  }, [navigation]);

  async function onPressRetry() {
    if (isRetrying.current) return;
    isRetrying.current = true;
    EventLogger.actionEvent({ action: 'RetryAccess', pageName: 'SimValidationFailed' });
    try {
      const isMissing = (await findSim()) === 'missing';
      if (isMissing) await SecuredStore.remove('TOKEN_OBJECT');
      setShowModal(false);
      if (isMissing) signInAnew(navigation);
    } catch {
      // The block stays.
    } finally {
      isRetrying.current = false;
    }
  }

  return { showModal, onPressRetry };
}
