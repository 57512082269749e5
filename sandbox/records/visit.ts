import { dayRecord, daysFromNow } from './dates';

export type VisitAddress = Readonly<Record<string, string | number | null>>;

/** Visit of an agent who checks an applicant's documents at home. */
export interface Visit {
  document: string;
  /** Rental document that a tenant shows in addition to `document`. */
  rentalPaper: string | null;
  place: VisitAddress | null;
  /** Date of the visit: "2026-03-06". */
  date: string | null;
  /** 1: morning, 2: afternoon, 3: evening. */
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

/** Returns the step that the app opens: 2 for the address, 3 for the time, 4 if both are known. */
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
  // The tracking history ends on the day of the visit, because only the bank's decision follows.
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
