/*
 * Reduces the responses of several features to the small ManageStatus that getUiConfigManageList
 * understands. Absent data becomes `missing`, which shows the feature's description, whereas a
 * rejected request isn't caught here and reaches the caller.
 */
import type { ManageStatus } from '../../../shared/card/manage/ManageItem';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { deposits } from '../../../shared/fd/deposits';
import { FD_FailedStatus } from '../../../shared/fd/fdBannerTexts';
import { loanOffer, mayBorrow } from '../../../shared/loans/loanOffer';
import { rentTerms } from '../../../shared/rent/rentTerms';
import { subscriptions } from '../../../shared/subscriptions/mandates/subscriptions';

const missing: ManageStatus = { isMissing: true };

/** Fetches the status of each feature in the "Manage" grid. */
export const ManageListService = {
  async getEmis(): Promise<ManageStatus> {
    const { activeEmi } = await emiSummary.fetch();
    // Only null counts as missing. A count of 0 is passed on, and countOf then turns it into the
    // description as well.
    return activeEmi === null ? missing : { activeEmi };
  },

  async getRent(): Promise<ManageStatus> {
    const terms = await rentTerms.fetch();
    return terms ? { isLocked: terms.isLocked } : missing;
  },

  async getLoan(): Promise<ManageStatus> {
    return { eligible: mayBorrow(await loanOffer.fetch()) };
  },

  async getSubscriptions(): Promise<ManageStatus> {
    const { isError, numberOfActiveSubs } = await subscriptions.fetch();
    return isError ? missing : { activeSubs: numberOfActiveSubs };
  },

  async getDeposits(): Promise<ManageStatus> {
    const accounts = await deposits.ensureData();
    // Counts the accounts whose status isn't in FD_FailedStatus: of three accounts with one
    // failed, 2 remain.
    return { activeFds: accounts.filter(({ status = '' }) => !FD_FailedStatus.includes(status)).length };
  },
};
