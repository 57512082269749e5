import { daysFromNow } from './dates';
import type { ListedPayment } from './upiHistory';

/** A bank account that the customer may pay from by UPI. */
export interface BankAccount {
  /** The UPI ID that it is linked to. */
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
  /** Not of the card, whose balance is what is owed. */
  balance: number;
}

/** The eleventh bank of the list. */
export const LONG_BANK_NAME = 'The Sahyadri District Central Cooperative Agricultural Bank';

/** What a bank keeps for the customer, on UPI or not yet. */
export type HeldAccount = Omit<BankAccount, 'vpa' | 'isPrimary'>;

/** Somebody's request for money. */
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

/** Somebody's request to take money by themselves. */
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

/** What the payment provider keeps of a payment. */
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
  /** Absent where the SDK's own page chose the payee. */
  payeeVpa?: string;
  remarks?: string;
  /** From which account it went. */
  maskedAccountNumber?: string;
  bankCode?: string;
  payerAccType?: string;
}

export interface Upi {
  /** How far the payment provider is with the phone. */
  phone: 'FRESH' | 'BOUND' | 'LINKED';
  /** What the company believes, which is what the app reports to it. */
  isActive: boolean;
  /** On a phone that isn't bound they are those of an earlier one, and come back with the binding. */
  accounts: BankAccount[];
  /** What the banks find by the customer's mobile number. */
  held: HeldAccount[];
  /** How often the phone may still try to bind its SIM. */
  bindings: number;
  /** The bank codes of the credit accounts that the backend was told of. */
  linkedCards: string[];
  numbers: { vpa: string; upiNumber: string; upiNumberStatus: 'ACTIVE' | 'INACTIVE' }[];
  collects: Collect[];
  mandates: UpiMandate[];
  /** What went out since the company began: the ledger of the switch. */
  payments: UpiPayment[];
  /** What went and came before that. */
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

/** One that still needs its UPI PIN, and at another bank one that has it. */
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

/** The bank code of the card's own credit accounts. */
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

/** UPI in use on this phone, with one bank account. */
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
