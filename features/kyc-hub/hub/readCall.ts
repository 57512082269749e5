/*
 * Finds out how the KYC page continues with the video call. `readCall` gets the status from the
 * backend and returns either a page to open or the new state of the cards, and leaves the
 * navigation to its caller. Final statuses return early. For the others it loads the holiday, the
 * next free day and the appointment, stores them, and then decides whether the call can start now.
 */
import { catchAndThrowKyc } from '../../../core/errors/catchAndThrow';
import { createKycError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { daysLeftFromCurrentDate, getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { os } from '../../../platform/os';
import { bookedCallOf } from '../../../shared/kyc-hub/bookedCall';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import type { Appointment, VkycRecord } from '../../../shared/kyc-hub/KycApiServices';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { isIn, kycConfig, type VkycStatus } from '../../../shared/kyc-hub/kycConfig';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import type { Cards } from './cards';

const { ALTERNATIVE_KYC_STATE_NAME, KYC_CONSTANTS, MODE_LIST, SHOULD_RESCHEDULE_APPOINTMENT } = kycConfig;

export const landingEvent = (currentKycMode: string, vkycStatus?: string, fields: object = {}) =>
  EventLogger.pageEvent({ pageName: 'KycLandingPage', flow: 'Kyc', currentKycMode, vkycStatus, ...fields });

interface CallDay {
  data: VkycRecord;
  holiday: boolean;
  nextAvailableDate: string;
}

/**
 * Stores the status of the video call in `useKycData`. An alternative KYC method stays available, even if a later
 * response doesn't contain it.
 */
function setCardDataForVkyc({ data, holiday, nextAvailableDate }: CallDay): void {
  const { startTime, endTime, alternativeKyc, scheduleOptionEnabled, rejectHeader, rejectReason } = data;
  const ways = Object.keys(ALTERNATIVE_KYC_STATE_NAME) as (keyof typeof ALTERNATIVE_KYC_STATE_NAME)[];
  // Searches the known names in the response and not the other way round, so an unknown name from
  // the backend, such as "constructor", has no effect.
  const offered = ways.filter((way) => alternativeKyc.includes(way));
  // A method that isn't offered is left out instead of being set to false. That is how an earlier
  // offer survives.
  kyc.setData({
    workingHours: { startTime, endTime, holiday, nextAvailableDate },
    ...Object.fromEntries(offered.map((way) => [ALTERNATIVE_KYC_STATE_NAME[way], true])),
    scheduleOptionEnabled,
    rejectHeader,
    rejectReason,
  });
}

function handleVkycStatusForAppointment(appointment: Appointment): VkycStatus {
  try {
    const call = bookedCallOf(appointment);
    useKycData.setState({ appointment: call });
    // `readCall` only logs this status. The card keeps APPOINTMENT_BOOKED, and its text depends on
    // the appointment stored above.
    return call.status === 'after' ? 'APPOINTMENT_EXPIRED' : 'APPOINTMENT_BOOKED';
  } catch (error) {
    throw catchAndThrowKyc(error, 'handleVkycStatusForAppointment');
  }
}

/** Returns the status of the video call for the KYC page. Calls `navigateOnInitate` if the call can start now. */
function handleVkycStatusForDispatch(
  vkycStatus: VkycStatus,
  askEmail: boolean,
  { navigateOnInitate }: { navigateOnInitate: () => void },
): VkycStatus {
  const isOutside = kyc.checkForOutsideWorkingHours();
  // The question about the second email ID comes first. While it is open, the call doesn't start
  // automatically.
  if (vkycStatus === 'INITIATE_VKYC' && !askEmail) {
    if (isOutside) {
      landingEvent(MODE_LIST.VIDEO_KYC, 'OUTSIDE_WORKING_HOURS');
      return 'OUTSIDE_WORKING_HOURS';
    }
    navigateOnInitate();
  }
  landingEvent(MODE_LIST.VIDEO_KYC, vkycStatus, { askEmail });
  return vkycStatus;
}

/** Returns the day of the next free appointment: "today", "tomorrow" or "on 05 Mar". Empty if the day is unknown. */
async function readNextDay(): Promise<string> {
  // A failed request counts as no free day, because the day is only an extra sentence on the card
  // and must not block the call.
  const [next] = await KycAPI.availableDates().catch(() => []);
  if (!next) return '';
  // 0 days gives "today" and 1 day gives "tomorrow". Other numbers have no entry, so on 5 March a
  // free day on 9 March becomes "on 09 Mar".
  const near = ['today', 'tomorrow'][daysLeftFromCurrentDate(next)];
  return near ?? `on ${getFormattedDate({ date: next, format: 'DD MMM' })}`;
}

/** Result of `readCall`: the data for the video call's box on the KYC page, or another page to open. */
type CallState =
  | { leadsTo: 'CifFailedScreen' | 'KycFailed' | 'CkycStatus' | 'StatusScreen'; delay?: number }
  | { cards: Partial<Cards> };

export async function readCall(): Promise<CallState> {
  const data = await KycAPI.getVkycStatus();
  if (data.navToScreen) {
    landingEvent(MODE_LIST.VIDEO_KYC, data.navToScreen);
    return { leadsTo: data.navToScreen };
  }
  const { status } = data;
  if (status === 'DEFAULT')
    throw createKycError('The status of the video call is unknown', errorNames.ValidatorFailed);
  if (isIn(SHOULD_RESCHEDULE_APPOINTMENT, status)) VKYC_CONFIG.data.isReschedule = true;
  // These statuses don't depend on the working hours, so the requests below are skipped.
  // AADHAAR_REQUIRED returns no changes, and the cards keep the state they have.
  if (isIn(['AADHAAR_REQUIRED', 'APPROVED', 'REJECTED'], status)) {
    landingEvent(MODE_LIST.VIDEO_KYC, status);
    if (status === 'REJECTED') return { leadsTo: 'KycFailed' };
    if (status === 'APPROVED') return { leadsTo: 'StatusScreen', delay: KYC_CONSTANTS.REDIRECT_DELAY };
    return { cards: {} };
  }

  // None of these requests needs the result of another, so they run at the same time. The
  // appointment is requested only if one is booked.
  const [{ holiday }, nextAvailableDate, appointment] = await Promise.all([
    KycAPI.checkIfHoliday(),
    readNextDay(),
    status === 'APPOINTMENT_BOOKED' ? KycAPI.getAppointmentBooked() : null,
  ]);
  // Must run before `handleVkycStatusForDispatch`, whose check of the working hours takes no
  // arguments and relies on the stored data.
  setCardDataForVkyc({ data, holiday, nextAvailableDate });
  if (appointment) landingEvent(MODE_LIST.VIDEO_KYC, handleVkycStatusForAppointment(appointment));
  const askAlternateEmail = os.name === 'ios' && data.askAlternateEmail;
  let isAboutToStart = false;
  const VIDEO_KYC = handleVkycStatusForDispatch(status, askAlternateEmail, {
    // Runs during the call of `handleVkycStatusForDispatch`, so `isAboutToStart` is final when the
    // result is built.
    navigateOnInitate() {
      isAboutToStart = true;
    },
  });
  // Applicants whom the bank finds in the central KYC records don't need a video call.
  if (useKycData.getState().isCkycEnabledFromBff && (await optsForCkyc())) return { leadsTo: 'CkycStatus' };
  // The backend no longer asks for Aadhaar at this point, so both Aadhaar cards are shown as
  // completed.
  const done = 'ALREADY_COMPLETED';
  return {
    cards: { AADHAAR_EKYC_WEB: done, DIGILOCKER: done, VIDEO_KYC, askAlternateEmail, isAboutToStart },
  };
}

async function optsForCkyc(): Promise<boolean> {
  try {
    await KycAPI.optForCkyc();
    return true;
  } catch (error) {
    // The failure is logged without a message, and the applicant continues with the video call.
    EventLogger.errorLog({ error, errMsg: 'optForCkyc', funcName: 'optForCkyc', showMessage: false });
    return false;
  }
}
