import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

type SignUpRoute =
  'SetAppPin' | 'PanNumber' | 'OTPScreen' | 'UpdateEmailAddress' | 'EmailOTPScreen' | 'ConfirmPanNumber';

/** Returns the phone number of the current sign-up, from the route or from the SIM binding. */
export const useSignUpNumber = (route: SignUpRoute): string =>
  useParams(route)?.otpPhoneNumber ?? GLOBAL_DATA.mobileNumber;
