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
  /** The applicant wants out. */
  onLeave: () => void;
}

/** The pages for the Aadhaar lead back to us. */
const documentEnds = {
  endAt: (address: string): SessionEnd | null => (isCallback(address) ? { address } : null),
};

/** The page of the Aadhaar provider, of DigiLocker or of the bank's agent, over the hub. */
export function WebVewModal({ session, closeModal, onLeave }: WebVewModalProps) {
  const url = useKycData((known) => known.Link) ?? '';
  const { bankCode } = GLOBAL_DATA;
  const isAadhaar = session === 'AADHAAR_EKYC_WEB';
  const isCall = session === 'VIDEO_KYC';
  const hasWarned = useRef(false);
  /** The agent of a call that was left by mistake is gone. */
  const leave = () => {
    if (hasWarned.current) return onLeave();
    hasWarned.current = true;
    toast.show(`Tap again to leave ${isCall ? 'your call' : 'this page'}`, 'long');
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
