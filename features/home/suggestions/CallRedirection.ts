/*
 * Turns a phone text into a dialer link and opens it. Failures are reported through `fail` rather
 * than thrown.
 */
import { lastTenDigits } from '../../../core/helpers/mobileNumbers';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';

const fail = (reason: unknown) =>
  sendErrorToFirebase(`Error in call redirection : ${reason}`, 'Something went wrong');

/** Opens the phone's dialer with the phone number in `phoneText`, without the country code. */
export async function CallRedirection(phoneText: string): Promise<true> {
  try {
    const number = lastTenDigits(phoneText);
    const url = `${os.name === 'ios' ? 'telprompt' : 'tel'}:${number}`;
    if (await links.canOpen(url)) await links.open(url);
    else fail('Phone number not supported');
  } catch (error) {
    fail(error);
  }
  // Also reached after a failure, so true doesn't tell the caller that the dialer opened.
  return true;
}
