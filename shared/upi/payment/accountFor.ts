import { type AccountChoice, AccountLinking, type AccountOptions, isLite } from '../linking/AccountLinking';
import { useUpiLite } from '../lite/useUpiLite';
import type { PaymentData } from './PaymentRequest';
import { getAmountNumber } from './upiAmounts';

/**
 * Returns the filter for the accounts that can pay. A collect request can only be paid from accounts of the UPI ID that
 * received it.
 */
export function optionsFor(
  { paymentType, payerVpa }: PaymentData,
  allowCreditCard?: boolean,
): AccountOptions {
  if (paymentType !== 'COLLECT') return { allowCreditCard, allowLite: true };
  if (typeof payerVpa !== 'string') return { allowCreditCard };
  return {
    allowCreditCard,
    filterBy: AccountLinking.accountFilterTypes.VPA,
    filterData: { vpa: payerVpa },
  };
}

/** Returns true if the last known UPI Lite balance covers the amount. */
export function isCoveredByLite(amount = ''): boolean {
  const { upiLiteState, currentBalance } = useUpiLite.getState();
  return upiLiteState === 'ACTIVE' && getAmountNumber(amount) <= Number(currentBalance);
}

/**
 * Selects the account to pay from: UPI Lite if its balance covers the amount, because UPI Lite needs no PIN. Otherwise
 * the primary account.
 */
export function accountFor(
  amount: string | undefined,
  accounts: readonly AccountChoice[],
  chosen?: AccountChoice,
): AccountChoice | undefined {
  const wallet = accounts.find(({ account }) => isLite(account));
  if (wallet && isCoveredByLite(amount)) return wallet;
  const primary = accounts.find(({ account }) => String(account.isPrimary) === 'true');
  // `primary` is undefined if the primary account can't be used for this payment. For example, a credit card can't pay
  // a friend.
  return [primary, chosen, ...accounts].find((each) => each && !isLite(each.account));
}

export const withSelected = (accounts: readonly AccountChoice[], chosen?: AccountChoice) =>
  accounts.map((each) => ({
    ...each,
    uiData: { ...each.uiData, isSelected: each.account.referenceId === chosen?.account.referenceId },
  }));
