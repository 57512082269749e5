import { formatDate, twoDigits } from '../../core/helpers/dates';
import { daysFromNow } from './dates';
import type { Visit } from './visit';

export type KycWay =
  'AADHAAR_EKYC_WEB' | 'DIGILOCKER' | 'VIDEO_KYC' | 'PHYSICAL_KYC' | 'AADHAAR_EKYC' | 'ADHAAR_XML';

/** Identity verification (KYC) of an applicant. */
export interface Kyc {
  /** KYC steps that the bank requires, in order. `done` contains the completed ones. */
  ways: KycWay[];
  done: KycWay[];
  /** Alternatives to the video call. CKYC is complete as soon as the applicant gives consent. */
  alternatives: ('PHYSICAL_KYC' | 'CKYC')[];
  /**
   * True if the bank requires KYC only before it creates the card. Most banks require KYC earlier, before they register
   * the applicant as a card holder.
   */
  isAskedLate: boolean;
  /** Status of the video call with the bank's agent, such as "APPOINTMENT_BOOKED". */
  call: string;
  /**
   * Number of minutes until the video call in the sample data starts. Null if the sample data contains no booked call.
   * Ignored if `booking` is set.
   */
  startsIn: number | null;
  /** Appointment for a video call that the applicant has booked in the app, such as "2026-03-06" at "11:00". */
  booking: { appointmentDate: string; appointmentTime: string } | null;
  agents: 'FREE' | 'BUSY' | 'UNREACHABLE' | 'AWAY' | 'ON_HOLIDAY';
  canSchedule: boolean;
  asksForEmail: boolean;
  /**
   * Visit of the bank's agent at the applicant's home. Null until the applicant has chosen the documents for the visit.
   */
  visit: Visit | null;
  rejection?: { rejectHeader: string; rejectReason: string };
}

export const kyc = (details: Partial<Kyc> = {}): Kyc => ({
  ways: ['AADHAAR_EKYC_WEB', 'VIDEO_KYC'],
  done: [],
  alternatives: [],
  isAskedLate: false,
  call: 'INITIATE_VKYC',
  startsIn: null,
  booking: null,
  agents: 'FREE',
  canSchedule: false,
  asksForEmail: false,
  visit: null,
  ...details,
});

/** Returns the next KYC step. Undefined if KYC is complete. */
export const nextWay = ({ ways, done }: Kyc): KycWay | undefined => ways.find((way) => !done.includes(way));

/**
 * Returns the working hours of the bank's agents. They include the current time, so that developers can also test the
 * video call at night, unless `agents` is "AWAY".
 *
 * The hours from 08:00 to 20:00 are only returned from 9:00 on, because applicants can't start a call in the first
 * minute of the working hours.
 */
export function hoursOf({ agents }: Kyc): { startTime: string; endTime: string } {
  const hour = new Date().getHours();
  const isDay = hour >= 9 && hour < 20;
  if (agents === 'AWAY') return isDay ? hours('05:00', '08:00') : hours('10:00', '18:00');
  return isDay ? hours('08:00', '20:00') : hours('00:00', '23:59');
}
const hours = (startTime: string, endTime: string) => ({ startTime, endTime });

const SLOT_MINUTES = 15;

export function appointmentOf({ startsIn, booking }: Kyc) {
  if (booking) return { ...booking, slotTime: SLOT_MINUTES };
  if (startsIn === null) return null;
  const start = new Date(Date.now() + startsIn * 60_000);
  return {
    appointmentDate: formatDate(start, 'YYYY-MM-DD'),
    appointmentTime: formatDate(start, 'HH:mm'),
    slotTime: 30,
  };
}

/**
 * Returns the status of the video call. An applicant can start a booked call at the time of the appointment. The
 * appointment expires when its time slot is over.
 */
export function callStateOf({ call, booking }: Kyc): string {
  if (call !== 'APPOINTMENT_BOOKED' || !booking) return call;
  const start = new Date(`${booking.appointmentDate}T${booking.appointmentTime}`).getTime();
  if (Date.now() < start) return call;
  return Date.now() < start + SLOT_MINUTES * 60_000 ? 'INITIATE_VKYC' : 'APPOINTMENT_EXPIRED';
}

/** Returns the dates that the app offers for a video call. The last date has no free time slots, to test this case. */
export const freeDates = () => [2, 3, 4].map(daysFromNow);

const hoursWithAgents = [9, 11, 15];
export function freeSlots(date: string): Record<string, { numberOfSlots: number; slotId: string }> {
  const isFull = date === freeDates().at(-1);
  const slots = hoursWithAgents.flatMap((hour) =>
    [0, 15, 30, 45].map((minute) => {
      const end = minute === 45 ? `${twoDigits(hour + 1)}:00` : `${twoDigits(hour)}:${minute + 15}`;
      const isTaken = isFull || minute === 15;
      const slot = { numberOfSlots: isTaken ? 0 : 3, slotId: `s-${hour}-${minute}` };
      return [`${twoDigits(hour)}:${twoDigits(minute)}-${end}`, slot] as const;
    }),
  );
  return Object.fromEntries(slots);
}
