/*
 * Loads the customer's settlement summary and reduces it to flags that tell the caller whether to
 * show the banner and whether to ask for offers. An answer passes `readSummary` before it reaches
 * the store, so a failed request or a rejected answer leaves the previous summary in place.
 */
import { createQuorvelError } from '../../core/errors/errorFactory';
import { checkInNested } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createStore } from '../../core/stores/createStore';

type Summary = Record<string, unknown>;

/** The last settlement summary that made sense. */
export const useSettlementSummryStore = createStore(() => ({ settlementSummryStoreData: {} as Summary }));

interface SettlementState {
  showSttlBanner: boolean;
  /** No settlement runs: the customer may still choose among offers. */
  callRepaymentApi?: boolean;
  isError?: true;
}

/**
 * Rejects a settlement that has an id but no next due date. An answer without an id passes, and
 * null becomes an empty summary, which gives no banner and `callRepaymentApi` true.
 */
function readSummary(answer: unknown): Summary {
  const hasSettlement = Boolean(checkInNested('resultLong.settlementId', answer, true));
  if (hasSettlement && !checkInNested('resultLong.nextDueDate', answer, true))
    throw createQuorvelError('nextDueDate_missing');
  return (answer ?? {}) as Summary;
}

export async function getLattestSttleSummry(): Promise<SettlementState> {
  try {
    const summary = await new APIService(API_URLS.repaymentSttleSummry, {
      validator: readSummary,
    }).sendRequest();
    useSettlementSummryStore.setState({ settlementSummryStoreData: summary });
    const said = (name: string) => Boolean(checkInNested(`resultLong.${name}`, summary, true));
    return {
      showSttlBanner: said('showSettement') || said('showMessage'),
      callRepaymentApi: !said('settlementId'),
    };
  } catch {
    // Failures are returned, not thrown, so callers must check `isError`. `callRepaymentApi` stays
    // undefined, because it isn't known whether a settlement runs.
    return { showSttlBanner: false, isError: true };
  }
}
