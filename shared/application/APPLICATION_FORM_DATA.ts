import { formatDate } from '../../core/helpers/dates';
import { createGlobalState } from '../../core/records/createGlobalState';

interface ApplicationFormData {
  fName: string;
  lName: string;
  gender: string;
  /** DD-MM-YYYY; today until the applicant names a date. */
  dob: string;
  pinCode: string;
  line1: string;
  line2: string;
  line3: string;
  pan: string;
  /** The questions of the credit-bureau check. */
  kbaData: Record<string, unknown> | null;
  /** The bureau's OTP request, sent back with the code. */
  otpData: Record<string, unknown> | null;
  /** The applicant has been through the form before. */
  alreadyCame: boolean;
  isServiceable: boolean;
  /** Above 3 low scores the retry button shows. */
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
