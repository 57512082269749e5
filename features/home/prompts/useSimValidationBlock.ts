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

function restartLogin(navigation: ScreenNavigation, isSimHidden = false) {
  endSession();
  navigation.navigate('MobileNumber', { isSimHidden });
}

/** Checks whether the phone has a SIM card. Returns "hidden" if the app has no permission to check this. */
async function findSim(): Promise<'present' | 'missing' | 'hidden'> {
  try {
    return (await sms.checkIfSimPresent()) ? 'present' : 'missing';
  } catch (error) {
    if (error instanceof SmsError && error.kind === 'PERMISSION_DENIED') return 'hidden';
    EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'Sim validation', error });
    return 'missing';
  }
}

function requestSimPermission(): Promise<PermissionAnswer> {
  toast.show('Please tap “Allow”, so that Quorvel can check your SIM card.', 'long');
  return permissions.request('READ_PHONE_STATE');
}

/** Returns true if a system dialog, a bottom sheet or a payment request is open. */
const isDialogOpen = () => !isInForeground() || isLayerOpen() || isApprovalDue();

/**
 * Checks whether the phone has a SIM card when the app starts, and each time it returns to the foreground. Android
 * only.
 */
export function useSimValidationBlock() {
  const navigation = useNavigation();
  const [showModal, setShowModal] = useState(false);
  const isRetrying = useRef(false);

  useEffect(() => {
    if (os.name !== 'android') return;
    let isMounted = true;
    let answer: Promise<PermissionAnswer> | undefined;

    async function checkSimAndValidate() {
      // Skips the check after logout. The home tab stays mounted below the login pages, so the check would otherwise
      // run when the customer returns to the app after sending the SMS for the login.
      if (!authSession.sessionId) return;
      const sim = await findSim();
      if (!isMounted) return;
      setShowModal(sim === 'missing');
      if (sim === 'hidden') await regainPermission();
    }

    /**
     * Asks again for the permission to read the SIM card, because Android withdraws permissions from apps that aren't
     * used for some time. Customers who refuse must log in again. If another dialog is open, the app asks at the next
     * check instead.
     */
    async function regainPermission() {
      // Customers who refused the SIM permission during the login aren't asked again, because the login was successful
      // without it.
      if (isDialogOpen() || (await wasSimBoundUnseen().catch(() => true))) return;
      answer ??= requestSimPermission();
      try {
        // Reloads the UPI status. Without the permission to read the SIM card, the app couldn't see if UPI is set up.
        if ((await answer) === 'granted') return void useExploreDashboard.getState().getDashboardButtons();
      } catch {
        answer = undefined; // The permission dialog couldn't be shown. The next check asks again.
        return;
      }
      if (!isMounted || !authSession.sessionId || isDialogOpen()) return;
      if (navigation.isFocused()) restartLogin(navigation, true);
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
      if (isMissing) restartLogin(navigation);
    } catch {
      // The SIM card couldn't be checked, so the app stays blocked.
    } finally {
      isRetrying.current = false;
    }
  }

  return { showModal, onPressRetry };
}
