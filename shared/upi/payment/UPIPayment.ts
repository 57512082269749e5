import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { isTrue } from '../../paymentSdk/sdkMessages';
import { payType, type uiStates } from '../bridge/upiEnums';
import { getValidVpa } from '../bridge/upiRunners';
import { type AccountChoice, AccountLinking } from '../linking/AccountLinking';
import { getAccounts } from './getAccounts';
import type { PaymentData } from './PaymentRequest';
import { parseIntentUrl } from './parseIntentUrl';
import { convertAmtStr } from './upiAmounts';

/** Details of a payment that the customer sees or that are sent to the SDK. */
export interface PaymentInfo {
  payingTo: string;
  /** Payee's name, as registered with their bank. */
  bankingName: string;
  bankingNamePrefix: string;
  upiId: string;
  logoName: string;
  /** Formatted amount: "1,234.50". Empty if the customer must enter the amount. */
  amount: string;
  amountEditable: boolean;
  min?: number;
  max?: number;
  note: string;
  noteEditable: boolean;
  /** Merchant category code. */
  mc?: string;
  mode: string | null;
  verifySign: boolean;
  showVerifiedTag: boolean;
  /** True if the payee is an unverified merchant. */
  showWarning: boolean;
  isMerchant: boolean;
  payType?: keyof typeof payType;
  /** True if the customer can pay with a RuPay credit card. */
  allowCreditCard: boolean;
}

type PaymentInfoPayload =
  { infoUiState: typeof uiStates.CONTENT; paymentInfo: PaymentInfo } | { infoUiState: 'MANDATE' };

type ValidVpa = Awaited<ReturnType<typeof getValidVpa>>;

interface ErrorTexts {
  header: string;
  subHeader: string;
}
const errors = {
  INVALID_VPA: {
    name: 'INVALID_VPA',
    data: {
      header: 'This UPI ID is not valid',
      subHeader: 'Please check the UPI ID with the person you want to pay.',
    },
  },
} as const satisfies Record<string, { name: string; data: ErrorTexts }>;
const wrongBounds: ErrorTexts = {
  header: 'Payment Failed',
  subHeader: 'Something went wrong! Please try again',
};

/** Returns a positive amount in rupees, or undefined if the value isn't a plain decimal number above zero. */
function rupeesIn(value: unknown): number | undefined {
  const text = idAt('', value)?.trim() ?? '';
  return /^\d+(\.\d*)?$/.test(text) && Number(text) > 0 ? Number(text) : undefined;
}

const initialsOf = (name: string) =>
  name
    .split(' ')
    .map((word) => [...word][0] ?? '')
    .join('');

/** Creates the payment details from a payment link or a collect request. */
export class UPIPayment {
  readonly paymentType: unknown;
  /** Payment link. Undefined for a collect request. */
  readonly url?: string;
  readonly host?: string;
  /** Parameters of the payment link, or fields of the collect request. */
  readonly params: Readonly<Record<string, unknown>> = {};
  validVpaData?: ValidVpa;

  constructor({ paymentType, intentUrl, ...request }: PaymentData) {
    this.paymentType = paymentType;
    if (paymentType === 'INTENT') {
      const { host, params } = parseIntentUrl(intentUrl ?? '');
      Object.assign(this, { url: intentUrl, host, params });
    } else if (paymentType === 'COLLECT') this.params = request;
  }

  async getPaymentInfoPayload(): Promise<PaymentInfoPayload> {
    if (this.paymentType === 'INTENT') return this.getPayloadForIntent();
    if (this.paymentType === 'COLLECT') return this.getPayloadForCollect();
    throw createQuorvelUPIError(`Invalid paymentType -> ${this.paymentType}`, errorNames.UnknownValue);
  }

  private async getPayloadForIntent(): Promise<PaymentInfoPayload> {
    if (this.host !== 'pay') return { infoUiState: 'MANDATE' };
    const isMerchant = await this.validatePayee('pa');
    return {
      infoUiState: 'CONTENT',
      paymentInfo: {
        ...this.getPayeeName(),
        ...this.getAmount('am', 'mam'),
        ...this.getNote('tn'),
        ...this.getMcc(),
        ...this.shouldVerifySign(),
        isMerchant,
        payType: isMerchant ? payType.INTENT_PAY : payType.P2P_PAY,
        ...this.allowedPaymentMethod(),
      },
    };
  }

