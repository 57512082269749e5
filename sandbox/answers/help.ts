import { getMoney } from '../../ui/money/getMoney';
import { on } from '../handlers';
import { pictureAddress } from '../pictures';
import { remainingDue } from '../records/bill';
import { allQuestions, faqIn } from '../records/faq';
import type { Person } from '../records/person';
import { MIN_POINTS } from './storePayment';

// Simulates the backend endpoints for the help centre: questions and answers, suggested topics, and the search.

/**
 * Returns suggested help topics about the customer's bill and reward points. Customers without a bill and points get no
 * topics.
 */
function predictionsFor({ bill, rewardPoints, product, settlement }: Person, host: string | null): object[] {
  const due = remainingDue(bill);
  // Add-on card holders get no topic about the bill, because the main card holder pays the bill.
  const isOwn = product.relationshipLevel === 0;
  // During a settlement, the customer only has to pay a part of the bill.
  const isOpen = isOwn && !settlement && due > 0;
  const aboutBill = {
    id: 'bill',
    header: {
      logo: pictureAddress(host, 'icons/receipt-blue'),
      title: 'Your bill',
      tag: bill.statementState === 'OVERDUE' ? 'Overdue' : 'Open',
    },
    entity: {
      logo: pictureAddress(host, 'icons/calendar-today-blue'),
      title: 'Total due',
      sub_title: 'Up to the bill date',
      value: getMoney(due),
      redirection_type: 'SCREEN',
      redirection_value: 'QuorvelStatement',
    },
    sub_text: 'Is something wrong with your bill, or do you want to pay it?',
    warning: bill.statementState === 'OVERDUE' ? { sub_text: 'Interest is added every day.' } : undefined,
    actionable_text: [
      { id: 1, button_text: 'Pay now', redirection_type: 'SCREEN', redirection_value: 'ConfirmAmount' },
      {
        id: 2,
        button_text: 'Ask us',
        redirection_type: 'BOT',
        redirection_value: 'bill',
        botLaunchMessage: 'I have a question about my bill',
      },
    ],
  };
  const aboutPoints = {
    id: 'points',
    header: { logo: pictureAddress(host, 'icons/star-amber'), title: 'Your points', tag: 'null' },
    sub_text: `${rewardPoints.toLocaleString('en-IN')} points are waiting to be used.`,
    actionable_text: [
      { id: 1, button_text: 'Use them', redirection_type: 'SCREEN', redirection_value: 'Rewards' },
    ],
  };
  return [...(isOpen ? [aboutBill] : []), ...(rewardPoints >= MIN_POINTS ? [aboutPoints] : [])];
}

on('getFaq', 'GET', ({ person, query, headers }) => {
  const host = headers.get('host');
  return { ...faqIn(query.get('language'), host), predictions: predictionsFor(person, host) };
});

/** The search includes the answers, not only the questions. */
on<{ text: string }>('getOpenSearchHelp', 'POST', ({ body }) => {
  const words = body.text.toLowerCase().split(/\s+/).filter(Boolean);
  return allQuestions
    .filter(({ title, answer }) => words.every((word) => `${title} ${answer}`.toLowerCase().includes(word)))
    .map(({ q_id, cat_id, title }) => ({ q_id, cat_id, title }));
});
