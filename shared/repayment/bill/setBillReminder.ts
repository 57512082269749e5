import { dateOf } from '../../../core/helpers/dayRecords';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { analytics } from '../../../platform/analytics';
import { type CalendarEvent, calendar } from '../../../platform/calendar';
import { outsideServices } from '../../../platform/outsideServices';
import { toast } from '../../../platform/toast';
import { getMoney } from '../../../ui/money/getMoney';
import { type BilledSummary, dueOf } from '../lastBill';

/** There is something to pay, and the calendar would still ring. */
export function canBeReminded(bill: BilledSummary = {}): boolean {
  const day = dateOf(bill.dueDate);
  return (dueOf(bill) ?? 0) > 0 && day !== undefined && day.setHours(9) > Date.now();
}

/** What the calendar is asked to keep; nothing for a bill without a due date. */
export function reminderOf({ tad, dueDate }: BilledSummary): CalendarEvent | undefined {
  if (!dueDate) return;
  const day = `${dueDate.year}-${dueDate.monthValue}-${dueDate.dayOfMonth}`;
  const host = outsideServices.dynamicLinkHost;
  const page = (path: string) => (host ? `https://${host}${path}` : '');
  return {
    title: 'Quorvel Bill',
    description:
      tad && tad > 0
        ? `Total Due: ${getMoney(tad)} . Click here to pay now ${page('/repay')}`
        : `Click here to view Quorvel Statement ${page('/bill')}`,
    start: `${day} 09:00`,
    end: `${day} 21:00`,
  };
}

export async function setBillReminder(bill: BilledSummary): Promise<void> {
  analytics.event('Action_SetBillReminder', { pageName: 'QuorvelStatement' });
  const event = reminderOf(bill);
  if (!event) {
    toast.show('Please try after sometime', 'long');
    return;
  }
  try {
    await calendar.addEvent(event);
  } catch (error) {
    sendErrorToFirebase(`Error in setBillReminder ${error}`, 'Your calendar did not open');
  }
}
