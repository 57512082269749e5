/*
 * Settles the amount of an FD top-up with the backend and then opens the payment page for it. A
 * press starts a task that sends the amount, unless the bank needs no confirmation, and the
 * outcome is reduced to one value: the amount to pay, or undefined if the customer stays where
 * they are. The request is paired with a lookup that reads the top-up status, so the same
 * confirmation can also be recognised from there.
 */
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendNewest } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { CreditLimitIncreaseState } from '../../../shared/fd/CreditLimitIncreaseState';
import { getMoney } from '../../../ui/money/getMoney';
import { FdApiService } from '../FdApiService';
import { readTopUpStatus } from './topUpStatus';

interface Confirmation {
  /** Amount of the FD top-up that the backend has confirmed, in rupees. Undefined if the backend has refused. */
  newFDAmount?: number;
  /**
   * Can be missing even after a refusal, so whoever shows it needs a fallback text.
   */
  errorMsg?: string;
}

const confirm = (additionalFDAmount: number): Promise<Confirmation> =>
  new FdApiService(API_URLS.confirmTopUP, {
    method: 'POST',
    body: { additionalFDAmount, token: CreditLimitIncreaseState.token },
    // A refusal is an ordinary result here and not an exception. If `success` is true, an amount
    // of 0 becomes undefined before `required` checks it, so 0 is treated like a missing amount.
    validator: (answer) =>
      booleanAt('success', required(objectAt('result', answer), 'result'))
        ? { newFDAmount: required(amountAt('newFDAmount', answer) || undefined, 'newFDAmount') }
        : { errorMsg: stringAt('result.errorMessage.errorMsg', answer) },
  }).sendRequest();

async function findConfirmed(amount: number): Promise<Confirmation | undefined> {
  const { status, newFDAmount } = await readTopUpStatus();
  // Both parts must match. If the status is confirmed for 20,000 but 25,000 was asked for, this is
  // an earlier confirmation and doesn't count.
  const isConfirmed = status === 'FD_CONFIRMED_BY_CUSTOMER' && newFDAmount === amount;
  return isConfirmed ? { newFDAmount } : undefined;
}

/**
 * Asks the backend to confirm the amount of an FD top-up, and returns the amount that the customer has to pay. If the
 * backend refuses, shows an error and returns undefined.
 */
async function agreeOn(amount: number): Promise<number | undefined> {
  // The bank FED accepts every amount, so no confirmation is needed.
  if (GLOBAL_DATA.bankCode === PRODUCT_CONSTANTS.banks.FED) return amount;
  const newFd = `your new FD of ${getMoney(amount, true)}`;
  const sent = await sendNewest({
    id: 'top-up amount',
    send: () => confirm(amount),
    find: () => findConfirmed(amount),
    texts: { made: `You can now pay for ${newFd}`, notMade: `We couldn’t confirm ${newFd}` },
  });
  // "made" alone isn't enough, because `confirm` also resolves when the backend refuses, and then
  // there is no amount.
  if (sent.is === 'made' && sent.made.newFDAmount) return sent.made.newFDAmount;
  // These outcomes end without the toast below, which is left for refusals and other errors.
  if (sent.is === 'unknown' || (sent.is === 'refused' && isSessionExpired(sent.error))) return undefined;
  toast.show((sent.is === 'made' && sent.made.errorMsg) || 'Error Occurred', 'long');
  return undefined;
}

export function useTopUpConfirmation() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const confirmFdDetails = (amount: number) =>
    run(async () => {
      // The task returns a function that navigates, and doesn't navigate itself. Without an amount
      // it returns nothing, and the page stays open.
      const newFDAmount = await agreeOn(amount);
      if (newFDAmount)
        return () =>
          navigation.navigate('PaymentScreen', {
            status: 'CREATE',
            newFDAmount,
            calledFrom: 'SelectFDScreen',
          });
    });
  return { isBusy, confirmFdDetails };
}
