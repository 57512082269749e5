import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { FdAccount } from '../../fd/FdDetailsState';
import { processData } from '../../subscriptions/mandates/processData';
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

export async function fetchEmiSummary(): Promise<EmiSummary> {
  const answer = await read(API_URLS.getCardholderInstallmentSummary);
  return { activeEmi: numberIn('activeEmi', answer), totalEmiAmount: numberIn('totalEmiAmount', answer) };
}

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
    const { isError, numberOfActiveSubs } = await processData(await read(API_URLS.getSubscriptions));
    return isError ? missing : { activeSubs: numberOfActiveSubs };
  },

  async getDeposits(): Promise<ManageStatus> {
    const deposits = checkForKey<FdAccount[]>('accountInquiry', await read(API_URLS.fdDetails), true);
    if (!Array.isArray(deposits)) return missing;
    const unborn = ['PENDING', 'FAILED'];
    return { activeFds: deposits.filter(({ status }) => !unborn.includes(status ?? '')).length };
  },
};
