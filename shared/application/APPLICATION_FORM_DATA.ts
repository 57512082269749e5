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
  /** Data about the OTP that the credit bureau has sent. The app sends the ids in this data back with the OTP. */
  otpData: Record<string, unknown> | null;
  /** True from the moment when the app starts to send the application until the backend has received it. */
  alreadyCame: boolean;
  isServiceable: boolean;
  /**
   * Number of times that the app refuses an address with a low score. After that, the applicant can send the address
   * anyway.
   */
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
