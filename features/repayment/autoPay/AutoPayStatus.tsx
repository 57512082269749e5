import { useEffect, useState } from 'react';
import { getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';
import { mayBeSilent } from '../../../shared/home/prompts/mayBeSilent';
import { NotiAlertModal } from '../../../shared/home/prompts/NotiAlertModal';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { getTheDate } from '../../../shared/repayment/autoPay/getTheDate';
import { useMandateStatus } from '../../../shared/repayment/autoPay/openAutoPay';
import { Redirect } from '../../../ui/Redirect';
import { VynLoader } from '../../../ui/VynLoader';
import { MultiButtons } from '../payment/MultiButtons';
import { AutoPayMessage } from './AutoPayMessage';

const pageName = 'AutoPayStatus';

const messages = {
  done: {
    status: 'active',
    title: 'Auto-Pay is set up',
    text: 'Your card bills will now be paid automatically.',
  },
  submitted: {
    status: 'created',
    title: 'Your Auto-Pay request is with your bank',
    text: 'Please pay your bill yourself until Auto-Pay is active.',
  },
  failed: {
    status: 'failed',
    title: 'Auto-Pay could not be set up',
    text: 'Your bank did not approve Auto-Pay. You can try again or use another bank account.',
  },
  unpaid: { status: 'failed', title: 'Auto-Pay couldn’t pay your bill', text: '' },
};

/**
 * Message for each mandate status. For any other status, the page `AutoPayDetails` opens instead, where the customer
 * can manage the mandate.
 */
const messagesOf: Readonly<Record<string, keyof typeof messages>> = {
  active: 'done',
  created: 'submitted',
  inprogress: 'submitted',
  charged: 'submitted',
  failed: 'failed',
};

/**
 * Returns a text that says which bills AutoPay pays and how much. Without this text, customers could pay a bill twice,
 * or forget the part that AutoPay doesn't pay.
 */
function whatIsPaid(debitType: string | undefined, dueDay: string, date: string): string {
  if (debitType !== 'MAD')
    return date
      ? `Your bill is due on ${dueDay}. Auto-Pay will pay this bill on ${date}. Later bills will be paid the same way.`
      : messages.done.text;
  return date
    ? `Your bill is due on ${dueDay}. On ${date}, Auto-Pay will pay only the minimum amount due. Later bills will be paid the same way.`
    : 'Auto-Pay will pay only the minimum amount due of each bill.';
}

/** Page that says whether AutoPay is active, still waits for the bank's approval, or couldn't be set up. */
export default function AutoPayStatus() {
  const navigation = useNavigation();
  const isDone = useParams('AutoPayStatus')?.dataStatus === 'SETUP_DONE';
  const status = useMandateStatus();
  const entry = autoPayStatus.useData(({ data }) => data?.[0]);
  const bill = lastBillWithOutstanding.useData(({ data }) => data?.billedSummary);
  const [showNotiAlertModal, setShowNotiAlertModal] = useState(false);
  useEffect(() => {
    if (!isDone) return;
    EventLogger.handleRating(false, pageName);
    mayBeSilent().then(setShowNotiAlertModal, () => {});
  }, [isDone]);
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    postHogCapture.screen({ pageName });
    // Refetches the mandate, because the bank may have confirmed it since the last request.
    autoPayStatus.invalidate();
    autoPayStatus.fetchIfNeeded();
    lastBillWithOutstanding.fetchIfNeeded();
  });

  const { date, text: dueText } = getTheDate(entry, bill);
  const dueDay = getFormattedDate({
    date: entry?.autopayRunDate?.billing_dueDate ?? '',
    format: 'DD MMM YY',
  });

  // Right after the AutoPay setup, the backend may not return the mandate yet. The page then says that the bank still
  // has to confirm AutoPay, so that the customer pays the bill themselves.
  const known = messagesOf[status] ?? (isDone ? 'submitted' : undefined);
  // While a failed debit is retried, the page doesn't offer to set up AutoPay again, because a second mandate would pay
  // the bill twice.
  const shown = known === 'failed' && dueText ? 'unpaid' : known;
  if (!shown) return status === 'fetching' ? <VynLoader /> : <Redirect to="AutoPayDetails" />;
  return (
    <>
      <AutoPayMessage
        {...messages[shown]}
        {...(shown === 'unpaid' && { text: dueText })}
        {...(shown === 'done' && {
          // If AutoPay can't pay the current bill, `dueText` says why, and `date` is empty.
          text:
            dueText && !date
              ? dueText
              : whatIsPaid(entry?.cardholderRepaymentMandate?.debit_type, dueDay, date),
        })}
        onBack={() => navigation.navigate('ConfirmAmount')}
        footer={
          <MultiButtons
            navigation={navigation}
            showDone
            onRetry={shown === 'failed' ? () => navigation.replace('AutoPay') : undefined}
          />
        }
      />
      <NotiAlertModal
        showNotiAlertModal={showNotiAlertModal}
        setShowNotiAlertModal={setShowNotiAlertModal}
        heading="Get alerts when Auto-Pay pays your bill"
        text="Auto-Pay"
        subtext="Example alert: “Your card bill is paid.”"
      />
    </>
  );
}
