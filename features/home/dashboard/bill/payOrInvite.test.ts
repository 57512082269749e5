/*
 * Checks which action the bill card picks for a bill status, both for its button and for a press
 * on the card itself, and then the text and time of the calendar reminder. Both tables call plain
 * functions, so nothing is rendered.
 */
import { reminderOf } from '../../../../shared/repayment/bill/setBillReminder';
import { cardPress, payOrInvite } from './payOrInvite';

// Each row holds a bill status, the expected action of the button and the expected action of the
// card, all with an active referral programme.
test.each([
  [undefined, 'pay', 'statement'],
  ['NOT_GENERATED', 'pay', 'statement'],
  ['FULLY_PAID', 'pay', 'statement'],
  ['GENERATED_FULLY_PAID', 'pay', 'statement'],
  ['GENERATED', 'pay', 'pay'],
  ['OVERDUE', 'pay', 'pay'],
  ['GENERATED_NO_SPENDS', 'invite', 'invite'],
  ['GENERATED_NO_DUES', 'invite', 'invite'],
])(
  'the bill’s status %p decides whether the bill card on the home tab opens the payment, the statement or an invitation',
  (statementState, button, face) => {
    const card = {
      navigation: { navigate: jest.fn() },
      billLastStatus: { billedSummary: { statementState } },
      referralData: { referralActive: true },
    };
    expect([payOrInvite(card), cardPress(card)]).toEqual([button, face]);
    // Without a referral programme, the button can't invite friends.
    expect(payOrInvite({ ...card, referralData: {} })).toBe('pay');
  },
);

// A remaining due replaces the total: with 2500.5 and 1500.5, the text says 1,500.50. A total that
// is zero or missing leads to the statement link instead of the payment link.
test.each([
  [{ tad: 2500.5 }, /^Total Due: ₹ 2,500\.50 \. Click here to pay now https:\/\/.+\/repay$/],
  [{ tad: 2500.5, remainingDue: 1500.5 }, /^Total Due: ₹ 1,500\.50 \. /],
  [{ tad: 0 }, /^Click here to view Quorvel Statement https:\/\/.+\/bill$/],
  [{}, /^Click here to view Quorvel Statement /],
])('the calendar reminder for the bill %j has the right text and time', (bill, description) => {
  expect(reminderOf({ ...bill, dueDate: { year: 2025, monthValue: 3, dayOfMonth: 7 } })).toEqual({
    title: 'Quorvel Bill',
    description: expect.stringMatching(description),
    start: '2025-03-07 09:00',
    end: '2025-03-07 21:00',
  });
});
