import { useEffect } from 'react';
import { toast } from '../../../../platform/toast';
import { useTokenStore } from '../../../../shared/card-issuance/tokens/useTokenStore';
import { hideSheet } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { useAuthHook } from '../proof/useAuthHook';
import { TokenAppPin } from './TokenAppPin';
import { TokenFingerPrintLogin } from './TokenFingerPrintLogin';

/** The approval sheet's step in which the customer agrees to save the card at merchants. */
export function TokenPushAuth() {
  const method = useAuthHook((state) => state.selectedAuthMethod);
  const asked = useTokenStore((state) => state.asked);

  // The sheet may be asked for again while it is still on its way out.
  useEffect(() => {
    if (!asked) return;
    let isCurrent = true;
    const { initLogin, resetState } = useAuthHook.getState();
    initLogin().then(() => {
      if (!isCurrent || useAuthHook.getState().selectedAuthMethod) return;
      // Nothing on this phone can prove who it is, so the sheet would stay empty.
      hideSheet();
      toast.show('Error in Service', 'long');
    });
    return () => {
      isCurrent = false;
      // No PIN stays behind.
      resetState();
    };
  }, [asked]);

  if (method === 'FINGERPRINT') return <TokenFingerPrintLogin />;
  return method === 'PIN' ? <TokenAppPin /> : null;
}
