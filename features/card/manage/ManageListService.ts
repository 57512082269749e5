import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { onSessionEnd } from '../../../core/session/endSession';
import type { FdAccount } from '../../fd/FdDetailsState';
import { processData } from '../../subscriptions/mandates/processData';
import { FD_FailedStatus } from '../banners/fdBannerTexts';
import type { ManageStatus } from './ManageItem';

export interface EmiSummary {
  activeEmi: number | null;
  totalEmiAmount: number | null;
}

const read = <Answer>(url: string) => new APIService<Answer>(url).sendRequest();
const missing: ManageStatus = { isMissing: true };
const numberIn = (key: string, answer: unknown) => {
  const value = checkForKey(key, answer, true);
  return typeof value === 'number' ? value : null;
};

/** The tab shows some features in a tile and at length. Whoever asks while a request runs gets its answer. */
function shared<Answer>(request: () => Promise<Answer>): () => Promise<Answer> {
  let running: Promise<Answer> | undefined;
  onSessionEnd(() => {
    running = undefined;
  });
  return () => {
    if (running) return running;
    const own = request().finally(() => {
      if (running === own) running = undefined;
    });
    running = own;
    return own;
  };
}

export const fetchEmiSummary = shared(async (): Promise<EmiSummary> => {
  const answer = await read(API_URLS.getCardholderInstallmentSummary);
  return { activeEmi: numberIn('activeEmi', answer), totalEmiAmount: numberIn('totalEmiAmount', answer) };
});

/** Null when the answer holds no list. */
export const fetchDeposits = shared(async () => {
  const deposits = checkForKey<FdAccount[]>('accountInquiry', await read(API_URLS.fdDetails), true);
  return Array.isArray(deposits) ? deposits : null;
});

/** Without `data` the backend has refused with that status. */
export const fetchSubscriptions = shared(async () => {
  const response = await apiFetchInstance(API_URLS.getSubscriptions, 'GET');
  const { status } = response;
  return { status, data: status === 200 ? await processData(response.data) : null };
});

/** What the features of the manage list say of themselves. */
export const ManageListService = {
  async getEmis(): Promise<ManageStatus> {
    const { activeEmi } = await fetchEmiSummary();
    return activeEmi === null ? missing : { activeEmi };
  },

  async getRent(): Promise<ManageStatus> {
    const services = checkForKey<{ service?: string; locked?: boolean }[]>(
      'storeServiceList',
      await read(API_URLS.rentFeature),
      true,
    );
    const [first] = services ?? [];
    return first?.service === 'RENT' ? { isLocked: first.locked !== false } : missing;
  },

  async getLoan(): Promise<ManageStatus> {
    const answer = await read(API_URLS.plccEligibleData);
    const plans = checkForKey<unknown[]>('eligiblePlans', answer, true) ?? [];
    return { eligible: checkForKey('eligible', answer, true) === true && plans.length > 0 };
  },

  async getSubscriptions(): Promise<ManageStatus> {
    const { status, data } = await fetchSubscriptions();
    if (!data) throw new Error(`The subscriptions were answered with ${status}`);
    return data.isError ? missing : { activeSubs: data.numberOfActiveSubs };
  },

  async getDeposits(): Promise<ManageStatus> {
    const deposits = await fetchDeposits();
    if (!deposits) return missing;
    return { activeFds: deposits.filter(({ status = '' }) => !FD_FailedStatus.includes(status)).length };
  },
};
