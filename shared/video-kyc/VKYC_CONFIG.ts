import { createGlobalState } from '../../core/records/createGlobalState';
import { settings } from '../../core/settings';

type BankSwitch = Readonly<Record<string, boolean | undefined>>;

interface HandOff {
  status: string | null;
  /** True if the next booking replaces an earlier appointment. */
  isReschedule: boolean;
  /** True if the agents have a holiday today. Null until the backend has sent the value. */
  isHoliday: boolean | null;
}

/** Settings of the video KYC for each bank, and the state that its pages share. */
export const VKYC_CONFIG = {
  data: createGlobalState<HandOff>(() => ({
    status: null,
    isReschedule: false,
    isHoliday: null,
  })),

  // The following settings contain a value for each bank code. Banks that are missing count as false.

  /**
   * True if the bank offers appointments for video calls. The name is misleading, because the setting also applies to
   * the first appointment.
   */
  isRescheduleAvilable: { BOB: false, FED: false, SIB: true, CSB: true, SBM: true, IDIB: true } as BankSwitch,
  /**
   * True if applicants can book an agent's visit at home when no video calls are possible, for example on a bank
   * holiday.
   */
  isPkycCardOnTimeOut: {
    BOB: true,
    FED: false,
    SIB: false,
    CSB: false,
    SBM: false,
    IDIB: false,
  } as BankSwitch,
  /** True if the video call opens in the phone's browser instead of the app. */
  isVkycOnBrowser: { BOB: false, FED: false, SIB: false, CSB: false, SBM: false } as BankSwitch,

  /** The backend's statuses of the video call, and the app's names for them. */
  statusObj: {
    INITIATE_VKYC: 'initiate',
    APPOINTMENT_BOOKED: 'booked',
    APPOINTMENT_EXPIRED: 'expired',
    VKYC_DONE_APPROVAL_PENDING: 'pending',
    APPROVED: 'approved',
    REJECTED: 'rejected',
    VKYC_INCOMPLETE: 'dropped',
    VKYC_INCOMPLETE_IN_REAL_TIME: 'dropped_reschedule',
    IN_CALL: 'inCall',
    NETWORK_DEVICE_ERROR: 'network_device_error',
    AADHAAR_REQUIRED: 'aadhar_required',
    DROPPED_AT_PREREQUISITES_PAGE: 'droped_at_prerequisite',
    SOFT_REJECTED: 'soft_rejected',
    /** Name for all statuses that this app version doesn't know. */
    DEFAULT: 'default',
  } as const,

  config: {
    VIDEO_TIMEOUT: 250,
    RETRY_AVAILABLE_ATTEMPTS: 2,
    REDIRECT_DELAY: 3000,
    AGENT_DELAY: 2000,
    LOCAL_NOTIFICATION_TIME: 2,
    DAFAULT_HOLIDAY: false,
    /** Time in seconds before the applicant can retry when all agents are busy. */
    AGENT_TIMEOUT: 120,
    DOMAIN_NAME: `${settings.sessionEndUrl}/`,
    URLs: { CLOSE: '/vkyc/close', TIMEOUT: '/vkyc/timeout' },
  },

  screenData: {
    startVkyc: [
      { id: 1, text: 'Video Based KYC' },
      { id: 2, text: 'KYC Approval', subText: 'Your KYC approval is currently under verification.' },
    ],
    subHeaderObj: {
      initiate: 'Complete KYC from anywhere via Video Call with our agents in less than 5 mins!',
      pending:
        'It can take some time to get your KYC approval. Please come back in 15 mins to check the status.',
    },
  },
};
