import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** The number that is signing up. The SIM binding keeps it too, for a page that is opened without it. */
export const useSignUpNumber = (route: 'SetAppPin' | 'PanNumber' | 'OTPScreen'): string =>
  useParams(route)?.otpPhoneNumber ?? GLOBAL_DATA.mobileNumber;
