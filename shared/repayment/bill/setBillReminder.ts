import { formatDate, momentInIndia } from '../../../core/helpers/dates';
import { dateOf } from '../../../core/helpers/dayRecords';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { analytics } from '../../../platform/analytics';
import { type CalendarEvent, calendar } from '../../../platform/calendar';
import { thirdPartyConfig } from '../../../platform/thirdPartyConfig';
import { toast } from '../../../platform/toast';
import { getMoney } from '../../../ui/money/getMoney';
import { type BilledSummary, dueOf } from '../../cardBill/lastBill';

/** Start and end of the reminder on the due date, as hours in Indian time. */
const [START_HOUR, END_HOUR] = [9, 21];

/** Returns true if the bill has an amount to pay and the time of its reminder is in the future. */
export function canBeReminded(bill: BilledSummary = {}): boolean {
  const day = dateOf(bill.dueDate);
  return (
    (dueOf(bill) ?? 0) > 0 && day !== undefined && momentInIndia(day, START_HOUR).getTime() > serverTime()
  );
}

/** Returns the reminder as a calendar event, or undefined if the bill has no due date. */
export function reminderOf(bill: BilledSummary): CalendarEvent | undefined {
  const day = dateOf(bill.dueDate);
  if (!day) return;
  const due = dueOf(bill) ?? 0;
  const at = (hours: number) => formatDate(momentInIndia(day, hours), 'YYYY-MM-DD HH:mm');
  const host = thirdPartyConfig.dynamicLinkHost;
  const page = (path: string) => (host ? `https://${host}${path}` : '');
  return {
    title: 'Quorvel Bill',
    description:
      due > 0
        ? `Total Due: ${getMoney(due)} . Click here to pay now ${page('/repay')}`
        : `Click here to view Quorvel Statement ${page('/bill')}`,
    start: at(START_HOUR),
    end: at(END_HOUR),
  };
}

/** Adds a reminder to the phone's calendar. `fields` are sent with the analytics event. */
export async function setBillReminder(bill: BilledSummary, fields?: { pageName: string }): Promise<void> {
  analytics.event('Action_SetBillReminder', fields);
  const event = reminderOf(bill);
  if (!event) {
    toast.show('Please try after some time', 'long');
    return;
  }
  try {
    await calendar.addEvent(event);
  } catch (error) {
    sendErrorToFirebase(`Error in setBillReminder ${error}`, 'Your calendar did not open');
  }
}
