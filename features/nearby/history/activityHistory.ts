import { dataValidator } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';

/** An offer of a shop that the customer has activated, and what became of it. */
export interface HistoryEntry {
  date: string;
  state: string;
  storeName?: string;
  merchantLogoUrl?: string;
  categoryCode?: string;
  /** In rupees. */
  transactionAmount?: number;
  rewardValue?: number;
  /** The times of the states, as they are shown. */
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
      'The history has an error',
      services.AroundYouService,
      errorNames.ValidatorFailed,
    );
  // An answer that doesn't say so has none.
  return error === false ? (objectsAt('bffCustomerOfferLatestStates', answer) ?? []).map(entryOf) : [];
}

export const activityHistory = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.aroundYouActivityHistory, { validator: entriesIn }).sendRequest(),
});

/** Dates stand where they are met first; they are texts, and nobody sorts them. */
export function sectionsOf(entries: readonly HistoryEntry[]): { title: string; data: HistoryEntry[] }[] {
  const byDate = new Map<string, HistoryEntry[]>();
  for (const entry of entries) byDate.set(entry.date, [...(byDate.get(entry.date) ?? []), entry]);
  return [...byDate].map(([title, data]) => ({ title, data }));
}
