import { objectAt, stringAt } from '../../../core/helpers/lookups';
import type { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';
import { Payment } from '../../store/Payment';
import type { PaymentResult } from '../bridge/payments';
import { getTransactionStatus } from '../bridge/upiRunners';

const { PENDING } = Payment.paymentStatus;

/**
 * Returns a function that decides whether the payment status is requested from the backend again. The request is
 * repeated while the payment is pending, each time with the SDK's current status in its body.
 */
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
