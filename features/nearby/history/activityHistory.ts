import { dataValidator } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';

export interface HistoryEntry {
  date: string;
  state: string;
  storeName?: string;
  merchantLogoUrl?: string;
  categoryCode?: string;
  /** Amount of the purchase, in rupees. */
  transactionAmount?: number;
  rewardValue?: number;
  /** Formatted times by field name, such as `expiryTime`. `timeFields` lists all names. */
  times: Readonly<Record<string, string | undefined>>;
}

const timeFields = ['expiryTime', 'assignedTime', 'creditTime', 'reversedTime'];

const entryOf = (record: unknown): HistoryEntry => ({
  date: stringAt('date', record) ?? '',
  state: stringAt('bffCustomerOfferState', record) ?? '',
  storeName: stringAt('storeName', record),
  merchantLogoUrl: stringAt('merchantLogoUrl', record),
  categoryCode: stringAt('categoryCode', record),
  transactionAmount: numberAt('transactionAmount', record),
  rewardValue: numberAt('rewardValue', record),
  times: Object.fromEntries(timeFields.map((field) => [field, stringAt(field, record)])),
});

function entriesIn(answer: unknown): HistoryEntry[] {
  const error = booleanAt('error', dataValidator(answer));
  if (error)
    throw createQuorvelError(
      'The response contains an error',
      services.AroundYouService,
      errorNames.ValidatorFailed,
    );
  // A response without the field `error` counts as an empty history.
  return error === false ? (objectsAt('bffCustomerOfferLatestStates', answer) ?? []).map(entryOf) : [];
}

export const activityHistory = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.aroundYouActivityHistory, { validator: entriesIn }).sendRequest(),
});

/**
 * Groups the offers by date. The groups stay in the sequence of the response, because the formatted dates can't be
 * sorted.
 */
export function sectionsOf(entries: readonly HistoryEntry[]): { title: string; data: HistoryEntry[] }[] {
  const byDate = new Map<string, HistoryEntry[]>();
  for (const entry of entries) byDate.set(entry.date, [...(byDate.get(entry.date) ?? []), entry]);
  return [...byDate].map(([title, data]) => ({ title, data }));
}
