/*
 * Builds the subject of a support email from the session data and opens the phone's email app. The
 * caller passes the result of `subjectFor` to `writeToSupport`, which also works without a
 * subject.
 */
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../core/session/GLOBAL_DATA';
import { settings } from '../../core/settings';
import { links } from '../../platform/links';
import { toast } from '../../platform/toast';

/**
 * Returns the subject of an email to customer support, such as "Asha Rao-9876543210-E42". Unknown parts are left out.
 */
export function subjectFor(reason: string): string {
  const { firstName, lastName, mobileNumber } = GLOBAL_DATA;
  // A name needs both parts: if only "Asha" is known, the subject has no name.
  const name = firstName && lastName ? `${firstName} ${lastName}` : '';
  const number = mobileNumber === UNKNOWN_NUMBER ? '' : mobileNumber;
  return [name, number, reason].filter(Boolean).join('-');
}

export async function writeToSupport(subject?: string, body?: string): Promise<void> {
  // Drops missing and empty parts. If none is left, the link has no "?".
  const given = Object.entries({ subject, body }).filter(([, text]) => text);
  // Encoding turns "&" into "%26", so that a subject can't add parameters to the link.
  const query = given.map(([name, text = '']) => `${name}=${encodeURIComponent(text)}`).join('&');
  try {
    await links.open(`mailto:${settings.supportEmail}${query && `?${query}`}`);
  } catch {
    toast.show(
      `We couldn’t find an email app on this phone. Please email us at ${settings.supportEmail}`,
      'long',
    );
  }
}
