import { useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { authSession } from '../../../core/session/authSession';
import { endSession } from '../../../core/session/endSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { SmsError, sms } from '../../../platform/sms';
import { wasSimBoundUnseen } from '../../../shared/launch/binding/simPermission';

function signInAnew() {
  endSession();
  new NavigationService().navigate('MobileNumber');
}

/** Looks for the SIM card at the start and whenever the app comes back to the front. Android only. */
export function useSimValidationBlock() {
  const [showModal, setShowModal] = useState(false);
  const isRetrying = useRef(false);

  useEffect(() => {
    if (os.name !== 'android') return;
    let isMounted = true;

    async function checkSimAndValidate() {
      // The home tab stays under the pages of a new sign-in, where the app is left to send the SMS.
      if (!authSession.sessionId) return;
      let isSimPresent = false;
      try {
        isSimPresent = await sms.checkIfSimPresent();
      } catch (error) {
        if (!isMounted) return;
        if (error instanceof SmsError && error.kind === 'PERMISSION_DENIED') return askForPermission();
        EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'Sim validation', error });
      }
      if (isMounted) setShowModal(!isSimPresent);
    }

    /**
     * The binding asks. A customer who refused there has proved the SIM all the same, and isn't sent back each time.
     */
    async function askForPermission() {
      const isRefusalKnown = await wasSimBoundUnseen().catch(() => false);
      if (isMounted && !isRefusalKnown) signInAnew();
    }

    checkSimAndValidate();
    const stopFollowing = shell.onAppState((state) => {
      if (state === 'active') checkSimAndValidate();
    });
    return () => {
      isMounted = false;
      stopFollowing();
    };
  }, []);

  async function onPressRetry() {
    if (isRetrying.current) return;
    isRetrying.current = true;
    EventLogger.actionEvent({ action: 'RetryAccess', pageName: 'SimValidationFailed' });
    try {
      await SecuredStore.remove('TOKEN_OBJECT');
      setShowModal(false);
      signInAnew();
    } catch {
      // The block stays.
    } finally {
      isRetrying.current = false;
    }
  }

  return { showModal, onPressRetry };
}
