import { dayRecord, daysFromNow } from './dates';

export type VisitAddress = Readonly<Record<string, string | number | null>>;

/** Home visit of the bank's agent, who checks an applicant's documents. */
export interface Visit {
  document: string;
  /** Rental document that tenants show in addition to `document`. Null if no rental document is needed. */
  rentalPaper: string | null;
  place: VisitAddress | null;
  /** Date of the visit, such as "2026-03-06". Null until the applicant has chosen a date. */
  date: string | null;
  /** Time of day: 1 is the morning, 2 the afternoon, 3 the evening. Null until the applicant has chosen a time. */
  slot: number | null;
  progress: 'BOOKED' | 'AGENT_ASSIGNED' | 'PAPERS_TAKEN' | 'REJECTED' | 'APPROVED';
  rescheduleCount: number;
}

export const visit = (details: Partial<Visit> = {}): Visit => ({
  document: 'PASSPORT',
  rentalPaper: null,
  place: null,
  date: null,
  slot: null,
  progress: 'BOOKED',
  rescheduleCount: 0,
  ...details,
});

/**
 * Returns the status that tells the app which page of the booking to open: 2 to choose the address, 3 to choose the
 * time, 4 if both are chosen.
 */
export function openStepOf(known: Visit | null): 2 | 3 | 4 {
  if (!known?.place) return 2;
  return known.date ? 4 : 3;
}

const done = { status: 'don' };
const pending = { status: 'pen' };
const states: Record<Visit['progress'], object[]> = {
  BOOKED: [done, pending, {}, {}],
  AGENT_ASSIGNED: [done, done, pending, {}],
  PAPERS_TAKEN: [done, done, done, pending],
  REJECTED: [done, done, done, { status: 'rej' }],
  APPROVED: [done, done, done, done],
};

export function trackingOf({ date, slot, progress, rescheduleCount }: Visit) {
  const today = daysFromNow(0);
  // Day of the latest events: today, or the day of the visit if the visit is over. The bank's later decision isn't
  // listed as an event.
  const lastDay = date && date < today ? date : today;
  const moment = (hour: number) => ({ ...dayRecord(lastDay), hour, minute: 5 });
  const when = date && { dateSelected: { ...dayRecord(date), hour: 12, minute: 0 }, scheduledTimeSlot: slot };
  const booked = { titleCode: 'PICK_SCH', title: 'Pickup scheduled', ...done, ...when };
  const moved = { ...booked, titleCode: 'PICK_RESCH', title: 'Pickup rescheduled', eventTime: moment(9) };
  const happened = [
    [
      { ...booked, message: 'Keep your documents ready', eventTime: moment(8) },
      ...(rescheduleCount > 0 ? [moved] : []),
    ],
    [{ titleCode: 'AGN_ASSI', title: 'Your agent is Ravi Menon', ...done, eventTime: moment(10) }],
    [{ titleCode: 'KYC_PICK', title: 'Documents collected', ...done, eventTime: moment(13) }],
    [],
  ];
  const titles = ['Pickup Scheduled', 'Agent Assigned', 'KYC Pickup', 'KYC Processing'];
  return states[progress].map((state, index) => ({
    titleCode: ['PICK_SCH', 'AGN_ASSI', 'KYC_PICK', 'KYC_PROC'][index],
    title: titles[index],
    ...state,
    ...(index === 0 && when),
    subCategories: 'status' in state && state.status === 'don' ? happened[index] : [],
  }));
}
