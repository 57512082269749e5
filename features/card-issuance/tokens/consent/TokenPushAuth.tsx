import { useEffect } from 'react';
import { useAuthHook } from '../../../controls/approval/proof/useAuthHook';
import { useTokenStore } from '../useTokenStore';
import { TokenAppPin } from './TokenAppPin';
import { TokenFingerPrintLogin } from './TokenFingerPrintLogin';

/** The approval sheet's step in which the customer agrees to save the card at merchants. */
export function TokenPushAuth() {
  const method = useAuthHook((state) => state.selectedAuthMethod);
  const asked = useTokenStore((state) => state.asked);

  // The sheet may be asked for again while it is still on its way out.
  useEffect(() => {
    if (!asked) return;
    const { initLogin, resetState } = useAuthHook.getState();
    initLogin();
    // No PIN stays behind.
    return resetState;
  }, [asked]);

  if (method === 'FINGERPRINT') return <TokenFingerPrintLogin />;
  return method === 'PIN' ? <TokenAppPin /> : null;
}
