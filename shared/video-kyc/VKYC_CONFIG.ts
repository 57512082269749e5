import { createGlobalState } from '../../core/records/createGlobalState';
import { settings } from '../../core/settings';

type BankSwitch = Readonly<Record<string, boolean | undefined>>;

interface HandOff {
  status: string | null;
  /** The next booking moves a call that was booked before. */
  isReschedule: boolean;
  /** Null while nobody knows. */
  isHoliday: boolean | null;
}

/** What the pages of the video KYC hand to one another, and where banks differ. */
export const VKYC_CONFIG = {
  data: createGlobalState<HandOff>(() => ({
    status: null,
    isReschedule: false,
    isHoliday: null,
  })),

  // By bank code; a bank that isn't listed doesn't.

  /** A call can be booked for later. */
  isRescheduleAvilable: { BOB: false, FED: false, SIB: true, CSB: true, SBM: true, IDIB: true } as BankSwitch,
  /** Out of hours a visit at home is offered instead. */
  isPkycCardOnTimeOut: {
    BOB: true,
    FED: false,
    SIB: false,
    CSB: false,
    SBM: false,
    IDIB: false,
  } as BankSwitch,
  /** The call opens in the phone's own browser. */
  isVkycOnBrowser: { BOB: false, FED: false, SIB: false, CSB: false, SBM: false } as BankSwitch,

  /** All that the backend says of the call, and what the app calls it. */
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
    /** Whatever this app doesn't know. */
    DEFAULT: 'default',
  } as const,

  config: {
    VIDEO_TIMEOUT: 250,
    RETRY_AVAILABLE_ATTEMPTS: 2,
    REDIRECT_DELAY: 3000,
    AGENT_DELAY: 2000,
    LOCAL_NOTIFICATION_TIME: 2,
    DAFAULT_HOLIDAY: false,
    /** Seconds. */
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
