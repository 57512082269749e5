import type { Picture } from '../../platform/camera';
import type { NotificationEvent } from '../../platform/notifications';
import type { AppNavigation } from '../navigation/AppNavigation';
import type { Cell } from '../records/createGlobalState';

type Details = Record<string, unknown>;

/**
 * Choice to use the app for UPI only, without a credit card. "APPROVED" means yes, and "PENDING" means that the
 * customer hasn't chosen yet.
 */
export type SkipToUpi = 'APPROVED' | 'DECLINED' | 'PENDING';

export interface SessionRecord {
  // Customer data from the login and the SIM binding
  existing: boolean | null;
  eligible: boolean | null;
  /** True if the customer also uses the sister credit score app. */
  scoreUser: boolean | null;
  /** True if the mobile number belongs to an add-on card. */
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
  /**
   * Null until the customer has seen the help for Apple's "Hide My Email". The name is misleading, because nothing is
   * counted.
   */
  appleIdHiddenCount: number | null;
  /** Customer's mobile number. Ten asterisks until the number is known. */
  mobileNumber: string;
  countryCode: string;
  customerAddress: Details | null;
  upiVpa: string;

  // Card product and bank. `PRODUCT_CONSTANTS` contains their codes.
  product: string | null;
  bankCode: string | null;
  tenantId: number | string | null;
  /**
   * 0 for the main card holder, 1 for an add-on card holder. To check this, call `isMainHolder` or `isAddOnHolder`.
   */
  relationshipLevel: number | null;
  shortCode: string | null;
  network: string | null;

  // Current card
  cardHolderToken: string | null;
  cardProductId: string | null;
  cardProductEntityType: number;
  cardToken: string | null;
  expirationYear: string | null;
  expirationMonth: string | null;
  embosserNameLine1: string;
  embosserNameLine2: string;
  cardLimit: Cell<number | null>;
  /** True until the customer activates the physical card. */
  virtual: Cell<boolean | null>;
  /** "PINSET" if the card has a PIN. */
  cardState: Cell<string | null>;
  /** "ACTIVE", or "SUSPENDED" while the card is locked. */
  cardStatus: Cell<string | null>;
  /** Year and month when the card was issued, with two digits each. The transaction history shows no earlier months. */
  startYY: string | null;
  startMM: string | null;
  awbNumber: string | number | null;
  newDeliveryDetails: (Details & { trackingActiveV2?: boolean }) | null;

  // Balances, spends and transactions
  availableBalance: Cell<number | null>;
  outstandingBalance: Cell<number | null>;
  monthlyAmountLimit: number | null;
  spends: number | null;
  /** Month that the budget planner shows first. */
  month: string | null;
  openBankSelectModal: boolean;

  // EMI and credit limit
  emiRefNumber: string | null;
  emiName: string | null;

  // Application, offers and KYC
  hasLockedOffer: boolean;
  preLockedBank: string | null;
  /** Number of card offers that the customer saw last, to detect new offers. */
  offerListLength: number;
  isInFlow: boolean;
  checkRevisedLimit: boolean;
  allowAddressUpdate: boolean | null;
  userSelfieImageObject: Cell<Picture | null>;
  /** Null until the KYC options are loaded. */
  kycModes: string[] | null;
  kycData: { kycDue?: boolean; kycDueInDays?: number; kycStatus?: string };
  reschedulePkycAttempt: Cell<boolean>;
  reappointmentPkyc: Cell<boolean>;
  /**
   * Id that the backend returns when it sends the OTP for a new card PIN. Null before that, and after the PIN has been
   * set.
   */
  processId: string | null;

  // Fixed deposit of a secured card, and migration to another card
  fdBankDetails: Cell<Details | null>;
  isMigrationFlow: boolean;

  // Home page, notifications and links
  /** Navigation object of the home tab, while the tab is mounted. */
  navigation: AppNavigation | null;
  /** State of the home page from the backend. 3 means that the customer has a card. */
  appDashboardState: number | null;
  /** Notification that opens when the home tab is ready. */
  pendingNotification: NotificationEvent | null;
  /** Deep link that opens when the link handler is ready. */
  dynamicLink: string | null;
  isInAppPayment: boolean;

  // Data of the phone
  fcmToken: Cell<string | null>;
  /** Android version as text, such as "13", or null on iOS. Convert it to a number before you compare versions. */
  apiLevel: string | null;
}
