import { keysAsValues } from '../../../core/helpers/keysAsValues';
import type { AadharStatus, DigilockerStatus, VkycStatus } from '../../../shared/kyc-hub/kycConfig';
import type { CardMode } from './cards';

const CARD_STATE = keysAsValues('ACTIVE', 'INACTIVE', 'PENDING', 'FAILED', 'COMPLETED');
export type CardState = keyof typeof CARD_STATE;

const aadhaar: Record<AadharStatus, CardState> = {
  INITIATE: 'ACTIVE',
  PENDING: 'PENDING',
  ALREADY_COMPLETED: 'COMPLETED',
  SUCCESS: 'COMPLETED',
  SUSPENDED: 'FAILED',
  INVALID_NUMBER: 'FAILED',
  AADHAR_NOT_LINKED: 'FAILED',
  OTP_LIMIT: 'FAILED',
  BLOCKED: 'FAILED',
  ERROR: 'FAILED',
};
const digilocker: Record<DigilockerStatus, CardState> = { ...aadhaar, MISSING_DOCUMENT: 'FAILED' };
const call: Partial<Record<VkycStatus, CardState>> = {
  INITIATE_VKYC: 'ACTIVE',
  OUTSIDE_WORKING_HOURS: 'ACTIVE',
  APPOINTMENT_BOOKED: 'ACTIVE',
  INACTIVE_MODE: 'INACTIVE',
  VKYC_DONE_APPROVAL_PENDING: 'PENDING',
  APPOINTMENT_EXPIRED: 'FAILED',
  VKYC_INCOMPLETE: 'FAILED',
  VKYC_INCOMPLETE_IN_REAL_TIME: 'FAILED',
  IN_CALL: 'FAILED',
  NETWORK_DEVICE_ERROR: 'FAILED',
  DROPPED_AT_PREREQUISITES_PAGE: 'FAILED',
  SOFT_REJECTED: 'FAILED',
  AGENTS_TIMEOUT: 'FAILED',
};

/** Titles and states of the cards on `KycLandingPage`. The page shows one card for each KYC method. */
export const UIConfig = {
  CARD_STATE,
  /** For each KYC method, maps the status of the method to the state of its card on `KycLandingPage`. */
  KYC_CARD_MAP: { AADHAAR_EKYC_WEB: aadhaar, DIGILOCKER: digilocker, VIDEO_KYC: call } as Record<
    CardMode,
    Partial<Record<string, CardState>>
  >,
  HEADER: {
    AADHAAR_EKYC_WEB: 'Verify with Aadhaar',
    DIGILOCKER: 'Verify with Aadhaar',
    VIDEO_KYC: 'Verify over a video call',
  } satisfies Record<CardMode, string>,
};
