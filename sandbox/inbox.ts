/*
 * Serves the messages in the person's inbox and suggests paying an open bill. The handlers share
 * `person.inbox`: one reports whether a message is unread, one returns the list, and one marks
 * everything as read.
 */
import { on } from './handlers';
import type { Person } from './records/person';

// What the company tells the card holder inside the app.

on('inboxNotificationStatus', 'GET', ({ person }) => ({
  pending: person.inbox.some((message) => !message.read),
}));
on('inboxNotifications', 'GET', ({ person }) => ({ inboxNotificationResult: { response: person.inbox } }));
on('updateInboxNotificationStatus', 'POST', ({ person }) => {
  // Changes the stored messages themselves, so the next status request reports nothing pending. An
  // empty inbox is left as it is.
  for (const message of person.inbox) message.read = true;
  return {};
});

/** Gone once the bill is paid. */
const billReminder = ({ bill }: Person) =>
  bill.statementState === 'GENERATED' || bill.statementState === 'OVERDUE'
    ? [
        {
          bannerType: 'REMINDER',
          bannerScreenName: 'HomeScreen',
          title: bill.statementState === 'OVERDUE' ? 'Your bill is overdue' : 'Pay before the due date',
          body: 'Paying in full keeps your card free of interest.',
          smallIcon: '',
          cta1: { ctaText: 'Pay now', redirectType: 'SCREEN', redirectValue: 'ConfirmAmount' },
          cta2: { ctaText: 'Call us', redirectType: 'CALL', redirectValue: '+91 98765-43210' },
          campaignId: 'bill-reminder',
        },
      ]
    : [];

// Worked out at each request, so the title follows the bill from "GENERATED" to "OVERDUE". Any
// other state gives an empty list.
on('getSuggestedActions', 'GET', ({ person }) => billReminder(person));
