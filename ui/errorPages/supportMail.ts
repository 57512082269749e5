import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../core/session/GLOBAL_DATA';
import { settings } from '../../core/settings';

/** Who writes and why, as far as it is known: "Asha Rao-9876543210-E42". */
function subjectFor(errorCode: string): string {
  const { firstName, lastName, mobileNumber } = GLOBAL_DATA;
  const name = firstName && lastName ? `${firstName} ${lastName}` : '';
  const number = mobileNumber === UNKNOWN_NUMBER ? '' : mobileNumber;
  return [name, number, errorCode].filter(Boolean).join('-');
}

/** The address that opens a new message to the support. */
export function supportMailAddress(errorCode: string): string {
  return `mailto:${settings.supportEmail}?subject=${encodeURIComponent(subjectFor(errorCode))}`;
}
