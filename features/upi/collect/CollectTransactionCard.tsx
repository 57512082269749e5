/*
 * Puts one collect request on the shared RequestCard, where the two answers take different routes.
 * Declining runs here as a task that waits for the backend and reports through settleAnswer.
 * Approving only fills the shared payment store and opens the sheet that CollectRequestModal
 * renders, so the rest of the payment happens there.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { getFormattedDate } from '../../../core/helpers/dates';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import type { PaymentData } from '../../../shared/upi/payment/PaymentRequest';
import { payAndGetStatus } from '../../../shared/upi/payment/payAndGetStatus';
import { UPIPayment } from '../../../shared/upi/payment/UPIPayment';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { type Answer, type AnswerableProps, RequestCard } from './RequestCard';
import { settleAnswer } from './settleAnswer';

const FAILED = 'Something went wrong!';

/** Shows a collect request, which the customer can pay or decline. */
export function CollectTransactionCard({ request, tell }: AnswerableProps) {
  const { isBusy, run } = useTask();
  const payeeName = stringAt('payeeName', request);
  const amount = idAt('amount', request);
  const log = (action: string) =>
    EventLogger.actionEvent({ pageName: 'UPICollectRequests', action, amount, payeeName });
  // The request is spread first, so the payment type and the answer win over fields of the same
  // name in it.
  const dataFor = (collectActionType: Answer): PaymentData => ({
    ...request,
    paymentType: 'COLLECT',
    collectActionType,
  });

  const decline = () =>
    run(async () => {
      log('UPI_Collect_Decline');
      try {
        // Declining needs an account reference too. The lookup is inside the try, so if it fails,
        // the customer sees the same message as for a failed decline.
        const selectedAccount = await UPIPayment.getAccRefId(request);
        const result = await payAndGetStatus({ paymentData: dataFor('DECLINE'), selectedAccount });
        const done = () => 'Transaction Declined';
        await settleAnswer(result, { updateId: request.gatewayTransactionId, done, failed: FAILED, tell });
      } catch (error) {
        // An expired session is neither logged as an error nor reported on this page.
        if (isSessionExpired(error)) return;
        EventLogger.errorEvent({ pageName: 'PendingTransactions', methodName: 'decline_collect', error });
        EventLogger.logVynStoreError({ error });
        tell(FAILED);
      }
    });

  const approve = () => {
    log('UPI_Collect_Pay');
    const { beginPayment, changeState, startProcess } = useUpiPayment.getState();
    // The order matters: startProcess takes no arguments, so the store must hold the payment data
    // before it runs.
    beginPayment({ paymentData: dataFor('APPROVE') });
    changeState({ upiCollectModalState: 'CONTENT' });
    startProcess();
  };

  // Approving doesn't use the task, so a busy card can only mean a running decline.
  return (
    <RequestCard
      request={request}
      lead="Paying"
      name={payeeName}
      vpa={stringAt('payeeVpa', request)}
      isVerified={request.isVerifiedPayee === true}
      amount={amount}
      expiry={getFormattedDate({ date: stringAt('expiry', request) ?? '', format: 'DD MMM, hh:mm A' })}
      answering={isBusy ? 'DECLINE' : null}
      onAnswer={(answer) => (answer === 'APPROVE' ? approve() : decline())}
    />
  );
}
