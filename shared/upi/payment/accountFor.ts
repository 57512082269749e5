import { type AccountChoice, AccountLinking, type AccountOptions, isLite } from '../linking/AccountLinking';
import { useUpiLite } from '../lite/useUpiLite';
import type { PaymentData } from './PaymentRequest';
import { getAmountNumber } from './upiAmounts';

/** Which accounts may pay. Somebody's request goes to one of the customer's UPI IDs, whose accounts answer it. */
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

/** Enough is in the wallet, as far as anybody knows. */
export function isCoveredByLite(amount = ''): boolean {
  const { upiLiteState, currentBalance } = useUpiLite.getState();
  return upiLiteState === 'ACTIVE' && getAmountNumber(amount) <= Number(currentBalance);
}

/** A small sum goes without a PIN where the wallet covers it; anything else from the primary account. */
export function accountFor(
  amount: string | undefined,
  accounts: readonly AccountChoice[],
  chosen?: AccountChoice,
): AccountChoice | undefined {
  const wallet = accounts.find(({ account }) => isLite(account));
  if (wallet && isCoveredByLite(amount)) return wallet;
  const primary = accounts.find(({ account }) => String(account.isPrimary) === 'true');
  // A primary account that may not pay this, such as a card for a friend, isn't listed.
  return [primary, chosen, ...accounts].find((each) => each && !isLite(each.account));
}

/** As the list of accounts shows them. */
export const withSelected = (accounts: readonly AccountChoice[], chosen?: AccountChoice) =>
  accounts.map((each) => ({
    ...each,
    uiData: { ...each.uiData, isSelected: each.account.referenceId === chosen?.account.referenceId },
  }));
