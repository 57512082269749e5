import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

type SignUpRoute =
  'SetAppPin' | 'PanNumber' | 'OTPScreen' | 'UpdateEmailAddress' | 'EmailOTPScreen' | 'ConfirmPanNumber';

/**
 * Returns the mobile number of the current sign-up. It is in the route's parameters or known from the SIM verification.
 */
export const useSignUpNumber = (route: SignUpRoute): string =>
  useParams(route)?.otpPhoneNumber ?? GLOBAL_DATA.mobileNumber;
