/*
 * Builds the SDK request for a payment and sends it, with a record in `openPayments` if money may
 * leave the account.
 */
import { type PaymentResult, startPaymentProcess } from '../bridge/payments';
import { getRequestPayload } from './getRequestPayload';
import { orderOf, remembered } from './openPayments';
import type { Payment } from './PaymentRequest';

/** Sends the payment and returns its result. Rejects only if nothing was paid. */
export async function payAndGetStatus(payment: Payment, signal?: AbortSignal): Promise<PaymentResult> {
  const { paymentType, collectActionType } = payment.paymentData;
  const request = await getRequestPayload(payment);
  // Sending is wrapped in a function so that `remembered` can store the payment first.
  const send = () => startPaymentProcess(request, paymentType, signal);
  const costs = paymentType === 'INTENT' || collectActionType === 'APPROVE';
  return costs ? remembered(orderOf(payment), send) : send();
}
