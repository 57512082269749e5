import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { IconName } from '../../../ui/icons/Icon';

export const paymentMethods = { NETBANKING: 'NETBANKING', UPI: 'UPI' } as const;
export type AutoPayMethod = keyof typeof paymentMethods;

const { NETBANKING, UPI } = paymentMethods;

interface AutoPayMethodLook {
  code: AutoPayMethod;
  title: string;
  subTitle: string;
  icon: IconName;
}

export const paymentMethodConfig: Readonly<Record<AutoPayMethod, AutoPayMethodLook>> = {
  UPI: {
    code: UPI,
    title: 'Set up using UPI',
    subTitle: 'Google Pay, PhonePe, Paytm and more',
    icon: 'qr-code-scanner',
  },
  NETBANKING: { code: NETBANKING, title: 'Set up using Net Banking', subTitle: '', icon: 'account-balance' },
};

/** Formats an amount in lakhs: 225000 → "₹2.25 lac". */
const inLac = (rupees: number) => `₹${Math.round(rupees / 1000) / 100} lac`;

export const AutoPayMethodConfig = {
  paymentMethods,

  /** Payment methods for AutoPay, by the `methodCode` in the backend's response. The recommended method comes first. */
  codeMapping: { 1: [NETBANKING], 2: [UPI], 3: [UPI, NETBANKING] } as Readonly<
    Record<number, readonly AutoPayMethod[] | undefined>
  >,

  isAutoPayEnabled: (): boolean => remoteConfigValues.repaymentConfig.autopayMethods?.includes(UPI) ?? false,

  /**
   * Returns true if the credit limit isn't higher than `upiAutoPayLimit`, so that a single UPI debit can pay the whole
   * bill.
   */
  isCreditLimitLessThanLac(): boolean {
    const limit = GLOBAL_DATA.cardLimit[0];
    const { upiAutoPayLimit } = remoteConfigValues.repaymentConfig;
    if (!AutoPayMethodConfig.isAutoPayEnabled() || limit === null || upiAutoPayLimit === undefined)
      return false;
    return limit <= upiAutoPayLimit;
  },

  /**
   * Explanations for customers whose credit limit is above the limit of a UPI debit. The due amount in the texts is an
   * example.
   */
  modalConditions: (): readonly { title: string; subPoints?: readonly string[] }[] => [
    ...(GLOBAL_DATA.cardLimit[0] === null
      ? []
      : [
          {
            title: `Your Credit limit (${inLac(GLOBAL_DATA.cardLimit[0])}) is more than the UPI AutoPay per transaction limit of ₹1 lac`,
          },
        ]),
    {
      title:
        'If your selected due amount exceeds ₹1 lac, the payment will be divided into multiple transactions.',
    },
    {
      title: 'Multiple debits will be triggered during the autopay cycle to cover the full due amount.',
    },
    {
      title: 'Example:',
      subPoints: [
        'Suppose your due amount is ₹1.8 lac.',
        'UPI AutoPay will process this amount in two transactions: The first transaction will debit ₹1 lac. The second transaction will debit ₹0.8 lac.',
      ],
    },
    {
      title:
        'This ensures that your full due amount is paid, even though it exceeds the per transaction limit of ₹1 lac.',
    },
  ],
};
