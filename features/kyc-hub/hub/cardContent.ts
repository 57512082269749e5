import { checkTheTime, getFormattedDate } from '../../../core/helpers/dates';
import type { KycRecord } from '../../../shared/kyc-hub/KycData';
import type { AadharStatus, DigilockerStatus, VkycStatus } from '../../../shared/kyc-hub/kycConfig';
import type { CardMode } from './cards';

/** What a card says, and what its button reads; none where there is nothing to do. */
interface Content {
  heading?: string | null;
  text: string;
  button?: string;
}

const again = 'Try again';

const aadhaar: Record<AadharStatus, Content> = {
  INITIATE: {
    text: 'A code comes to the mobile number that is linked to your Aadhaar. It takes about two minutes.',
    button: 'Start',
  },
  PENDING: {
    text: 'The result isn’t known yet. It can take a few minutes.',
    button: 'Check status',
  },
  SUCCESS: { text: 'The bank has your Aadhaar details.' },
  ALREADY_COMPLETED: { text: 'The bank has your Aadhaar details.' },
  SUSPENDED: { text: 'The Aadhaar service has not confirmed your details.', button: again },
  INVALID_NUMBER: { text: 'That Aadhaar number isn’t valid. Please look at your card.', button: again },
  AADHAR_NOT_LINKED: { text: 'No mobile number is linked to your Aadhaar.', button: again },
  OTP_LIMIT: { text: 'Too many codes for now. Please wait some hours before you try again.', button: again },
  BLOCKED: { text: 'The Aadhaar service has blocked this number for now.', button: again },
  ERROR: { text: 'The Aadhaar service has not verified you.', button: again },
};

const digilocker: Record<DigilockerStatus, Content> = {
  ...aadhaar,
  INITIATE: { text: 'Sign in to DigiLocker and share your Aadhaar with the bank.', button: 'Start' },
  MISSING_DOCUMENT: { text: 'Your Aadhaar was not among the documents that you shared.', button: again },
};

const call: Partial<Record<VkycStatus, Content>> = {
  INITIATE_VKYC: {
    text: 'A specialist of the bank looks at your PAN card and asks a few questions. It takes about five minutes.',
    button: 'Start video call',
  },
  INACTIVE_MODE: { text: 'This comes after your Aadhaar.' },
  VKYC_DONE_APPROVAL_PENDING: {
    text: 'Your call is done. The bank needs about 15 minutes to approve it.',
    button: 'Check status',
  },
  VKYC_INCOMPLETE: { text: 'The call ended before everything was checked.', button: again },
  VKYC_INCOMPLETE_IN_REAL_TIME: { text: 'The call ended before everything was checked.', button: again },
  NETWORK_DEVICE_ERROR: {
    text: 'The connection was lost. A place with a good signal helps.',
    button: again,
  },
  APPOINTMENT_EXPIRED: { text: 'The time of your call has passed.', button: 'Start video call' },
  AGENTS_TIMEOUT: { text: 'No specialist could be reached just now.', button: again },
  IN_CALL: { text: 'A call is still open, perhaps on another phone.', button: 'See the call' },
  DROPPED_AT_PREREQUISITES_PAGE: { text: 'The call was left before it began.', button: 'Go on' },
  SOFT_REJECTED: { text: 'The bank could not approve the call.', button: 'Go on' },
};

/** "Our specialists are there from 09:00 AM to 06:00 PM." */
function hoursText({ holiday, nextAvailableDate, ...hours }: KycRecord['workingHours']): string {
  const { startTime, endTime } = checkTheTime(hours);
  const when = startTime && endTime ? `Our specialists take calls from ${startTime} to ${endTime}.` : '';
  const why = holiday ? 'Today is a holiday.' : when || 'Our specialists are away.';
  const [, date] = nextAvailableDate.split('on ');
  const day = date && getFormattedDate({ date, dateFormat: 'DD-MM-YYYY', format: 'DD MMM' });
  return `${why} The next free day is ${day || nextAvailableDate}.`;
}

function callContent(status: string, known: KycRecord): Content {
  const { workingHours, appointment, rejectHeader, rejectReason, kycCardList } = known;
  if (status === 'INACTIVE_MODE' && kycCardList.indexOf('VIDEO_KYC') < 1)
    return { text: 'The bank needs your Aadhaar first.', button: 'Verify with Aadhaar' };
  if (status === 'OUTSIDE_WORKING_HOURS') return { text: hoursText(workingHours), button: again };
  if (status === 'APPOINTMENT_BOOKED') {
    if (appointment.status === 'after')
      return { text: 'You have missed your call. It can still take place.', button: 'Start video call' };
    return appointment.status === 'between'
      ? { text: 'It is time for your call.', button: 'Start video call' }
      : { text: 'Please come back to the app when your call begins.' };
  }
  const content = call[status as VkycStatus];
  if (status === 'SOFT_REJECTED' && content)
    return { ...content, heading: rejectHeader, text: rejectReason ?? content.text };
  return content ?? { text: 'The bank is looking at your call.', button: 'Check status' };
}

export function contentOf(mode: CardMode, status: string, known: KycRecord): Content {
  if (mode === 'VIDEO_KYC') return callContent(status, known);
  return (mode === 'DIGILOCKER' ? digilocker : aadhaar)[status as DigilockerStatus & AadharStatus];
}
