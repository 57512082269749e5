/*
 * Selects the texts and the button on a KYC card from the status of its method. `contentOf` looks
 * up Aadhaar and DigiLocker directly in their tables. A video call goes through `callContent`,
 * which first handles the statuses whose texts depend on the stored `KycRecord`, such as the
 * working hours or the appointment, and then uses the table `call`.
 */
import { checkTheTime } from '../../../core/helpers/dates';
import type { KycRecord } from '../../../shared/kyc-hub/KycData';
import type { AadharStatus, DigilockerStatus, VkycStatus } from '../../../shared/kyc-hub/kycConfig';
import type { CardMode } from './cards';

/** Texts on the card of a KYC method. `button` is undefined if the applicant has nothing to do. */
interface Content {
  /**
   * Comes from the bank's `rejectHeader` and is set only for SOFT_REJECTED.
   */
  heading?: string | null;
  text: string;
  button?: string;
}

const again = 'Try again';

const aadhaar: Record<AadharStatus, Content> = {
  INITIATE: {
    text: 'You’ll get an OTP on the mobile number linked to your Aadhaar. The Aadhaar check takes about two minutes.',
    button: 'Start',
  },
  PENDING: {
    text: 'We’re checking your Aadhaar. This can take a few minutes.',
    button: 'Check status',
  },
  SUCCESS: { text: 'The bank has received your Aadhaar details.' },
  ALREADY_COMPLETED: { text: 'The bank has received your Aadhaar details.' },
  SUSPENDED: { text: 'The Aadhaar service could not verify your details.', button: again },
  INVALID_NUMBER: { text: 'This Aadhaar number isn’t valid. Please check your Aadhaar card.', button: again },
  AADHAR_NOT_LINKED: { text: 'No mobile number is linked to your Aadhaar.', button: again },
  OTP_LIMIT: { text: 'You have asked for too many OTPs. Please try again after a few hours.', button: again },
  BLOCKED: {
    text: 'The Aadhaar service has blocked your Aadhaar number for now. Please try again later.',
    button: again,
  },
  ERROR: { text: 'Your Aadhaar could not be verified.', button: again },
};

/**
 * The Aadhaar texts are spread first, so that the INITIATE entry below replaces theirs. A change
 * to another Aadhaar text also changes the DigiLocker card.
 */
const digilocker: Record<DigilockerStatus, Content> = {
  ...aadhaar,
  INITIATE: { text: 'Log in to DigiLocker and share your Aadhaar with the bank.', button: 'Start' },
  MISSING_DOCUMENT: { text: 'We didn’t find your Aadhaar in the documents you shared.', button: again },
};

const aadhaarFirst = 'Please verify your Aadhaar first. Then you can do the video call.';
/**
 * Used for APPOINTMENT_EXPIRED and for a booked appointment whose time has passed, so that both
 * cases read the same.
 */
const missedCall: Content = {
  text: 'You missed your video call. You can still do it.',
  button: 'Start video call',
};

/**
 * Has no entry for OUTSIDE_WORKING_HOURS and APPOINTMENT_BOOKED, because `callContent` builds
 * their texts from the record before it looks here.
 */
const call: Partial<Record<VkycStatus, Content>> = {
  INITIATE_VKYC: {
    text: 'A bank agent will check your PAN card and ask a few questions. The call takes about five minutes.',
    button: 'Start video call',
  },
  INACTIVE_MODE: { text: aadhaarFirst },
  VKYC_DONE_APPROVAL_PENDING: {
    text: 'Your video call is done. The bank needs about 15 minutes to check your details.',
    button: 'Check status',
  },
  VKYC_INCOMPLETE: { text: 'Your video call ended before the bank could check everything.', button: again },
  VKYC_INCOMPLETE_IN_REAL_TIME: {
    text: 'Your video call ended before the bank could check everything.',
    button: again,
  },
  NETWORK_DEVICE_ERROR: {
    text: 'Your video call was disconnected. Please try again where your network is good.',
    button: again,
  },
  APPOINTMENT_EXPIRED: missedCall,
  AGENTS_TIMEOUT: { text: 'No agent was free to take your video call.', button: again },
  IN_CALL: {
    text: 'Your video call has already started. It may be open on another phone.',
    button: 'Go to the call',
  },
  DROPPED_AT_PREREQUISITES_PAGE: { text: 'You left before your video call started.', button: 'Continue' },
  SOFT_REJECTED: {
    text: 'The bank did not approve your last video call. Please make the video call again.',
    button: 'Continue',
  },
};

/**
 * Returns the working hours and, if known, the next free day: "Our agents take video calls from 09:00 AM to 06:00 PM.
 * The next free appointment is tomorrow."
 */
function hoursText({ holiday, nextAvailableDate, ...hours }: KycRecord['workingHours']): string {
  const { startTime, endTime } = checkTheTime(hours);
  // The sentence needs both times. If one is missing, `when` is empty and the next line uses the
  // general sentence. A holiday takes priority over the hours, which don't apply on that day.
  const when = startTime && endTime ? `Our agents take video calls from ${startTime} to ${endTime}.` : '';
  const why = holiday ? 'Our agents are on holiday today.' : when || 'Our agents are not available now.';
  return nextAvailableDate ? `${why} The next free appointment is ${nextAvailableDate}.` : why;
}

function callContent(status: string, known: KycRecord): Content {
  const { workingHours, appointment, rejectHeader, rejectReason, kycCardList } = known;
  // `indexOf` returns 0 if the video call is the first card and -1 if it isn't in the list. No
  // Aadhaar card comes before it then, so this card itself offers the Aadhaar step. With an
  // Aadhaar card first, the index is 1 and the card from the table has no button.
  if (status === 'INACTIVE_MODE' && kycCardList.indexOf('VIDEO_KYC') < 1)
    return { text: aadhaarFirst, button: 'Verify with Aadhaar' };
  if (status === 'OUTSIDE_WORKING_HOURS') return { text: hoursText(workingHours), button: again };
  // After the appointment the call counts as missed, and during it the call can start. Before it
  // the card has no button, so the call can't be started early from here.
  if (status === 'APPOINTMENT_BOOKED') {
    if (appointment.status === 'after') return missedCall;
    return appointment.status === 'between'
      ? { text: 'It’s time for your video call.', button: 'Start video call' }
      : { text: 'Please open this app at the time of your video call.' };
  }
  const content = call[status as VkycStatus];
  // Only null or undefined selects the standard text, so an empty `rejectReason` would be shown as
  // it is.
  if (status === 'SOFT_REJECTED' && content)
    return { ...content, heading: rejectHeader, text: rejectReason ?? content.text };
  return content ?? { text: 'The bank is checking your video call.', button: 'Check status' };
}

export function contentOf(mode: CardMode, status: string, known: KycRecord): Content {
  if (mode === 'VIDEO_KYC') return callContent(status, known);
  // These two methods have no fallback text like that of the video call, so `status` must be a key
  // of the selected table.
  return (mode === 'DIGILOCKER' ? digilocker : aadhaar)[status as DigilockerStatus & AadharStatus];
}
