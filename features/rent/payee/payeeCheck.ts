import { EventLogger } from '../../../core/logging/EventLogger';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import type { AccountCheckProps, CheckEvent } from '../../../shared/bank-verification/checks/AccountCheck';
import { findLandlord, landlords } from '../landlords/landlords';
import { logRentAction, logRentStep } from '../logRent';

const actions: Partial<Record<CheckEvent, string>> = {
  verified: 'AccountAdditionSuccess',
  failed: 'AccountAdditionFail',
  otherName: 'AccountAdditionNameMismatch',
};

/** Returns the props for verifying a landlord's account, which are the same for UPI IDs and bank accounts. */
export const payeeCheck = (
  landlordId: string,
  pageName: 'RentUpi' | 'RentIfsc',
): Pick<AccountCheckProps, 'feature' | 'landlordId' | 'log' | 'isListed' | 'onVerified'> => ({
  feature: 'VYNSTORE',
  landlordId,
  log(event) {
    const action = actions[event];
    if (event === 'open') EventLogger.pageEvent({ pageName });
    if (action) logRentAction(pageName, action);
    if (event !== 'search') return;
    EventLogger.actionEvent({ action: 'accSearchIfscTap', pageName });
    logRentStep(pageName, 'AccountSearchIfscTap');
  },
  // Returns true if the account is already stored for this landlord. If the response contains no account, the
  // landlord's state "BANK" means that the account is stored.
  async isListed(account) {
    const landlord = findLandlord(await landlords.refetch(), landlordId);
    const payee = landlord?.accountNo ?? landlord?.vpa;
    return payee === undefined ? landlord?.rentState === 'BANK' : payee === account;
  },
  onVerified: () => refetchQueries([landlords]),
});
