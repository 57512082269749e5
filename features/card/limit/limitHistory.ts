import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { crashReports } from '../../../platform/crashReports';

/** One change of the credit limit. */
export interface LimitUpdate {
  /** "2025-03-05". */
  date?: string;
  previousLimit?: number;
  newLimit?: number;
}

export type LimitHistory = { updates: LimitUpdate[] } | 'failed' | 'expired';

/**
 * Earlier limits, the newest first. An account that never had another one has an empty list. `say` hears why there
 * is none to show.
 */
export async function getCreditLimitUpdateHistory(say: (message: string) => void): Promise<LimitHistory> {
  const failed = (message: string): LimitHistory => {
    say(message);
    return 'failed';
  };
  try {
    const response = await apiFetchInstance(API_URLS.getCreditLimitUpdateHistory, 'GET');
    if (response.status === 401) return 'expired';
    if (response.status === 500) return failed('Service Unavailable');
    if (response.status !== 200) return failed('Please try after sometime');
    const updates = checkForKey<LimitUpdate[]>('limitUpdates', response.data, true);
    return { updates: Array.isArray(updates) ? updates : [] };
  } catch (error) {
    crashReports.record(`Error in getCreditLimitUpdateHistory in PreviousLimitRequests ${error}`);
    return failed('Error Occurred');
  }
}
