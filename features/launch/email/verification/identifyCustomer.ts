import { postHogCapture } from '../../../../core/logging/postHogCapture';
import type { SignIn } from '../signIn/SignIn';

/** From here on product analytics know who this is. */
export function identifyCustomer({ otpPhoneNumber, state }: SignIn): void {
  postHogCapture.updateUserProperties({ mobileNo: otpPhoneNumber, email: state.userSignedInEmail });
}
