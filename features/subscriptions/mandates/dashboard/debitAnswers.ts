import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { sleep } from '../../../../core/helpers/sleep';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { showToast } from '../../../../core/logging/showToast';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { makeChange } from '../../../../core/requests/makeChange';
import { duringSession } from '../../../../core/session/duringSession';
import { createStore } from '../../../../core/stores/createStore';
import { Subscriptions } from '../../../../shared/store/payment/Subscriptions';
import type { WaitingDebit } from '../../../../shared/subscriptions/mandates/CardMandate';
import { afaStatusObj, type SubscriptionsData } from '../../../../shared/subscriptions/mandates/processData';
import { subscriptions } from '../../../../shared/subscriptions/mandates/subscriptions';

export type DebitAnswer = typeof afaStatusObj.SUCCESS | typeof afaStatusObj.REJECT;

interface Given {
  answer: DebitAnswer;
  /** The company has it. */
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
export const useDebitAnswers = createStore<Readonly<Record<string, Given | undefined>>>(() => ({}));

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

/** Says yes or no to a debit, once. After a failure it can be answered again. */
export async function answerDebit(debit: WaitingDebit, answer: DebitAnswer): Promise<void> {
  const id = debit.notification_id;
  const note = (given?: Given) => useDebitAnswers.setState({ [id]: given });
  if (useDebitAnswers.getState()[id]) return;
  note({ answer, isHeard: false });
  logAnswer(answer);

  const outcome = await makeChange(
    () =>
      new APIService(API_URLS.optInSubscription, {
        method: APIService.requestMethods.POST,
        body: answerBody(debit, answer),
      }).sendRequest(),
    subscriptions.readAgain,
  );
  if (outcome.is === 'made') {
    note({ answer, isHeard: true });
    subscriptions.markOld();
    await duringSession(sleep(DELAYS.SWIPE));
  } else if (outcome.is === 'refused') {
    if (isSessionExpired(outcome.error)) return note(undefined);
    showToast('Something went wrong. Please try again later!');
    // Somebody may have answered it elsewhere.
    subscriptions.markOld();
  } else if (outcome.holds) {
    const isOpen = stillWaits(id, outcome.holds);
    showToast(isOpen ? 'Your answer didn’t arrive. Please give it again.' : 'Your answer has arrived.');
  }
  await subscriptions.refresh();
  // What was heard isn't asked again, also where the list couldn't be read since.
  const list = subscriptions.known();
  if (outcome.is === 'made' && list && stillWaits(id, list)) return;
  note(undefined);
}
