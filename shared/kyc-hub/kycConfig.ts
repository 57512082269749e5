import { keysAsValues } from '../../core/helpers/keysAsValues';
import { settings } from '../../core/settings';
import { VKYC_CONFIG } from '../video-kyc/VKYC_CONFIG';

/** The ways to prove who one is, by the backend's names. */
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

/** How far the backend says the call is. */
export type CallStatus = keyof typeof VKYC_CONFIG.statusObj;
/** What the landing page shows of it. The backend never answers the last three. */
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

/** What the backend's answers about an Aadhaar mean, by their HTTP status. */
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

/** Where each way starts: in the hub, or alone for an applicant who is led straight to it. */
const SCREEN_LIST = {
  AADHAAR_EKYC_WEB: { inHub: 'KycLandingPage', alone: 'StartAadharWebEkyc' },
  DIGILOCKER: { inHub: 'KycLandingPage' },
  VIDEO_KYC: { inHub: 'KycLandingPage', alone: 'StartVideoKyc' },
  PHYSICAL_KYC: { inHub: 'StartPkyc', alone: 'StartPkyc' },
  // No road leads to it: applicants choose it in the hub, in place of the call.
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
  /** Those that have a card on the landing page. */
  VALID_CARD_LIST: ['AADHAAR_EKYC_WEB', 'DIGILOCKER', 'VIDEO_KYC'],
  /** A customer who is in the middle of one of these goes on with it. */
  BY_PASS_INPROGRESS: ['VIDEO_KYC'],
  /** What `OnboardingProcessing` tells. */
  PROCESSING_REASONS: { KYC: 'kyc', POSIDEX: 'posidex' },
  /** After these the next booking moves a call that was booked before. */
  SHOULD_RESCHEDULE_APPOINTMENT: ['APPOINTMENT_BOOKED', 'APPOINTMENT_EXPIRED', 'VKYC_INCOMPLETE'],
  AADHAR_WEBPULL_RESPONSE_CODES,
  DOCUMENT_LIST: { AADHAAR: 'AADHAAR' },
  /** By way, the field of the coordinator that says it is offered instead of the call. */
  ALTERNATIVE_KYC_STATE_NAME: { PHYSICAL_KYC: 'isPkycEnabledFromBff', CKYC: 'isCkycEnabledFromBff' },
  KYC_CONSTANTS: { DOMAIN_NAME, URLs, REDIRECT_DELAY, AADHAR_CALLBACK_URL: settings.sessionEndUrl },
} as const;

/** Whether a table names it; the backend may have ways and states that this app doesn't know. */
export const isIn = <Value extends string>(list: readonly Value[], value: unknown): value is Value =>
  (list as readonly unknown[]).includes(value);

/** Where a way starts in the hub; nothing for a way that this app doesn't know. */
export const screenOf = (mode: unknown) =>
  isIn(Object.values(MODE_LIST), mode) ? SCREEN_LIST[mode].inHub : undefined;
