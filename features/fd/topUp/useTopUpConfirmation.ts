import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { flagAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { CreditLimitIncreaseState } from '../../../shared/card/banners/CreditLimitIncreaseState';
import { FdApiService } from '../FdApiService';
import { readTopUpStatus } from './topUpStatus';

interface Confirmation {
  isTaken: boolean;
  /** What the company makes of the amount. */
  newFDAmount: number;
  /** Why not. */
  errorMsg?: string;
}

const confirm = (additionalFDAmount: number): Promise<Confirmation> =>
  new FdApiService(API_URLS.confirmTopUP, {
    method: 'POST',
    body: { additionalFDAmount, token: CreditLimitIncreaseState.token },
    validator: (answer) => ({
      isTaken: flagAt('success', needed(recordAt('result', answer), 'result')) === true,
      newFDAmount: needed(amountAt('newFDAmount', answer) || undefined, 'newFDAmount'),
      errorMsg: textAt('result.errorMessage.errorMsg', answer),
    }),
  }).sendRequest();

/** What is to be paid, once the company has agreed to the amount; undefined where it hasn't, which the customer read. */
async function agreeOn(amount: number): Promise<number | undefined> {
  // This bank takes what comes.
  if (GLOBAL_DATA.bankCode === PRODUCT_CONSTANTS.banks.FED) return amount;
  const outcome = await makeChange(() => confirm(amount), readTopUpStatus);
  if (outcome.is === 'made' && outcome.answer.isTaken) return outcome.answer.newFDAmount;
  if (outcome.is === 'unknown') {
    if (!outcome.holds) return undefined;
    const { status, newFDAmount } = outcome.holds;
    if (status === 'FD_CONFIRMED_BY_CUSTOMER' && newFDAmount === amount) return amount;
  }
  if (outcome.is === 'refused' && isSessionExpired(outcome.error)) return undefined;
  const reason = outcome.is === 'made' ? outcome.answer.errorMsg : undefined;
  toast.show(reason ?? 'Error Occurred', 'long');
  return undefined;
}

/** The customer's yes to an amount, which leads to its payment. */
export function useTopUpConfirmation() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const confirmFdDetails = (amount: number) =>
    run(async () => {
      const newFDAmount = await agreeOn(amount);
      if (newFDAmount)
        return () =>
          navigation.navigate('PaymentScreen', {
            status: 'CREATE',
            newFDAmount,
            cameFrom: 'SelectFDScreen',
          });
    });
  return { isBusy, confirmFdDetails };
}
