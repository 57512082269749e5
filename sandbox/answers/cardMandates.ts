/*
 * Lists a person's card mandates and changes them in place. `listed` turns a record into an entry
 * of the response and adds a question about the next debit when that debit is near.
 * optInSubscription stores the reply to that question, which later lists show as its status.
 * Renaming, cancelling and changing the maximum amount all go through `change`, which decides what
 * an ended mandate still accepts.
 */
import { sumRupees } from '../../core/helpers/money';
import { on, reply } from '../handlers';
import { type CardMandateRecord, debitDays } from '../records/cardMandate';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints for mandates, which allow merchants to debit the card automatically.

const channelsOf = perPerson(() => ({ email: true, sms: true, push: false }));

/** Time before a debit during which the customer can approve the debit in the app, in days. */
const NOTICE_DAYS = 10;

/**
 * Takes `debit` out of the mandate, so it reaches the response only as OPT_IN.
 */
function listed({ debit, ...mandate }: CardMandateRecord) {
  // Days are text with the year first, so comparing them as text gives the order in time. A debit
  // exactly ten days away is included, and one eleven days away is not.
  if (!debit || debit.day > daysFromNow(NOTICE_DAYS)) return { MANDATE: mandate };
  // Skips the year and drops leading zeros: a day that ends in -04-09 gives month 4 and day 9.
  const [, month, day] = debit.day.split('-').map(Number);
  return {
    MANDATE: mandate,
    OPT_IN: {
      AFA_REQUIRED: true,
      AFA_STATUS: debit.answer ?? 'CREATED',
      debit_day: day,
      debit_month: month,
      notification_id: debit.notification_id,
      amount: debit.amount,
    },
  };
}

on('getSubscriptions', 'GET', ({ person, query }) => {
  const asked = query.get('mandateId');
  // A request for one mandate gets only that entry, without channels or total. An unknown id gives
  // an empty list.
  if (asked)
    return { MANDATE_STATUS: person.mandates.filter(({ mandate_id }) => mandate_id === asked).map(listed) };
  if (person.mandates.length === 0) return { MANDATE_STATUS: [] };
  // Mandates that have ended stay in the list but don't count towards the total.
  const active = person.mandates.filter(({ status }) => status === 'activated');
  return {
    MANDATE_STATUS: [
      ...person.mandates.map(listed),
      { NOTIFICATION: channelsOf(person) },
      { ACTIVE_AMOUNT: sumRupees(active.map(({ amount }) => amount)) },
    ],
  };
});

const find = (person: Person, id: string) => person.mandates.find(({ mandate_id }) => mandate_id === id);

/**
 * The customer can approve or decline each debit only once. If the merchant requires another verification, the response
 * contains the URL of the payment gateway's page.
 */
on<{ mandateId: string; optinStatus: string; notificationId: string }>(
  'optInSubscription',
  'POST',
  ({ person, body: { mandateId, optinStatus, notificationId }, headers }) => {
    const debit = find(person, mandateId)?.debit;
    if (debit?.notification_id === notificationId) {
      // Returns before the assignment, so a second reply can't replace the first.
      if (debit.answer) return reply(409, { message: 'You have already replied to this debit' });
      debit.answer = optinStatus;
    }
    return {
      key: 'redirect',
      gateway: 'arborpay',
      orderNo: mandateId,
      url: `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/gateway/mandate/${mandateId}`,
    };
  },
);

on<{ Email: boolean; SMS: boolean; Push: boolean }>(
  'updateSubscriptionsNotifications',
  'POST',
  ({ person, body: { Email, SMS, Push } }) => {
    // The request capitalises its fields differently. Assigning the body directly would add new
    // keys and leave the stored channels unchanged.
    Object.assign(channelsOf(person), { email: Email, sms: SMS, push: Push });
    return {};
  },
);

/** Changes a mandate. Only the nickname can be changed after the mandate has ended. */
function change(person: Person, id: string, changed: Partial<CardMandateRecord>) {
  const mandate = find(person, id);
  if (!mandate) return reply(404);
  // Tests whether the key is present, not its value, so an empty nickname is accepted too.
  // Cancelling a second time gets status 409.
  if (mandate.status !== 'activated' && !('custNickName' in changed)) return reply(409);
  Object.assign(mandate, changed);
  return {};
}

on<{ mandateId: string; custNickName: string }>('updateSubscriptionsName', 'POST', ({ person, body }) =>
  change(person, body.mandateId, { custNickName: body.custNickName }),
);
// The explicit undefined matters: Object.assign copies it over the pending debit, and `listed`
// then stops asking about it.
on<{ mandateId: string }>('cancelSubscription', 'POST', ({ person, body }) =>
  change(person, body.mandateId, { status: 'cancelled', mandateRenewal: '', debit: undefined }),
);
// A missing amount also fails this comparison and gets status 422 before the mandate is looked up.
on<{ mandateId: string; maxAmount: number }>('updateSubscription', 'POST', ({ person, body }) =>
  body.maxAmount > 0 ? change(person, body.mandateId, { max_amount: body.maxAmount }) : reply(422),
);

on('getSubscriptionHistory', 'GET', ({ person, query }) => {
  const mandate = find(person, query.get('mandateId') ?? '');
  if (!mandate) return reply(404);
  // Uses the mandate's present amount for every day, so all payments in a response show the same
  // figure.
  return debitDays(mandate, daysFromNow(-1)).map((day) => ({
    payment_captured_at: `${day}T04:30:00Z`,
    payment_amount: mandate.amount,
  }));
});
