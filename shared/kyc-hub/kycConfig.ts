import { keysAsValues } from '../../core/helpers/keysAsValues';
import { settings } from '../../core/settings';
import { VKYC_CONFIG } from '../video-kyc/VKYC_CONFIG';

/** The backend's names for the KYC methods. */
const MODE_LIST = keysAsValues(
  'AADHAAR_EKYC_WEB',
  'DIGILOCKER',
  'VIDEO_KYC',
  'PHYSICAL_KYC',
  'CKYC',
  'AADHAAR_EKYC',
  'ADHAAR_XML',
);
export type KycMode = keyof typeof MODE_LIST;

/** Status of the video call in the backend. */
export type CallStatus = keyof typeof VKYC_CONFIG.statusObj;
/**
 * Status of the video call on the KYC page. The last three values don't come from the backend. OUTSIDE_WORKING_HOURS:
 * no agents are working now. INACTIVE_MODE: the video call isn't the current KYC step. AGENTS_TIMEOUT: no agent is
 * free.
 */
export type VkycStatus =
  Exclude<CallStatus, 'DEFAULT'> | 'OUTSIDE_WORKING_HOURS' | 'INACTIVE_MODE' | 'AGENTS_TIMEOUT';

const DIGILOCKER_STATUS_LIST = keysAsValues(
  'INITIATE',
  'PENDING',
  'SUCCESS',
  'ALREADY_COMPLETED',
  'SUSPENDED',
  'INVALID_NUMBER',
  'AADHAR_NOT_LINKED',
  'OTP_LIMIT',
  'BLOCKED',
  'ERROR',
  'MISSING_DOCUMENT',
);
export type DigilockerStatus = keyof typeof DIGILOCKER_STATUS_LIST;
export type AadharStatus = Exclude<DigilockerStatus, 'MISSING_DOCUMENT'>;

/** Results of Aadhaar requests, by HTTP status. */
const AADHAR_WEBPULL_RESPONSE_CODES: Readonly<Record<number, AadharStatus | undefined>> = {
  200: 'SUCCESS',
  226: 'ALREADY_COMPLETED',
  400: 'OTP_LIMIT',
  403: 'SUSPENDED',
  406: 'INVALID_NUMBER',
  409: 'PENDING',
  412: 'AADHAR_NOT_LINKED',
  417: 'BLOCKED',
  422: 'ERROR',
};

/**
 * First page of each KYC method. `inHub` is used if the applicant can choose a method, and `alone` if only this method
 * is requested.
 */
const SCREEN_LIST = {
  AADHAAR_EKYC_WEB: { inHub: 'KycLandingPage', alone: 'StartAadharWebEkyc' },
  DIGILOCKER: { inHub: 'KycLandingPage' },
  VIDEO_KYC: { inHub: 'KycLandingPage', alone: 'StartVideoKyc' },
  PHYSICAL_KYC: { inHub: 'StartPkyc', alone: 'StartPkyc' },
  // CKYC has no page of its own. Applicants select it in `AlternateKycModal`, as an alternative to the video call.
  CKYC: { inHub: undefined },
  AADHAAR_EKYC: { inHub: 'StartAadharEkyc', alone: 'StartAadharEkyc' },
  ADHAAR_XML: { inHub: 'StartAadharKyc', alone: 'StartAadharKyc' },
} as const satisfies Readonly<Record<KycMode, { inHub: string | undefined; alone?: string }>>;

const { REDIRECT_DELAY, DOMAIN_NAME, URLs } = VKYC_CONFIG.config;

export const kycConfig = {
  MODE_LIST,
  STATUS_LIST: keysAsValues('STEP_UP', 'REJECTED', 'INPROGRESS', 'REWIND'),
  STATUS_SCREEN_LIST: {
    REJECTED: 'KycFailed',
    INPROGRESS: 'KycPending',
    FAILED: 'ErrorScreen',
    PROCESSING: 'OnboardingProcessing',
  },
  SCREEN_LIST,
  /** KYC methods that have a card on the KYC page. */
  VALID_CARD_LIST: ['AADHAAR_EKYC_WEB', 'DIGILOCKER', 'VIDEO_KYC'],
  /** KYC methods that the applicant can open again while the backend reports them as in progress. */
  BY_PASS_INPROGRESS: ['VIDEO_KYC'],
  /**
   * Values for the parameter `reason` of the page `OnboardingProcessing`. The page explains what the applicant is
   * waiting for.
   */
  PROCESSING_REASONS: { KYC: 'kyc', POSIDEX: 'posidex' },
  /** If the video call has one of these statuses, a new booking replaces the earlier appointment. */
  SHOULD_RESCHEDULE_APPOINTMENT: ['APPOINTMENT_BOOKED', 'APPOINTMENT_EXPIRED', 'VKYC_INCOMPLETE'],
  AADHAR_WEBPULL_RESPONSE_CODES,
  DOCUMENT_LIST: { AADHAAR: 'AADHAAR' },
  /**
   * Field of `KycRecord` for each alternative to the video call. The field is true if the applicant can use this
   * alternative.
   */
  ALTERNATIVE_KYC_STATE_NAME: { PHYSICAL_KYC: 'isPkycEnabledFromBff', CKYC: 'isCkycEnabledFromBff' },
  KYC_CONSTANTS: { DOMAIN_NAME, URLs, REDIRECT_DELAY, AADHAR_CALLBACK_URL: settings.sessionEndUrl },
} as const;

/**
 * Returns true if the list contains the value. Use this function for values from the backend, which may be unknown to
 * this app version.
 */
export const isIn = <Value extends string>(list: readonly Value[], value: unknown): value is Value =>
  (list as readonly unknown[]).includes(value);

/** Returns the first page of a KYC method. Undefined if this app version doesn't know the method. */
export const screenOf = (mode: unknown) =>
  isIn(Object.values(MODE_LIST), mode) ? SCREEN_LIST[mode].inHub : undefined;
