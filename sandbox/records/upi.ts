import { daysFromNow } from './dates';
import type { ListedPayment } from './upiHistory';

/** Bank account that the customer can pay from by UPI. */
export interface BankAccount {
  /** UPI ID that the account is linked to. */
  vpa: string;
  referenceId: string;
  bankName: string;
  bankCode: string;
  ifsc: string;
  type: 'SAVINGS' | 'CURRENT' | 'CREDIT' | 'CREDITLINE' | 'SAVINGS||LITE';
  isPrimary: 'true' | 'false';
  maskedAccountNumber: string;
  mpinSet: 'true' | 'false';
  supportedFeatures: { aadhaar: 'true' | 'false'; lite: 'true' | 'false' };
  /** Balance in rupees. Ignored for credit card accounts, which show the amount owed instead. */
  balance: number;
}

/** Long bank name, to test the layout. */
export const LONG_BANK_NAME = 'The Sahyadri District Central Cooperative Agricultural Bank';

/** Customer's account at a bank, which may not be linked to UPI yet. */
export type HeldAccount = Omit<BankAccount, 'vpa' | 'isPrimary'>;

/** Collect request: a payee asks the customer for money. */
interface Collect {
  gatewayTransactionId: string;
  payeeName: string;
  payeeVpa: string;
  payerVpa: string;
  amount: string;
  expiry: string;
  isVerifiedPayee: boolean;
  collectType: 'TRANSACTION';
  remarks: string;
}

/** Mandate request: a payee asks to debit the customer's account automatically. */
interface UpiMandate {
  gatewayMandateId: string;
  gatewayReferenceId: string;
  gatewayTransactionId: string;
  payeeName: string;
  payeeVpa: string;
  amount: string;
  expiry: string;
  validityStart: string;
  validityEnd: string;
  recurrencePattern: string;
  isVerifiedPayee: 'true' | 'false';
}

/** Payment as stored by the payment provider. */
export interface UpiPayment {
  action: string;
  status: string;
  gatewayTransactionId: string;
  gatewayReferenceId: string;
  gatewayResponseCode: string;
  gatewayResponseMessage: string;
  amount: string;
  payeeName: string;
  customerVpa: string;
  transactionTimestamp: string;
  /** Undefined if the customer has chosen the payee on the SDK's own page. */
  payeeVpa?: string;
  remarks?: string;
  /** Account that the payment was debited from. */
  maskedAccountNumber?: string;
  bankCode?: string;
  payerAccType?: string;
}

export interface Upi {
  /** Setup of this phone at the payment provider: not started, SIM bound, or bank account linked. */
  phone: 'FRESH' | 'BOUND' | 'LINKED';
  /** True if the app has told the backend that UPI is active. */
  isActive: boolean;
  /**
   * Linked bank accounts. If the SIM isn't bound yet, these accounts were linked on an earlier phone and return after
   * the SIM binding.
   */
  accounts: BankAccount[];
  /** Bank accounts that are found by the customer's mobile number. */
  held: HeldAccount[];
  /** Number of SIM binding attempts that are left on this phone. */
  bindings: number;
  /** Bank codes of the credit card accounts that the app has reported to the backend as linked. */
  linkedCards: string[];
  numbers: { vpa: string; upiNumber: string; upiNumberStatus: 'ACTIVE' | 'INACTIVE' }[];
  collects: Collect[];
  mandates: UpiMandate[];
  /** Payments that were made since the sandbox started. */
  payments: UpiPayment[];
  /** Payments that were sent and received before the sandbox started. */
  history: ListedPayment[];
}

export const heldAccount = (details: Partial<HeldAccount> = {}): HeldAccount => ({
  referenceId: 'ref-held-1',
  bankName: 'Arbor Bank',
  bankCode: '607001',
  ifsc: 'ARBR0000042',
  type: 'SAVINGS',
  maskedAccountNumber: 'XXXXXX1357',
  mpinSet: 'false',
  supportedFeatures: { aadhaar: 'true', lite: 'true' },
  balance: 18250,
  ...details,
});

