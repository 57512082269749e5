import { useEffect, useRef, useState } from 'react';
import { stringAt } from '../../../../core/helpers/lookups';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { os } from '../../../../platform/os';
import { toast } from '../../../../platform/toast';
import type { TokenPush } from '../../../../shared/card-issuance/tokens/TokenApiViewModel';
import { useTokenStore } from '../../../../shared/card-issuance/tokens/useTokenStore';
import { hideSheet, useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { instanceIdNow } from '../../../../shared/launch/signIn/loginBody';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { useAuthHook } from '../proof/useAuthHook';

const PIN_LENGTH = 4;

/**
 * Returns true if the approval sheet still asks for the consent `push`. During a request, the sheet can change to
 * another consent or to a purchase.
 */
function isAskedFor(push: TokenPush | null): push is TokenPush {
  const { isVisible, modalType } = useSwipeToPay.getState();
  return push !== null && push === useTokenStore.getState().asked && isVisible && modalType === 'TOKEN_AUTH';
}

async function requestFields({ merchants }: TokenPush) {
  return {
    consentType: 'PROVISION_TOKEN',
    additionalDetails: {
      deviceType: os.name.toUpperCase(),
      channel: 'APP',
      deviceId: await instanceIdNow(),
      merchantIds: merchants,
    },
  };
}

/**
 * Sends the customer's consent to save the card at the chosen merchants. If it succeeds, `VynAuth` emits `AUTH_SUCCESS`
 * with the consent id.
 */
export function useTokenAuth() {
  const [apiStatus, setApiStatus] = useState<number>();
  const [authFailed, setAuthFailed] = useState(false);
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  /** `secret` is the app PIN. It is omitted for biometrics, which use a secret stored on the phone. */
  const startTokenAuth = async (secret?: { secret: string }) => {
    const { isAuthenticating, changeState, startInAppAuth, resetState } = useAuthHook.getState();
    const { asked } = useTokenStore.getState();
    if (isAuthenticating || !isAskedFor(asked)) return;
    changeState({ isAuthenticating: true });
    setApiStatus(undefined);
    setAuthFailed(false);

    // Returns false if the customer has closed the approval sheet, or if the sheet now shows another request. The
    // response is then ignored.
    const isResponseNeeded = () => isShown.current && isAskedFor(asked);
    const vynAuth = new VynAuth();
    let answer: Awaited<ReturnType<typeof startInAppAuth>>;
    try {
      await vynAuth.init();
      const fields = await requestFields(asked);
      if (!isResponseNeeded()) return;
      answer = await startInAppAuth({ ...fields, ...secret });
    } catch (error) {
      if (!isResponseNeeded()) return;
      hideSheet();
      EventLogger.errorLog({ type: 'LOGIC', funcName: 'startTokenAuth', fileName: 'useTokenAuth', error });
      return;
    }
    if (!isResponseNeeded()) return;

    const log = (status: string) =>
      EventLogger.actionEvent({ action: 'in_app_login_auth_api', status, pageName: 'PageMerchantList' });
    const consentId = stringAt('data.consent.consentId', answer);
    setApiStatus(answer?.status);
    if (answer?.status === 200 && consentId) {
      log('successs');
      vynAuth.eventSubscriber.emitEvent('AUTH_SUCCESS', { consentId });
      resetState();
    } else {
      log('failed');
      toast.show('Error in Service', 'long');
      changeState({ isAuthenticating: false, pinVerify: '' });
      setAuthFailed(true);
    }
    vynAuth.reset();
  };

  const onPinEnteredToken = (digits: string) => {
    useAuthHook.getState().changeState({ pinVerify: digits });
    if (digits.length >= PIN_LENGTH) startTokenAuth({ secret: digits });
  };

  return { apiStatus, authFailed, startTokenAuth, onPinEnteredToken };
}
