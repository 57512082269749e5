import { objectAt, stringAt } from '../../../core/helpers/lookups';
import type { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';
import { Payment } from '../../store/Payment';
import type { PaymentResult } from '../bridge/payments';
import { getTransactionStatus } from '../bridge/upiRunners';

const { PENDING } = Payment.paymentStatus;

/** For a request that polls the backend for a payment: tells it each time what the SDK knows by then. */
export const handleRetryTransactionStatus =
  ({ gatewayTransactionId, customerVpa }: PaymentResult) =>
  async (answer: unknown, _response: unknown, request: Pick<RetryAbleApiService, 'requestMiddleWare'>) => {
    if (stringAt('status', answer) !== PENDING) return false;
    try {
      const { payload } = await getTransactionStatus({
        upiRequestId: gatewayTransactionId,
        vpa: customerVpa,
      });
      request.requestMiddleWare({ body: objectAt('', payload) });
      return true;
    } catch {
      return false;
    }
  };
