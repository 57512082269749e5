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

export const outcomes = { SUCCESS: 'Debit approved', REJECT: 'Debit rejected' } as const;
const otherThan = { SUCCESS: afaStatusObj.REJECT, REJECT: afaStatusObj.SUCCESS } as const;

interface Given {
  answer: DebitAnswer;
  /** The backend has it. */
  isHeard: boolean;
}

/** In milliseconds. */
const DELAYS = {
  /** How long an answer can be read before its card goes. */
  SWIPE: 1500,
};

/**
 * What the customer has answered to debits, by their notifications, until the list says the same. It outlives the card,
 * which goes when somebody scrolls: no debit is answered twice.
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

/** Whether the vendor wants a second proof. One that nobody names wants none. */
export function needsProof({ mandaterequest }: WaitingDebit): boolean {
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

/** The backend's word on a debit; undefined while it waits for the customer's. */
async function findAnswer(id: string, given: DebitAnswer): Promise<DebitAnswer | undefined> {
  const list = await readMandates();
  if (stillWaits(id, list)) return undefined;
  // Somebody may have answered it elsewhere. What is over may be gone from the list.
  return list.answers[id] === otherThan[given] ? otherThan[given] : given;
}

/** Says yes or no to a debit, once. After a failure it can be answered again. */
export async function answerDebit(debit: WaitingDebit, answer: DebitAnswer): Promise<void> {
  const { notification_id: id, merchant = 'A merchant' } = debit;
  const note = (given?: Given) => useDebitAnswers.setState({ [id]: given });
  if (useDebitAnswers.getState()[id]) return;
  note({ answer, isHeard: false });
  logAnswer(answer);

  const sent = await sendOnce({
    id: `debit ${id}`,
    async send() {
      await postChange(API_URLS.optInSubscription, answerBody(debit, answer));
      return answer;
    },
    find: () => findAnswer(id, answer),
    texts: {
      made: `Your reply to the debit by ${merchant} has been saved`,
      notMade: `We didn’t get your reply for the ${merchant} debit. Please approve or reject again.`,
    },
  });
  if (sent.is === 'made') {
    note({ answer: sent.made, isHeard: true });
    // The list may have been read meanwhile, and the card is gone with it.
    if (!isListed(id)) toast.show(`${merchant}: ${outcomes[sent.made]}`, 'long');
    subscriptions.invalidate();
    await dropAfterSignOut(sleep(DELAYS.SWIPE));
  } else if (sent.is === 'refused') {
    if (isSessionExpired(sent.error)) return note(undefined);
    toast.show('Something went wrong. Please try again later!', 'long');
  }
  await subscriptions.fetchIfNeeded();
  // What was heard isn't asked again, also where the list couldn't be read since.
  if (sent.is === 'made' && isListed(id)) return;
  note(undefined);
}