  private async getPayloadForCollect(): Promise<PaymentInfoPayload> {
    const isMerchant = await this.validatePayee('payeeVpa');
    return {
      infoUiState: 'CONTENT',
      paymentInfo: {
        ...this.getPayeeName(),
        ...this.getAmount('amount'),
        ...this.getNote('remarks'),
        ...this.shouldVerifySign(),
        isMerchant,
        ...this.allowedPaymentMethod(),
      },
    };
  }

  /**
   * Checks the payee's UPI ID with the SDK. Returns true if the payee is a merchant, throws if the UPI ID is invalid.
   */
  private async validatePayee(key: string): Promise<boolean> {
    const customerVpa = stringAt(key, this.params);
    const { name, data } = errors.INVALID_VPA;
    const refusal = createQuorvelUPIError(name, errorNames.ValidatorFailed, data);
    if (!customerVpa) throw refusal;
    this.validVpaData = await getValidVpa({ customerVpa });
    if (!this.validVpaData.isCustomerVpaValid || !stringAt('customerVpa', this.validVpaData)) throw refusal;
    return this.validVpaData.isMerchant;
  }

  getPayeeName() {
    // `bankingName` and `upiId` come from the payee's bank, because the names in a link can be false.
    const bankingName = stringAt('customerName', this.validVpaData) ?? '';
    const names = ['pn', 'pa', 'payeeName', 'payeeVpa'].map((key) => stringAt(key, this.params));
    const payingTo = names.find(Boolean) ?? '';
    return {
      payingTo,
      bankingName,
      bankingNamePrefix: bankingName ? 'Banking name: ' : 'Failed to load banking name',
      upiId: stringAt('customerVpa', this.validVpaData) ?? '',
      logoName: initialsOf(payingTo),
    };
  }

  /**
   * Returns the amount that the payee requests. The customer can change the amount if the payee has sent a minimum, or
   * no amount at all.
   */
  getAmount(
    amountKey: string,
    minimumKey = '',
  ): Pick<PaymentInfo, 'amount' | 'amountEditable' | 'min' | 'max'> {
    const max = rupeesIn(this.params[amountKey]);
    const min = rupeesIn(this.params[minimumKey]);
    if (max === undefined) return { amount: '', amountEditable: true, ...(min && { min }) };
    const amount = convertAmtStr(String(this.params[amountKey]));
    if (min === undefined) return { amount, amountEditable: false };
    if (min > max)
      throw createQuorvelUPIError(
        'The minimum amount is higher than the maximum amount',
        errorNames.ValidatorFailed,
        wrongBounds,
      );
    return { amount, amountEditable: min !== max, min, max };
  }

  /**
   * Returns the note from the payment link or the collect request. The customer can only write their own note if a
   * payment link contains none.
   */
  getNote(key: string): Pick<PaymentInfo, 'note' | 'noteEditable'> {
    const note = stringAt(key, this.params) ?? '';
    return { note, noteEditable: note === '' && this.paymentType === 'INTENT' };
  }

  getMcc(): Pick<PaymentInfo, 'mc'> {
    const mc = stringAt('mc', this.params);
    return mc ? { mc } : {};
  }

  /**
   * Returns whether the link is signed and whether the merchant is verified. `startIntentPayment` verifies the
   * signature.
   */
  shouldVerifySign(): Pick<PaymentInfo, 'mode' | 'verifySign' | 'showVerifiedTag' | 'showWarning'> {
    const verifySign = Object.hasOwn(this.params, 'sign');
    const isMerchant = this.validVpaData?.isMerchant === true;
    const isMerchantVerified = this.validVpaData?.isMerchantVerified;
    const usualMode = verifySign ? '05' : '04';
    return {
      mode: stringAt('mode', this.params) ?? (isMerchant ? usualMode : null),
      verifySign,
      showVerifiedTag: isMerchant && isTrue(isMerchantVerified),
      showWarning: isMerchant && isMerchantVerified !== undefined && !isTrue(isMerchantVerified),
    };
  }

  /** Allows credit cards only for payments to merchants. */
  allowedPaymentMethod(): Pick<PaymentInfo, 'allowCreditCard'> {
    return { allowCreditCard: this.validVpaData?.isMerchant === true };
  }

  /** Returns the customer's account that received the collect request. */
  static async getAccRefId(request: object): Promise<AccountChoice> {
    const { accountsUiState, selectedAccount } = await getAccounts({
      allowCreditCard: true,
      filterBy: AccountLinking.accountFilterTypes.VPA,
      filterData: { vpa: stringAt('payerVpa', request) },
    });
    if (accountsUiState === 'CONTENT' && selectedAccount) return selectedAccount;
    throw createQuorvelUPIError('Selected account not found in getAccRefId', errorNames.MissingValues);
  }

  static readonly errors = errors;
}
