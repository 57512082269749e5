import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { type CallEnd, callEndsOf, closingUrlsOf } from '../../../shared/video-kyc/endOfCall';
import { WebSession } from '../../../ui/web/WebSession';

interface VideoCallWebViewProps {
  link: string;
  closeWebView: (end: CallEnd) => void;
}

/** Shows the video call on the bank's web page. The page closes when the call ends, and can't be closed by mistake. */
export function VideoCallWebView({ link, closeWebView }: VideoCallWebViewProps) {
  const { bankCode } = GLOBAL_DATA;
  return (
    <WebSession<CallEnd>
      page={{ url: link }}
      title="Your video call"
      isOneWay
      {...callEndsOf(bankCode, closingUrlsOf(bankCode ?? ''))}
      onEnd={closeWebView}
      onError={(reason) => {
        toast.show('Something went wrong', 'long');
        sendErrorToFirebase(`Error in Webview OnError in VideoCallWebView ${reason}`);
        closeWebView('close');
      }}
      closes="whenFailed"
      onClose={() => closeWebView('close')}
    />
  );
}
