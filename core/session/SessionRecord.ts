import type { Picture } from '../../platform/camera';
import type { NotificationEvent } from '../../platform/notifications';
import type { AppNavigation } from '../navigation/AppNavigation';
import type { Cell } from '../records/createGlobalState';

type Details = Record<string, unknown>;

/** "APPROVED": the customer uses the app for UPI only. */
export type SkipToUpi = 'APPROVED' | 'DECLINED' | 'PENDING';

export interface SessionRecord {
  // Who the customer is, as the sign-in and the SIM binding tell
  existing: boolean | null;
  eligible: boolean | null;
  /** Also a user of the sister credit-score service. */
  scoreUser: boolean | null;
  /** The number belongs to an add-on card. */
  family: boolean | null;
  skipToUpi: SkipToUpi;
  customerNo: Cell<string | null>;
  firstName: string;
  lastName: string;
  mothersName: string | null;
  fathersName: string | null;
  spouseName: string | null;
  userEmail: string | null;
  userSignedInEmail: string | null;
  /** 1 or 3 while e-mail sign-in deals with a hidden Apple address. */
  appleIdHiddenCount: number | null;
  /** Ten asterisks until the number is known. */
  mobileNumber: string;
  countryCode: string;
  customerAddress: Details | null;
  upiVpa: string;

  // Product and bank; the codes are those of `PRODUCT_CONSTANTS`
  product: string | null;
  bankCode: string | null;
  tenantId: number | string | null;
  /** 0 is the primary card holder. */
  relationshipLevel: number | null;
  shortCode: string | null;
  network: string | null;

  // The card
  cardHolderToken: string | null;
  cardProductId: string | null;
  cardProductEntityType: number;
  cardToken: string | null;
  expirationYear: string | null;
  expirationMonth: string | null;
  embosserNameLine1: string;
  embosserNameLine2: string;
  cardLimit: Cell<number | null>;
  /** Not yet activated as a physical card. */
  virtual: Cell<boolean | null>;
  /** "PINSET" once it has a PIN. */
  cardState: Cell<string | null>;
  /** "ACTIVE", or "SUSPENDED" while locked. */
  cardStatus: Cell<string | null>;
  /** The card's start as two digits each; lists of months begin there. */
  startYY: string | null;
  startMM: string | null;
  awbNumber: string | number | null;
  newDeliveryDetails: (Details & { trackingActiveV2?: boolean }) | null;

  // Balances, spends and transactions
  availableBalance: Cell<number | null>;
  outstandingBalance: Cell<number | null>;
  monthlyAmountLimit: number | null;
  spends: number | null;
  /** The month that the budget planner opens with. */
  month: string | null;
  openBankSelectModal: boolean;

  // EMI and credit limit
  emiRefNumber: string | null;
  emiName: string | null;

  // The application, its offers and KYC
  hasLockedOffer: boolean;
  preLockedBank: string | null;
  /** Offers last shown; tells that the list has changed. */
  offerListLength: number;
  isInFlow: boolean;
  checkRevisedLimit: boolean;
  allowAddressUpdate: boolean | null;
  userSelfieImageObject: Cell<Picture | null>;
  /** Null: not set yet. */
  kycModes: string[] | null;
  kycData: { kycDue?: boolean; kycDueInDays?: number; kycStatus?: string };
  reschedulePkycAttempt: Cell<boolean>;
  reappointmentPkyc: Cell<boolean>;
  /** The card-PIN process under way. */
  processId: string | null;

  // The fixed deposit behind a secured card, and the move to another card
  fdBankDetails: Cell<Details | null>;
  isMigrationFlow: boolean;

  // Home, notifications and links
  /** The home tab's own, while it lives. */
  navigation: AppNavigation | null;
  /** 3 makes the home load the mini statement. */
  appDashboardState: number | null;
  /** Held until the home tab can open it. */
  pendingNotification: NotificationEvent | null;
  /** Held until the link handler follows it. */
  dynamicLink: string | null;
  isInAppPayment: boolean;

  // The device
  fcmToken: Cell<string | null>;
  /** Android's release as text ("13"), null on iOS: compare it as a number. */
  apiLevel: string | null;
}
