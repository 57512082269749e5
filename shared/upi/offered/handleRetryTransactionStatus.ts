import { objectAt, stringAt } from '../../../core/helpers/lookups';
import type { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';
import { Payment } from '../../store/Payment';
import type { PaymentResult } from '../bridge/payments';
import { getTransactionStatus } from '../bridge/upiRunners';

const { PENDING } = Payment.paymentStatus;

/**
 * Returns a function that decides whether a status request to the backend is repeated while a payment is pending.
 * Before each repetition, the function adds the SDK's current status to the request body.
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
