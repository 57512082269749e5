import { useEffect } from 'react';
import { toast } from '../../../../platform/toast';
import { useTokenStore } from '../../../../shared/card-issuance/tokens/useTokenStore';
import { hideSheet } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { useAuthHook } from '../proof/useAuthHook';
import { TokenAppPin } from './TokenAppPin';
import { TokenFingerPrintLogin } from './TokenFingerPrintLogin';

/** Step of the approval sheet in which the customer agrees to save the card at merchants. */
export function TokenPushAuth() {
  const method = useAuthHook((state) => state.selectedAuthMethod);
  const asked = useTokenStore((state) => state.asked);

  // Runs again for each new request to save the card, because the next request can arrive while the sheet is still
  // closing.
  useEffect(() => {
    if (!asked) return;
    let isCurrent = true;
    const { initLogin, resetState } = useAuthHook.getState();
    initLogin().then(() => {
      if (!isCurrent || useAuthHook.getState().selectedAuthMethod) return;
      // The customer has neither an app PIN nor biometrics on this phone, so the approval sheet would have nothing to
      // show.
      hideSheet();
      toast.show('Error in Service', 'long');
    });
    return () => {
      isCurrent = false;
      // Removes the typed PIN from the store.
      resetState();
    };
  }, [asked]);

  if (method === 'FINGERPRINT') return <TokenFingerPrintLogin />;
  return method === 'PIN' ? <TokenAppPin /> : null;
}
