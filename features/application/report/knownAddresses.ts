import { listValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';

const fields = ['line1', 'line2', 'line3', 'city', 'state', 'pinCode'] as const;

/** Applicant's address in the bank's records. The address form opens with these values. */
export type KnownAddress = Partial<Record<(typeof fields)[number], string>>;

const titleCase = (text: string): string =>
  text
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** Converts an address from the bank to title case, such as "MG ROAD" → "Mg Road". */
export const readable = (record: Readonly<Record<string, unknown>>): KnownAddress =>
  Object.fromEntries(
    Object.entries(record)
      .filter(([field, value]) => fields.some((known) => known === field) && value !== null)
      .map(([field, value]) => [field, titleCase(String(value))]),
  );

/** Fetches the applicant's addresses at the bank. Returns [] if the response contains no list. */
export async function readKnownAddresses(): Promise<KnownAddress[]> {
  const { status, data } = await apiFetchInstance(API_URLS.reportAddress, 'GET');
  return status === 200 ? listValidator(data).map(readable) : [];
}
