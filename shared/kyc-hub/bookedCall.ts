/*
 * Converts an appointment into one record of texts and times, and hands the times of such a record
 * to the phone's calendar or to a local notification. The two actions calculate no times from the
 * appointment themselves, so the conversion has to come first. Both log the press before they
 * check the time, and leave it to the caller to handle a rejection.
 */
import { createLocalNotification } from '../../core/device/createLocalNotification';
import { formatDate, formatInIndia, getFormattedMoment, getTimeStatus } from '../../core/helpers/dates';
import { serverTime, toDeviceTime } from '../../core/helpers/serverTime';
import { EventLogger } from '../../core/logging/EventLogger';
import { calendar } from '../../platform/calendar';
import type { Appointment } from './KycApiServices';
import type { BookedCall } from './KycData';

/** Converts an appointment to the texts and times that the pages need. Throws if the date or time is invalid. */
export function bookedCallOf({ slotTime, ...moment }: Appointment): BookedCall {
  const start = getFormattedMoment(moment);
  // `slotTime` is in minutes, because `slotTime * 60` is compared with seconds below.
  const end = getFormattedMoment({ ...moment, duration: slotTime });
  // Measured against the server's time and rounded down; negative once the call has started. With
  // a slot of 15 minutes and 600 seconds left, `diff` is 610 and `showTimer` is true, because 600
  // <= 900. With 901 seconds left, `showTimer` is still false.
  const secondsLeft = Math.floor((start.getTime() - serverTime()) / 1000);
  const [startDate, endDate] = [start, end].map((date) => formatDate(date, 'YYYY-MM-DD HH:mm'));
  return {
    status: getTimeStatus(start, end),
    text: `${formatInIndia(start, 'hh:mm')} - ${formatInIndia(end, 'hh:mm A')} on ${formatInIndia(start, 'DD MMM YYYY')}`,
    calendar: { startDate, endDate },
    timeStamp: start.getTime(),
    timerObj: { diff: secondsLeft + 10, showTimer: secondsLeft <= slotTime * 60 },
  };
}

/** Adds the video call to the phone's calendar. Rejects if the calendar doesn't open. */
export async function addCallToCalendar({ calendar: times }: BookedCall, pageName: string): Promise<void> {
  EventLogger.actionEvent({ action: 'AddToCalendar', pageName });
  // An empty string counts as missing too. The press is already logged at this point.
  if (!times.startDate || !times.endDate) throw new Error('The time of the video call is missing');
  await calendar.addEvent({
    title: 'Video KYC Appointment',
    description:
      'Get back into the Quorvel App on your scheduled Date & Time to complete the Video KYC process.',
    start: times.startDate,
    end: times.endDate,
  });
}

/**
 * Schedules a notification for the start of the call. Rejects if the record has no time or if
 * `createLocalNotification` rejects.
 */
export async function remindOfCall({ timeStamp }: BookedCall, pageName: string): Promise<void> {
  EventLogger.actionEvent({ action: 'NotifyMe', pageName });
  if (timeStamp === null) throw new Error('The time of the video call is missing');
  // The phone goes by its own clock, so the server-based time is converted first. Otherwise, a
  // clock that is five minutes fast would show the reminder five minutes early.
  await createLocalNotification({
    timeStamp: toDeviceTime(timeStamp),
    title: 'Video KYC Appointment',
    body: 'Get back into the Quorvel App to complete the Video KYC process.',
    channelId: 'default',
    successMsg: 'You will receive notification\non your scheduled date and time',
    crashLog: `Error in triggerLocalNotification in ${pageName}`,
  });
}
