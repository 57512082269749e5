import { createGlobalState } from '../records/createGlobalState';
import { useObserved } from '../records/observable';
import type { SessionRecord } from './SessionRecord';

/** Value of `mobileNumber` until the customer's number is known. */
export const UNKNOWN_NUMBER = '*'.repeat(10);

const defaults = (): SessionRecord => ({
  existing: null,
  eligible: null,
  scoreUser: null,
  family: null,
  skipToUpi: 'DECLINED',
  customerNo: [null],
  firstName: '',
  lastName: '',
  mothersName: null,
  fathersName: null,
  spouseName: null,
  userEmail: null,
  userSignedInEmail: null,
  appleIdHiddenCount: null,
  mobileNumber: UNKNOWN_NUMBER,
  countryCode: '91',
  customerAddress: null,
  upiVpa: '',

  product: null,
  bankCode: null,
  tenantId: null,
  relationshipLevel: null,
  shortCode: null,
  network: null,

  cardHolderToken: null,
  cardProductId: null,
  cardProductEntityType: 3,
  cardToken: null,
  expirationYear: null,
  expirationMonth: null,
  embosserNameLine1: '',
  embosserNameLine2: '',
  cardLimit: [null],
  virtual: [null],
  cardState: [null],
  cardStatus: [null],
  startYY: null,
  startMM: null,
  awbNumber: null,
  newDeliveryDetails: null,

  availableBalance: [null],
  outstandingBalance: [null],
  monthlyAmountLimit: null,
  spends: null,
  month: null,
  openBankSelectModal: false,

  emiRefNumber: null,
  emiName: null,

  hasLockedOffer: false,
  preLockedBank: null,
  offerListLength: 0,
  isInFlow: true,
  checkRevisedLimit: false,
  allowAddressUpdate: null,
  userSelfieImageObject: [null],
  kycModes: null,
  kycData: {},
  reschedulePkycAttempt: [false],
  reappointmentPkyc: [false],
  processId: null,

  fdBankDetails: [null],
  isMigrationFlow: false,

  navigation: null,
  appDashboardState: null,
  pendingNotification: null,
  dynamicLink: null,
  isInAppPayment: false,

  fcmToken: [null],
  apiLevel: null,
});

/**
 * Fields that are kept when the session ends: data of the phone, and links and notifications that open after the next
 * login.
 */
const keptAfterSession = ['fcmToken', 'apiLevel', 'dynamicLink', 'pendingNotification'] as const;

/** Data of the logged-in customer and the current card. */
export const GLOBAL_DATA = createGlobalState(defaults, keptAfterSession);

/**
 * Reads session data in a component: `useSession((data) => data.cardStatus[0])`. Select a single value. If you select
 * the array `data.cardStatus`, the component never updates, because the array itself is never replaced. Don't create a
 * new object either, because a new object always counts as a change.
 */
export function useSession<T>(selector: (data: Readonly<SessionRecord>) => T): T {
  return useObserved(() => selector(GLOBAL_DATA));
}
