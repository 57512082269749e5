import { useEffect } from 'react';
import { showSessionExpired, useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { returnApprovalRequest } from '../../../../shared/controls/approval/service/approvalRequests';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { FingerprintAuthView } from './FingerprintAuthView';
import { PinAuthView } from './PinAuthView';
import { useAuthHook } from './useAuthHook';

/** The sign-in pages take over; the purchase is asked about again after them. */
function giveWay(): void {
  returnApprovalRequest();
  useSwipeToPay.getState().clean();
}

/** The session expired in the middle of an approval: the customer signs in again without leaving the purchase. */
export function SwipeToPayAuth() {
  const method = useAuthHook((state) => state.selectedAuthMethod);
  const isSignInDue = useSessionExpiry((state) => state.isExpired);

  useEffect(() => {
    let isShown = true;
    const { initLogin, resetState } = useAuthHook.getState();
    initLogin().then(() => {
      if (!isShown || useAuthHook.getState().selectedAuthMethod) return;
      // Nothing on this phone can prove who it is; the sign-in pages know what to do then.
      giveWay();
      showSessionExpired();
    });
    return () => {
      isShown = false;
      // No PIN stays behind.
      resetState();
    };
  }, []);

  useEffect(() => {
    if (isSignInDue) giveWay();
  }, [isSignInDue]);

  if (method === 'FINGERPRINT') return <FingerprintAuthView />;
  return method === 'PIN' ? <PinAuthView /> : null;
}
