/*
 * Decides whether the app is blocked because no SIM card is found, and handles the way out. Each
 * check sets `showModal`, so the block also disappears by itself once a later check finds a SIM
 * card. A retry instead ends the session and sends the customer back to the mobile number page.
 */
import { useEffect, useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { endSession } from '../../../core/session/endSession';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';
import { SmsError, sms } from '../../../platform/sms';

const signInAnew = () => new NavigationService().navigate('MobileNumber');

/** Asks for the SIM card at the start and whenever the app comes back to the front. Android only. */
export function useSimValidationBlock() {
  const [showModal, setShowModal] = useState(false);
  // A ref changes at once, without waiting for a render, so a quick second press is already
  // ignored.
  const isRetrying = useRef(false);

  useEffect(() => {
    if (os.name !== 'android') return;
    let isMounted = true;

    async function checkSimAndValidate() {
      // Starts as false, so a check that fails for another reason than a denied permission shows
      // the block.
      let isSimPresent = false;
      try {
        isSimPresent = await sms.checkIfSimPresent();
      } catch (error) {
        if (!isMounted) return;
        // The permissions are asked again there.
        if (error instanceof SmsError && error.kind === 'PERMISSION_DENIED') return signInAnew();
        EventLogger.errorEvent({ pageName: 'DashboardHome', methodName: 'Sim validation', error });
      }
      if (isMounted) setShowModal(!isSimPresent);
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
      // The token goes first: if its removal fails, the session isn't ended and the block stays
      // open for another try.
      await SecuredStore.remove('TOKEN_OBJECT');
      endSession();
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
