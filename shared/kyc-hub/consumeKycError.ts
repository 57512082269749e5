import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { toast } from '../../platform/toast';

interface KycFailure {
  error: unknown;
  showMessage?: boolean;
  /** Where it goes on. */
  navigationCallBack?: () => void;
}

/** The last step of whatever failed on the way through the KYC. */
export function consumeKycError({ error, showMessage = false, navigationCallBack }: KycFailure): void {
  if (isSessionExpired(error)) return;
  sendErrorToFirebase(`${error}`);
  if (showMessage) toast.show('Something Went Wrong!', 'long');
  navigationCallBack?.();
}
