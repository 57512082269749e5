import { on } from '../handlers';
import type { Person } from '../records/person';

// Simulates the backend endpoints for the inbox, and for the home tab's suggestions.

on('inboxNotificationStatus', 'GET', ({ person }) => ({
  pending: person.inbox.some((message) => !message.read),
}));
on('inboxNotifications', 'GET', ({ person }) => ({ inboxNotificationResult: { response: person.inbox } }));
on('updateInboxNotificationStatus', 'POST', ({ person }) => {
  for (const message of person.inbox) message.read = true;
  return {};
});

const suggestions: Record<string, object> = {
  GENERATED: {
    bannerType: 'SUGGESTED_ACTION',
    title: 'Pay your bills automatically',
    cta1: { ctaText: 'Set it up', redirectType: 'SCREEN', redirectValue: 'AutoPay' },
    campaignId: 'autopay',
  },
  OVERDUE: {
    bannerType: 'REMINDER',
    title: 'Is this bill hard to pay?',
    body: 'Talk to us and we’ll help you.',
    cta1: { ctaText: 'Call us', redirectType: 'CALL', redirectValue: '+91 98765-43210' },
    campaignId: 'bill-reminder',
  },
};

/**
 * Returns suggestions to pay the bill. Add-on card holders get no suggestions, because the main card holder pays the
 * bill.
 */
function suggestionsFor({ bill, product, billMandate }: Person): object[] {
  const suggestion = suggestions[bill.statementState];
  if (!suggestion || product.relationshipLevel !== 0) return [];
  if (bill.statementState === 'GENERATED' && billMandate) return [];
  return [{ bannerScreenName: 'HomeScreen', smallIcon: '', ...suggestion }];
}

on('getSuggestedActions', 'GET', ({ person }) => suggestionsFor(person));
