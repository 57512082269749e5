import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { ListedRepayment } from '../../cardBill/billSummary';
import { type PaymentState, paymentStateOf } from '../../cardBill/paymentStateOf';

export const askPaymentState = ({
  provider,
  transactionToken,
}: Pick<ListedRepayment, 'provider' | 'transactionToken'>): Promise<PaymentState> =>
  new APIService(provider === 'JUSPAY' ? API_URLS.jusPayStatusCheck : API_URLS.paymentStatus, {
    pathParams: '/',
    queryParams: { txnId: transactionToken },
    validator: (answer) => paymentStateOf(required(stringAt('rePaymentStatus', answer), 'rePaymentStatus')),
  }).sendRequest();
