import { type PaymentResult, type PayOptions, startPaymentProcess } from '../bridge/payments';
import { getRequestPayload } from './getRequestPayload';
import type { Payment } from './PaymentRequest';

/** Sends the payment and answers how it ended. It rejects only where no money has moved. */
export const payAndGetStatus = async (payment: Payment, options?: PayOptions): Promise<PaymentResult> =>
  startPaymentProcess(await getRequestPayload(payment), payment.paymentData.paymentType, options);
