import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

type SignUpRoute =
  'SetAppPin' | 'PanNumber' | 'OTPScreen' | 'UpdateEmailAddress' | 'EmailOTPScreen' | 'ConfirmPanNumber';

/** The number that is signing up. The SIM binding keeps it too, for a page that is opened without it. */
export const useSignUpNumber = (route: SignUpRoute): string =>
  useParams(route)?.otpPhoneNumber ?? GLOBAL_DATA.mobileNumber;
