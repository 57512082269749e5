import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { toast } from '../../platform/toast';

interface KycFailure {
  error: unknown;
  showMessage?: boolean;
  /** Called after the error was reported, for example to open another page. */
  navigationCallBack?: () => void;
}

export function consumeKycError({ error, showMessage = false, navigationCallBack }: KycFailure): void {
  if (isSessionExpired(error)) return;
  sendErrorToFirebase(`${error}`);
  if (showMessage) toast.show('Something Went Wrong!', 'long');
  navigationCallBack?.();
}
