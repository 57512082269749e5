import { required } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { lastBill } from '../../../shared/cardBill/lastBill';

/**
 * Bill day that the customer can choose: the day of the month on which the bill is generated, and the day of the month
 * on which it is due.
 */
export interface BillDayOption {
  bill_day: number;
  due_day: number;
  current?: boolean;
}

export interface BillDayConfig {
  options: BillDayOption[];
  editBillDay: boolean;
  /** True if the customer has changed the bill day before. The bill day can be changed only once. */
  billDayChanged: boolean;
  billDay?: number;
  nxtBillDate: string;
  nxtDueDate: string;
  noChangeMsg: string;
}

function configValidator(answer: unknown): BillDayConfig {
  const options = required(objectsAt('options', answer), 'options').flatMap((option) => {
    const bill_day = numberAt('bill_day', option);
    const due_day = numberAt('due_day', option);
    return bill_day && due_day ? [{ bill_day, due_day, current: booleanAt('current', option) }] : [];
  });
  return {
    options,
    editBillDay: booleanAt('editBillDay', answer) === true,
    billDayChanged: booleanAt('billDayChanged', answer) === true,
    billDay: numberAt('billDay', answer),
    nxtBillDate: stringAt('nxtBillDate', answer) ?? '',
    nxtDueDate: stringAt('nxtDueDate', answer) ?? '',
    noChangeMsg: stringAt('noChangeMsg', answer) ?? '',
  };
}

/**
 * Fetches the bill days that the customer can choose. The request contains the payment status of the last bill, because
 * the backend doesn't allow a new bill day for every status.
 */
export const readBillDays = (): Promise<BillDayConfig> =>
  new APIService(API_URLS.billGenerationDay, {
    pathParams: '/config',
    queryParams: {
      paymentStatus: stringAt('billedSummary.paymentState', lastBill.getData()) ?? '',
    },
    shouldEncode: false,
    validator: configValidator,
  }).sendRequest();

export const sendBillDay = (billDay: number): Promise<unknown> =>
  new APIService(API_URLS.setBillGenerationDay, {
    method: 'PUT',
    pathParams: '/config',
    body: { billDay },
  }).sendRequest();
