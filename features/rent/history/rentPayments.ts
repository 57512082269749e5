import { dataValidator } from '../../../core/errors/basicValidators';
import { recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { askedPaymentOf, listedPaymentOf, type RentPayment } from './RentPayment';

/** The rents that the customer has paid, as the company orders them. */
export const getRentPayments = (): Promise<RentPayment[]> =>
  new APIService(API_URLS.rentPaymentHistory, {
    queryParams: { service: 'RENT' },
    // A customer who has paid none may get an answer without the list.
    validator: (answer) => (recordsAt('rentsPaid', dataValidator(answer)) ?? []).map(listedPaymentOf),
  }).sendRequest();

export const rentPayments = createReading({ request: getRentPayments });

/** How one of them stands now. */
export const getPaymentStatus = (orderNo: string): Promise<RentPayment> =>
  new APIService(API_URLS.rentPaymentStatus, {
    queryParams: { id: orderNo, service: 'RENT' },
    validator: (answer) => askedPaymentOf(answer, orderNo),
  }).sendRequest();
