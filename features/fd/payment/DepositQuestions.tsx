/*
 * Shows the two questions that can interrupt a payment started with `choose`: `pay` in
 * `useDepositPayment` awaits each answer, so a page that starts payments has to render this
 * component.
 */
import { PayAgainDialog } from '../../../shared/payOnce/PayAgainDialog';
import { shortMoney } from '../../../ui/money/getMoney';
import { ConfirmSheet } from '../../../ui/sheets/ConfirmSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import type { useDepositPayment } from './useDepositPayment';

interface DepositQuestionsProps {
  payment: ReturnType<typeof useDepositPayment>;
}

/** Asks for confirmation before an FD payment if the customer may already have paid, or if the amount has changed. */
export function DepositQuestions({ payment: { question, otherAmount } }: DepositQuestionsProps) {
  // The texts are built even while `otherAmount` is null and the sheet is hidden, hence the
  // fallback to 0.
  const price = shortMoney(useLastNonNull(otherAmount)?.price ?? 0);
  return (
    <>
      <PayAgainDialog question={question} />
      <ConfirmSheet
        isVisible={otherAmount !== null}
        title="Your FD amount has changed"
        text={`You now need to pay ${price} for your FD.`}
        confirm={`Pay ${price}`}
        onConfirmPress={() => otherAmount?.answer(true)}
        cancel="Don’t pay"
        closeModal={() => otherAmount?.answer(false)}
      />
    </>
  );
}
