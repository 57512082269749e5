import { useEffect } from 'react';
import { showSessionExpired, useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { returnApprovalRequest } from '../../../../shared/controls/approval/service/approvalRequests';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { FingerprintAuthView } from './FingerprintAuthView';
import { PinAuthView } from './PinAuthView';
import { useAuthHook } from './useAuthHook';

/**
 * Closes the approval sheet, so that the customer can log in on the login pages. The purchase is shown again after the
 * login.
 */
function giveWay(): void {
  returnApprovalRequest();
  useSwipeToPay.getState().clean();
}

/**
 * Asks for the app PIN or biometrics if the session expires during an approval, so that the customer can log in without
 * leaving the purchase.
 */
export function SwipeToPayAuth() {
  const method = useAuthHook((state) => state.selectedAuthMethod);
  const isSignInDue = useSessionExpiry((state) => state.isExpired);

  useEffect(() => {
    let isShown = true;
    const { initLogin, resetState } = useAuthHook.getState();
    initLogin().then(() => {
      if (!isShown || useAuthHook.getState().selectedAuthMethod) return;
      // The phone has neither an app PIN nor biometrics for this customer, so the login pages take over.
      giveWay();
      showSessionExpired();
    });
    return () => {
      isShown = false;
      // Removes the typed PIN from the store.
      resetState();
    };
  }, []);

  useEffect(() => {
    if (isSignInDue) giveWay();
  }, [isSignInDue]);

  if (method === 'FINGERPRINT') return <FingerprintAuthView />;
  return method === 'PIN' ? <PinAuthView /> : null;
}
