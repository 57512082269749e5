import { useRef } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { getWebMethod, isCallback, isScaled } from '../../../shared/kyc-hub/webSession';
import { callEndsOf } from '../../../shared/video-kyc/endOfCall';
import { WebSession } from '../../../ui/web/WebSession';
import type { CardMode } from './cards';
import type { SessionEnd } from './useKycCards';

interface WebVewModalProps {
  session: CardMode;
  closeModal: (end: SessionEnd) => void;
  onLeave: () => void;
}

/** Closes the web page of the Aadhaar provider or DigiLocker when this page redirects to the app's callback URL. */
const documentEnds = {
  endAt: (address: string): SessionEnd | null => (isCallback(address) ? { address } : null),
};

/** Shows the web page of the Aadhaar provider, DigiLocker or the video call. */
export function WebVewModal({ session, closeModal, onLeave }: WebVewModalProps) {
  const url = useKycData((known) => known.Link) ?? '';
  const { bankCode } = GLOBAL_DATA;
  const isAadhaar = session === 'AADHAAR_EKYC_WEB';
  const isCall = session === 'VIDEO_KYC';
  const hasWarned = useRef(false);
  /** Closes the page only after a second press, because a video call can't be continued after the page has closed. */
  const leave = () => {
    if (hasWarned.current) return onLeave();
    hasWarned.current = true;
    toast.show(isCall ? 'Tap again to end your video call' : 'Tap again to close this page', 'long');
  };
  return (
    <WebSession<SessionEnd>
      page={{ url, method: isAadhaar ? getWebMethod(bankCode) : 'GET' }}
      title={isCall ? 'Your video call' : 'Aadhaar verification'}
      scales={!isAadhaar || isScaled(bankCode)}
      isOneWay={isCall}
      {...(isCall ? callEndsOf(bankCode, useKycData.getState().VkycClosingUrl) : documentEnds)}
      onEnd={closeModal}
      onError={(reason) => {
        toast.show('Something went wrong', 'long');
        sendErrorToFirebase(`Error in Webview OnError in VideoCallWebView ${reason}`);
        closeModal('close');
      }}
      onClose={leave}
    />
  );
}