/** Returns two accounts: one that needs a UPI PIN, and one at another bank that already has a UPI PIN. */
const usuallyHeld = (): HeldAccount[] => [
  heldAccount(),
  heldAccount({
    referenceId: 'ref-held-2',
    bankName: 'Harbour Bank',
    bankCode: '607002',
    ifsc: 'HRBR0000007',
    type: 'CURRENT',
    maskedAccountNumber: 'XXXXXX2468',
    mpinSet: 'true',
    supportedFeatures: { aadhaar: 'false', lite: 'false' },
    balance: 96400.25,
  }),
];

export const upi = (details: Partial<Upi> = {}): Upi => ({
  phone: 'FRESH',
  isActive: false,
  accounts: [],
  held: usuallyHeld(),
  bindings: 3,
  linkedCards: [],
  numbers: [],
  collects: [],
  mandates: [],
  payments: [],
  history: [],
  ...details,
});

export const bankAccount = (vpa: string, details: Partial<BankAccount> = {}): BankAccount => ({
  vpa,
  referenceId: `ref-${vpa}-1`,
  bankName: 'Arbor Bank',
  bankCode: '607001',
  ifsc: 'ARBR0000042',
  type: 'SAVINGS',
  isPrimary: 'true',
  maskedAccountNumber: 'XXXXXX4321',
  mpinSet: 'true',
  supportedFeatures: { aadhaar: 'true', lite: 'true' },
  balance: 12450.75,
  ...details,
});

/** Bank code of the customer's own credit card accounts. */
export const CARD_BANK = '508534';

export const cardAccount = (vpa: string): BankAccount =>
  bankAccount(vpa, {
    referenceId: `ref-${vpa}-card`,
    bankName: 'South Indian Bank',
    bankCode: CARD_BANK,
    ifsc: 'SIBL0000100',
    type: 'CREDIT',
    isPrimary: 'false',
    maskedAccountNumber: 'XXXXXX9876',
    supportedFeatures: { aadhaar: 'false', lite: 'false' },
    balance: 0,
  });

export const liteAccount = (vpa: string): BankAccount =>
  bankAccount(vpa, {
    referenceId: `ref-${vpa}-lite`,
    type: 'SAVINGS||LITE',
    isPrimary: 'false',
    balance: 250,
  });

/** Returns the UPI data of a customer who has linked one bank account on this phone. */
export const linkedUpi = (vpa: string, details: Partial<Upi> = {}): Upi =>
  upi({ phone: 'LINKED', isActive: true, accounts: [bankAccount(vpa)], ...details });

export const collect = (payerVpa: string, details: Partial<Collect> = {}): Collect => ({
  gatewayTransactionId: `QVC${payerVpa}1`,
  payeeName: 'Ravi Kumar',
  payeeVpa: 'ravi@arbor',
  payerVpa,
  amount: '250.00',
  expiry: `${daysFromNow(1)}T18:05:00+05:30`,
  isVerifiedPayee: true,
  collectType: 'TRANSACTION',
  remarks: 'Lunch',
  ...details,
});

const slashed = (day: string) => day.replaceAll('-', '/');

export const upiMandate = (vpa: string): UpiMandate => ({
  gatewayMandateId: `QVM${vpa}`,
  gatewayReferenceId: `QVR${vpa}`,
  gatewayTransactionId: `QVT${vpa}`,
  payeeName: 'Raga Music',
  payeeVpa: 'raga@arbor',
  amount: '149.00',
  expiry: slashed(daysFromNow(2)),
  validityStart: slashed(daysFromNow(0)),
  validityEnd: slashed(daysFromNow(365)),
  recurrencePattern: 'MONTHLY',
  isVerifiedPayee: 'true',
});
