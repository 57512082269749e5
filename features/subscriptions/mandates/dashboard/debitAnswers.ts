import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sleep } from '../../../../core/helpers/sleep';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { sendOnce } from '../../../../core/requests/sendOnce';
import { dropAfterSignOut } from '../../../../core/session/dropAfterSignOut';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { toast } from '../../../../platform/toast';
import { Subscriptions } from '../../../../shared/store/payment/Subscriptions';
import type { WaitingDebit } from '../../../../shared/subscriptions/mandates/CardMandate';
import { afaStatusObj, type SubscriptionsData } from '../../../../shared/subscriptions/mandates/processData';
import { readMandates, subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';
import { postChange } from '../../postChange';

export type DebitAnswer = typeof afaStatusObj.SUCCESS | typeof afaStatusObj.REJECT;

export const outcomes = { SUCCESS: 'approved', REJECT: 'rejected' } as const;
const otherThan = { SUCCESS: afaStatusObj.REJECT, REJECT: afaStatusObj.SUCCESS } as const;

interface Given {
  answer: DebitAnswer;
  /** True if the backend has received the customer's approval or rejection of the debit. */
  isReceived: boolean;
}

const DELAYS = {
  /**
   * Time from the customer's last answer until all answered debits disappear together, in milliseconds. The list would
   * otherwise move while the customer approves one debit after another, and taps are ignored right after it has moved.
   */
  SWIPE: 4000,
};

/**
 * Stores whether the customer has approved or rejected a debit, by notification id. The component that shows the debit
 * can't store this, because it unmounts while the customer scrolls, and each debit must be answered only once.
 */
export const useDebitAnswers = createSessionStore<Readonly<Record<string, Given | undefined>>>(() => ({}));

const stillWaits = (id: string, { isError, mandateRequests }: SubscriptionsData): boolean =>
  isError ||
  mandateRequests.some(({ data }) => data.some((row) => row.isOptIn && row.notification_id === id));

export const answerBody = ({ mandate_id, notification_id }: WaitingDebit, optinStatus: DebitAnswer) => ({
  mandateId: mandate_id,
  optinStatus,
  notificationId: notification_id,
});

/**
 * Returns true if the payment provider requires a second authentication by the customer. A debit without a provider
 * needs none.
 */
export function needsAuthentication({ mandaterequest }: WaitingDebit): boolean {
  return mandaterequest !== undefined && Subscriptions.isOptInFlowRequired(mandaterequest);
}

export const logAnswer = (answer: DebitAnswer) =>
  EventLogger.actionEvent({
    pageName: 'SubscriptionDetails',
    action: answer === afaStatusObj.SUCCESS ? 'OptInApproved' : 'OptInReject',
  });

function isListed(id: string): boolean {
  const list = subscriptions.getData();
  return list !== undefined && stillWaits(id, list);
}

/**
 * Fetches whether the customer has approved or rejected a debit. Returns undefined while the debit still waits for the
 * customer's decision.
 */
async function findAnswer(id: string, given: DebitAnswer): Promise<DebitAnswer | undefined> {
  const list = await readMandates();
  if (stillWaits(id, list)) return undefined;
  // If the customer has given the opposite answer on another phone, returns that answer. Otherwise returns the answer
  // from this phone, even if the list no longer contains the debit.
  return list.answers[id] === otherThan[given] ? otherThan[given] : given;
}

/**
 * Approves or rejects a debit. Does nothing if the customer has already approved or rejected it, unless that request
 * failed.
 */
export async function answerDebit(debit: WaitingDebit, answer: DebitAnswer): Promise<void> {
  const { notification_id: id, merchant = 'the merchant' } = debit;
  const note = (given?: Given) => useDebitAnswers.setState({ [id]: given });
  if (useDebitAnswers.getState()[id]) return;
  note({ answer, isReceived: false });
  logAnswer(answer);

  const sent = await sendOnce({
    id: `debit ${id}`,
    async send() {
      await postChange(API_URLS.optInSubscription, answerBody(debit, answer));
      return answer;
    },
    find: () => findAnswer(id, answer),
    // Stores a received answer until the session ends, because an outdated list may still contain the debit. If the
    // backend hasn't received the answer, `made` is undefined and the customer can answer again.
    onEnd: (made) => note(made && { answer: made, isReceived: true }),
    texts: {
      made: `We’ve saved your choice for the payment to ${merchant}`,
      notMade: `We couldn’t save your choice. Please approve or reject the payment to ${merchant} again.`,
    },
  });
  if (sent.is === 'made') {
    const answers = useDebitAnswers.getState();
    // The debit may have disappeared from the page after a refetch, so a toast shows the result.
    if (!isListed(id)) toast.show(`You ${outcomes[sent.made]} the payment to ${merchant}`, 'long');
    subscriptions.invalidate();
    await dropAfterSignOut(sleep(DELAYS.SWIPE));
    // If the customer has answered another debit since then, that answer refetches the list.
    if (useDebitAnswers.getState() === answers) await subscriptions.fetchIfNeeded();
  } else if (sent.is === 'refused' && !isSessionExpired(sent.error)) {
    toast.show('Something went wrong. Please try again later!', 'long');
    await subscriptions.fetchIfNeeded();
  }
}
