import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../core/session/GLOBAL_DATA';
import { settings } from '../../core/settings';
import { links } from '../../platform/links';
import { toast } from '../../platform/toast';

/** Who writes and why, as far as it is known: "Asha Rao-9876543210-E42". */
export function subjectFor(reason: string): string {
  const { firstName, lastName, mobileNumber } = GLOBAL_DATA;
  const name = firstName && lastName ? `${firstName} ${lastName}` : '';
  const number = mobileNumber === UNKNOWN_NUMBER ? '' : mobileNumber;
  return [name, number, reason].filter(Boolean).join('-');
}

/** Opens a new message to the support. */
export async function writeToSupport(subject?: string): Promise<void> {
  const query = subject ? `?subject=${encodeURIComponent(subject)}` : '';
  try {
    await links.open(`mailto:${settings.supportEmail}${query}`);
  } catch {
    toast.show(`No mail app found. Write to ${settings.supportEmail}`, 'long');
  }
}
