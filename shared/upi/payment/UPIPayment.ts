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

/** What the customer sees of a payment, and what is sent with it. */
export interface PaymentInfo {
  payingTo: string;
  /** As the payee's bank has it. */
  bankingName: string;
  bankingNamePrefix: string;
  /** The address that is paid. */
  upiId: string;
  logoName: string;
  /** An amount text; empty where the customer types it. */
  amount: string;
  amountEditable: boolean;
  min?: number;
  max?: number;
  note: string;
  noteEditable: boolean;
  /** The merchant's category. */
  mc?: string;
  mode: string | null;
  verifySign: boolean;
  showVerifiedTag: boolean;
  /** The payee is a merchant whom nobody has verified. */
  showWarning: boolean;
  isMerchant: boolean;
  payType?: keyof typeof payType;
  /** The RuPay card may pay. */
  allowCreditCard: boolean;
}

type PaymentInfoPayload =
  { infoUiState: typeof uiStates.CONTENT; paymentInfo: PaymentInfo } | { infoUiState: 'MANDATE' };

type ValidVpa = Awaited<ReturnType<typeof getValidVpa>>;

/** What an error shows to the customer. */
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

/** A plain decimal above zero, as text or as a number; anything else counts as no amount. */
function rupeesIn(value: unknown): number | undefined {
  const text = idAt('', value)?.trim() ?? '';
  return /^\d+(\.\d*)?$/.test(text) && Number(text) > 0 ? Number(text) : undefined;
}

const initialsOf = (name: string) =>
  name
    .split(' ')
    .map((word) => [...word][0] ?? '')
    .join('');

/** One request for a payment, by a link or by a payee, and what it makes of the payment. */
export class UPIPayment {
  readonly paymentType: unknown;
  /** Of a link. */
  readonly url?: string;
  readonly host?: string;
  /** What the link says, or the payee's request itself. */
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

  /** Returns whether the payee is a merchant. */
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
    // Only the payee's bank says under which name and address the money arrives.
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

  /** Fixed, open, or open between what the payee takes at least and at most. */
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
        'The least amount lies above the most',
        errorNames.ValidatorFailed,
        wrongBounds,
      );
    return { amount, amountEditable: min !== max, min, max };
  }

  /** The payee's own words stay as they are. */
  getNote(key: string): Pick<PaymentInfo, 'note' | 'noteEditable'> {
    const note = stringAt(key, this.params) ?? '';
    return { note, noteEditable: note === '' && this.paymentType === 'INTENT' };
  }

  getMcc(): Pick<PaymentInfo, 'mc'> {
    const mc = stringAt('mc', this.params);
    return mc ? { mc } : {};
  }

  /** The signature itself is verified when the payment runs. */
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

  /** Only merchants are paid by credit card. */
  allowedPaymentMethod(): Pick<PaymentInfo, 'allowCreditCard'> {
    return { allowCreditCard: this.validVpaData?.isMerchant === true };
  }

  /** The account to which somebody has sent a request for money. */
  static async getAccRefId(request: object): Promise<AccountChoice> {
    const { accountsUiState, selectedAccount } = await getAccounts({
      allowCreditCard: true,
      filterBy: AccountLinking.accountFilterTypes.VPA,
      filterData: { vpa: stringAt('payerVpa', request) },
    });
    if (accountsUiState === 'CONTENT' && selectedAccount) return selectedAccount;
    throw createQuorvelUPIError('Selected account not found in getAccRefId', errorNames.MissingValues);
  }

  // Offered, and used by no page.

  static readonly errors = errors;
}
