import { required } from '../../../core/errors/basicValidators';
import { createBBPSError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { booleanAt, idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import {
  type AmountExactness,
  type Biller,
  billPaymentType,
  type CustomerParams,
  type FetchedBill,
} from '../../../shared/bills/Bill';
import { useBBPSStore } from './useBBPSStore';

interface NothingDue {
  isAlreadyPaid: true;
  errorMessage: string;
}

const titles = {
  dueDate: 'Due Date',
  billDate: 'Bill Date',
  billPeriod: 'Bill Period',
  accountHolderName: 'Account Holder Name',
};

/** Returns the details of the bill by title, including the biller's additional details. */
function detailsOf(answer: unknown): Record<string, string> {
  const written = Object.entries(titles).map(([field, title]) => [title, idAt(field, answer)]);
  const params = objectAt('billFetchInfo.additionalParams', answer) ?? {};
  const added = Object.keys(params).map((title) => [title, idAt('', params[title])]);
  return Object.fromEntries([...written, ...added].filter(([, value]) => value));
}

function billValidator(answer: unknown): FetchedBill | NothingDue {
  if (booleanAt('billFetchUnsuccessful', answer))
    return { isAlreadyPaid: true, errorMessage: stringAt('errorMessage', answer) ?? '' };
  const info = required(objectAt('billFetchInfo', answer), 'billFetchInfo');
  const exactness = stringAt('amountExactness', answer) ?? '';
  // If the backend sends no rule for the amount, the customer must pay the exact bill amount.
  const amountExactness = Object.hasOwn(billPaymentType, exactness)
    ? (exactness as AmountExactness)
    : billPaymentType.EXACT;
  const isOverNothing = required(amountAt('amount', info), 'amount') === 0;
  if (isOverNothing && amountExactness !== billPaymentType.EXACT_AND_ABOVE)
    return { isAlreadyPaid: true, errorMessage: '' };
  return {
    billFetchInfo: { ...info, amount: required(idAt('amount', info), 'amount') },
    amountExactness,
    message: stringAt('message', answer),
    details: detailsOf(answer),
  };
}

export const getBBPSBill = (biller: Biller, billerCustomerParamInputs: CustomerParams, subCategory: string) =>
  new APIService(API_URLS.fetchBill, {
    method: APIService.requestMethods.POST,
    queryParams: { subCategory },
    body: { billerCustomerParamInputs, ...biller },
    service: services.Bill,
    validator: billValidator,
    handleErrorResp(answer, { status }) {
      // Message from the biller, for example "Consumer not found".
      const message = stringAt('message', answer);
      throw createBBPSError(message ?? `Status ${status}`, errorNames.ValidatorFailed, { status, message });
    },
  }).sendRequest();

/** Returns the biller's message from a failed bill request, if there is one. */
export const billersWords = (error: unknown): string | undefined => stringAt('data.message', error);

/**
 * Fetches the bill for the selected biller and account number, and stores the bill in `useBBPSStore`. Returns "left" if
 * the customer has changed the biller or the account number during the request. The response is then ignored.
 */
export async function fetchBill(): Promise<'due' | 'nothingDue' | 'left'> {
  const { setState, getState } = useBBPSStore;
  setState({ billFetchData: null, isAlreadyPaid: false, errorMessage: '' });
  const { customerDataPayload, billPayload, subCategory } = getState();
  const isLeft = () =>
    getState().billPayload !== billPayload || getState().customerDataPayload !== customerDataPayload;
  try {
    const biller = required(customerDataPayload ?? undefined, 'biller');
    const answer = await getBBPSBill(biller, billPayload, subCategory ?? '');
    if (isLeft()) return 'left';
    if ('isAlreadyPaid' in answer) {
      setState(answer);
      EventLogger.pageEvent({ pageName: 'NoBillDue' });
      return 'nothingDue';
    }
    setState({ billFetchData: answer });
    return 'due';
  } catch (error) {
    if (isLeft()) return 'left';
    throw error;
  }
}

/**
 * Returns a function that opens the payment page for the bill that was just fetched. The function does nothing if the
 * customer has fetched another bill since then.
 */
export function toPayment(navigation: Pick<AppNavigation, 'navigate'>): () => void {
  const { billFetchData } = useBBPSStore.getState();
  return () => {
    if (billFetchData && useBBPSStore.getState().billFetchData === billFetchData)
      navigation.navigate('BBPSPayment');
  };
}
