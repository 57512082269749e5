import { daysFromNow } from './dates';
import type { ListedPayment } from './upiHistory';

/** Bank account that is linked to UPI, so that the customer can pay from it. */
export interface BankAccount {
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
  /**
   * Balance in rupees. For credit card accounts, this field is ignored, and the balance is the amount that the customer
   * owes.
   */
  balance: number;
}

/** Very long bank name, to test if it fits on the page. */
export const LONG_BANK_NAME = 'The Sahyadri District Central Cooperative Agricultural Bank';

/** Bank account of the customer that isn't necessarily linked to UPI. */
export type HeldAccount = Omit<BankAccount, 'vpa' | 'isPrimary'>;

/** Collect request, with which a payee asks the customer for a payment. */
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

/** Mandate request, with which a payee asks for the permission to debit the customer's bank account automatically. */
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

/** UPI payment, as the payment provider stores it. */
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
  /** UPI ID of the payee. Undefined if the customer has chosen the payee on the payment SDK's own page. */
  payeeVpa?: string;
  remarks?: string;
  maskedAccountNumber?: string;
  bankCode?: string;
  payerAccType?: string;
}

export interface Upi {
  /**
   * Progress of the UPI setup on this phone: "FRESH" before the SIM binding, "BOUND" after it, "LINKED" when a bank
   * account is linked too.
   */
  phone: 'FRESH' | 'BOUND' | 'LINKED';
  /** True after the app has told the backend that UPI is active. */
  isActive: boolean;
  /**
   * Bank accounts that are linked to UPI. On a new phone, the accounts from the earlier phone are available after the
   * SIM binding.
   */
  accounts: BankAccount[];
  /** Bank accounts that banks find by the customer's mobile number. They may not be linked to UPI yet. */
  held: HeldAccount[];
  /** Number of SIM binding attempts that are left on this phone. */
  bindings: number;
  /** Bank codes of linked credit card accounts that the app has reported to the backend. */
  linkedCards: string[];
  numbers: { vpa: string; upiNumber: string; upiNumberStatus: 'ACTIVE' | 'INACTIVE' }[];
  collects: Collect[];
  mandates: UpiMandate[];
  /** UPI payments that the customer has made since the sandbox was started. */
  payments: UpiPayment[];
  /**
   * Sample UPI payments from before the sandbox was started. The customer has sent some of them and received the
   * others.
   */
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

/** Returns two bank accounts. For the first one, the customer must still set a UPI PIN. */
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

/** Bank code that identifies the customer's credit card in UPI. */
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
