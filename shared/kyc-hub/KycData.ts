import type { TimeStatus } from '../../core/helpers/dates';
import { createSessionStore } from '../../core/stores/createSessionStore';
import type { ClosingUrls } from '../video-kyc/endOfCall';
import type { KycMode } from './kycConfig';

/** A booked call: who asks when gets texts, the calendar and the reminder get times. */
export interface BookedCall {
  status: TimeStatus | null;
  /** "10:00 - 10:30 AM on 05 Mar 2026" */
  text: string | null;
  calendar: { startDate: string | null; endDate: string | null };
  /** Its start, in milliseconds. */
  timeStamp: number | null;
  /** `diff`: seconds to the start, and ten more. */
  timerObj: { diff: number; showTimer: boolean };
}

export interface KycRecord {
  currentKycMode: KycMode | null;
  /** Grows each time somebody is sent to the hub, which then asks anew. */
  visits: number;
  /** The ways in their order, those without a card of their own among them. */
  kycCardList: readonly string[];
  workingHours: {
    startTime?: unknown;
    endTime?: unknown;
    holiday: boolean;
    /** "tomorrow", "on 05-03-2026" */
    nextAvailableDate: string;
  };
  /** The page that the hub opens. */
  Link: string | null;
  isPkycEnabledFromBff: boolean;
  isCkycEnabledFromBff: boolean;
  scheduleOptionEnabled: boolean;
  rejectHeader: string | null;
  rejectReason: string | null;
  appointment: BookedCall;
  VkycClosingUrl: ClosingUrls;
}

/** What the app knows of an applicant's KYC while the hub runs. */
export const useKycData = createSessionStore<KycRecord>(() => ({
  currentKycMode: null,
  visits: 0,
  kycCardList: [],
  workingHours: { holiday: false, nextAvailableDate: 'tomorrow' },
  Link: null,
  isPkycEnabledFromBff: false,
  isCkycEnabledFromBff: false,
  scheduleOptionEnabled: false,
  rejectHeader: null,
  rejectReason: null,
  appointment: {
    status: null,
    text: null,
    calendar: { startDate: null, endDate: null },
    timeStamp: null,
    timerObj: { diff: 0, showTimer: false },
  },
  VkycClosingUrl: { CLOSE: null, TIMEOUT: null },
}));
