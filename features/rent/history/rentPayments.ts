import { dataValidator } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { askedPaymentOf, listedPaymentOf, type RentPayment } from './RentPayment';

/** The rents that the customer has paid, as the backend orders them. */
export const getRentPayments = (): Promise<RentPayment[]> =>
  new APIService(API_URLS.rentPaymentHistory, {
    queryParams: { service: 'RENT' },
    // A customer who has paid none may get an answer without the list.
    validator: (answer) => (objectsAt('rentsPaid', dataValidator(answer)) ?? []).map(listedPaymentOf),
  }).sendRequest();

export const rentPayments = createQuery({ request: getRentPayments });

/** How one of them stands now. */
export const getPaymentStatus = (orderNo: string): Promise<RentPayment> =>
  new APIService(API_URLS.rentPaymentStatus, {
    queryParams: { id: orderNo, service: 'RENT' },
    validator: (answer) => askedPaymentOf(answer, orderNo),
  }).sendRequest();
