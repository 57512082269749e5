import type { TimeStatus } from '../../core/helpers/dates';
import { createSessionStore } from '../../core/stores/createSessionStore';
import type { ClosingUrls } from '../video-kyc/endOfCall';
import type { KycMode } from './kycConfig';

/**
 * Booked video call. Its time is available as text, as dates for the phone's calendar, and in milliseconds for the
 * reminder.
 */
export interface BookedCall {
  status: TimeStatus | null;
  /** Time and day of the video call: "10:00 - 10:30 AM on 05 Mar 2026". */
  text: string | null;
  calendar: { startDate: string | null; endDate: string | null };
  /** Start of the video call in milliseconds. */
  timeStamp: number | null;
  /**
   * `diff` is the number of seconds until the countdown ends, which is ten seconds after the booked start of the video
   * call.
   */
  timerObj: { diff: number; showTimer: boolean };
}

export interface KycRecord {
  currentKycMode: KycMode | null;
  /** Increases each time the KYC page is opened, so that the page refetches its data. */
  visits: number;
  /** KYC methods that the bank requires, in this order. The KYC page doesn't show all of them. */
  kycCardList: readonly string[];
  workingHours: {
    startTime?: unknown;
    endTime?: unknown;
    holiday: boolean;
    /** Day of the next free appointment, for example "tomorrow" or "on 05 Mar". Empty if the day is unknown. */
    nextAvailableDate: string;
  };
  /** URL of the web page for the current KYC method. */
  Link: string | null;
  isPkycEnabledFromBff: boolean;
  isCkycEnabledFromBff: boolean;
  scheduleOptionEnabled: boolean;
  rejectHeader: string | null;
  rejectReason: string | null;
  appointment: BookedCall;
  VkycClosingUrl: ClosingUrls;
}

export const useKycData = createSessionStore<KycRecord>(() => ({
  currentKycMode: null,
  visits: 0,
  kycCardList: [],
  workingHours: { holiday: false, nextAvailableDate: '' },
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
