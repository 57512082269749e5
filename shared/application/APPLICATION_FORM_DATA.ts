import { formatDate } from '../../core/helpers/dates';
import { createGlobalState } from '../../core/records/createGlobalState';

interface ApplicationFormData {
  fName: string;
  lName: string;
  gender: string;
  /** Date of birth as DD-MM-YYYY. The initial value is today's date. */
  dob: string;
  pinCode: string;
  line1: string;
  line2: string;
  line3: string;
  pan: string;
  /** Questions that the credit bureau asks to verify the applicant (knowledge-based authentication). */
  kbaData: Record<string, unknown> | null;
  /** OTP request of the credit bureau. The app sends it back with the OTP. */
  otpData: Record<string, unknown> | null;
  /** True if the applicant has already completed the form once. */
  alreadyCame: boolean;
  isServiceable: boolean;
  /** The button to skip appears after more than this number of low address scores. */
  LOW_SCORE_COUNT: number;
}

export const APPLICATION_FORM_DATA = createGlobalState<ApplicationFormData>(() => ({
  fName: '',
  lName: '',
  gender: '',
  dob: formatDate(new Date()),
  pinCode: '',
  line1: '',
  line2: '',
  line3: '',
  pan: '',
  kbaData: null,
  otpData: null,
  alreadyCame: false,
  isServiceable: false,
  LOW_SCORE_COUNT: 3,
}));
