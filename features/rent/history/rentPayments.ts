import { dataValidator } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { askedPaymentOf, listedPaymentOf, type RentPayment } from './RentPayment';

/** Fetches the customer's rent payments, in the backend's order. */
export const getRentPayments = (): Promise<RentPayment[]> =>
  new APIService(API_URLS.rentPaymentHistory, {
    pathParams: '/',
    queryParams: { service: 'RENT' },
    // The list is missing in the response if the customer has never paid rent.
    validator: (answer) => (objectsAt('rentsPaid', dataValidator(answer)) ?? []).map(listedPaymentOf),
  }).sendRequest();

export const rentPayments = createQuery({ request: getRentPayments });

export const getPaymentStatus = (orderNo: string): Promise<RentPayment> =>
  new APIService(API_URLS.rentPaymentStatus, {
    pathParams: '/',
    queryParams: { id: orderNo, service: 'RENT' },
    validator: (answer) => askedPaymentOf(answer, orderNo),
  }).sendRequest();
