import { listValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

const fields = ['line1', 'line2', 'line3', 'city', 'state', 'pinCode'] as const;

/** What the form for a new address begins with. */
export type KnownAddress = Partial<Record<(typeof fields)[number], string>>;

const titleCase = (text: string): string =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** The bank writes in capitals, and a pincode may be a number. The parts keep their order. */
export const readable = (record: Readonly<Record<string, unknown>>): KnownAddress =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([field, value]) => fields.some((known) => known === field) && value !== null)
      .map(([field, value]) => [field, titleCase(String(value))]),
  );

/** Where the bank believes that the applicant lives. Anything but a list counts as none. */
export async function readKnownAddresses(): Promise<KnownAddress[]> {
  const { status, data } = await apiFetchInstance(API_URLS.reportAddress, 'GET');
  return status === 200 ? listValidator(data).map(readable) : [];
}
