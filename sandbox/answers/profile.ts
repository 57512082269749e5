import { twoDigits } from '../../core/helpers/dates';
import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import { DUE_DAYS } from '../records/bill';
import { daysAfter, daysFromNow, monthsAfter } from '../records/dates';
import { perPerson } from '../state';
import { closureTicket, ticketsOf } from './tickets';

// Simulates the backend endpoints for the profile pages: fees, the billing date, and closing the account.

on('retrieve_all_fees', 'GET', () => ({
  feeDetails: [
    {
      token: 'f-1',
      name: 'Cash withdrawal',
      detail: 'Least: ₹ 500',
      amount: 2.5,
      feeApplicableType: 'PERCENTAGE',
    },
    { token: 'f-2', name: 'Payments abroad', detail: '', amount: 1.5, feeApplicableType: 'PERCENTAGE' },
    {
      token: 'f-3',
      name: 'Another plastic card',
      detail: 'With delivery',
      amount: 200,
      feeApplicableType: 'FLAT',
    },
  ],
}));

const billDays = perPerson(({ name }) => ({
  hasChanged: false,
  /** True if the customer can't change the billing date because a bill is overdue. */
  isLocked: name === 'nikhil',
}));

/**
 * Maps the day of the month on which a bill is generated to the day on which it is due: a bill from the 5th is due on
 * the 25th.
 */
const dueDays: Readonly<Record<number, number>> = { 5: 25, 10: 30, 15: 5, 20: 10, 25: 15 };

on('billGenerationDay', 'GET', ({ person }) => {
  const { hasChanged, isLocked } = billDays(person);
  const { bill, billDay } = person;
  const others = Object.keys(dueDays).map(Number);
  return {
    options: [billDay, ...others.filter((day) => day !== billDay)].map((bill_day) => ({
      bill_day,
      due_day: dueDays[bill_day] ?? Number(bill.dueDate.slice(-2)),
      current: bill_day === billDay,
    })),
    editBillDay: !isLocked,
    billDayChanged: hasChanged,
    billDay: hasChanged ? billDay : undefined,
    nxtBillDate: bill.nextBillDate,
    nxtDueDate: daysAfter(bill.nextBillDate, DUE_DAYS),
    noChangeMsg: isLocked ? 'Please pay your bill first.' : '',
  };
});

on<{ billDay: number }>('setBillGenerationDay', 'PUT', ({ person, body: { billDay } }) => {
  const own = billDays(person);
  if (own.hasChanged || own.isLocked) return reply(409);
  own.hasChanged = true;
  person.billDay = billDay;
  const thisMonth = `${daysFromNow(0).slice(0, 8)}${twoDigits(billDay)}`;
  person.bill.nextBillDate = thisMonth > daysFromNow(0) ? thisMonth : monthsAfter(thisMonth, 1);
  return {};
});

on('customerDeleteAccount', 'GET', () => ({
  points: [
    'Pay your total amount due. Your card works until it is closed.',
    'You’ll lose any points and vouchers you haven’t used.',
    'What we keep of you, and for how long: <privacy policy deeplink>',
    'The terms of your card: <MITC link>',
  ],
}));

on('customerDeleteAccount', 'POST', ({ person }) => {
  if (person.outstanding > 0) return reply(412, {});
  const tickets = ticketsOf(person);
  const request = closureTicket();
  if (!tickets.some(({ id }) => id === request.id)) tickets.unshift(request);
  return { id: request.id };
});

onOpen('secureAppUsageTips', 'GET', () =>
  helpPage(
    ['Your PIN', 'Never share your PIN or an OTP with anyone.'],
    ['Lost card', 'Lock your card as soon as you notice that it is missing.'],
  ),
);
