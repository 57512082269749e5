import { dataValidator, required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { localDay } from '../../../core/helpers/dates';
import { idAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { isRefusal } from '../../../core/requests/isRefusal';
import { getMoney } from '../../../ui/money/getMoney';
import { FdApiService } from '../FdApiService';
import type { PaidElsewhere } from '../payment/pendingDeposits';

/**
 * Bank account to which the customer can transfer money for an FD. `pennyDropAccountNumber` is the customer's own
 * account, from which the transfer must come.
 */
export interface CollectionAccount {
  virtualAccountNumber?: string;
  virtualAccountIfsc?: string;
  beneficiaryName?: string;
  virtualAccountType?: string;
  pennyDropAccountNumber?: string;
}

/** Creates the bank account for transfers, or returns it if it already exists. */
export const openCollectionAccount = (): Promise<CollectionAccount> =>
  new FdApiService(API_URLS.fdVirtualAccountCreate, {
    method: 'POST',
    validator(answer) {
      const account = required(objectAt('result', answer), 'result');
      return {
        virtualAccountNumber: idAt('virtualAccountNumber', account),
        virtualAccountIfsc: stringAt('virtualAccountIfsc', account),
        beneficiaryName: stringAt('beneficiaryName', account),
        virtualAccountType: stringAt('virtualAccountType', account),
        pennyDropAccountNumber: idAt('pennyDropAccountNumber', account),
      };
    },
  }).sendRequest();

/** Bank transfer for an FD. Unknown details are undefined. */
export interface Transfer {
  status?: string;
  description?: string;
  txnId?: string;
  amount?: string;
  date?: string;
}

export const readTransfers = (): Promise<Transfer[]> =>
  new FdApiService(API_URLS.fdBankTransferStatus, {
    validator: (answer) =>
      (objectsAt('transfers', dataValidator(answer)) ?? []).map((transfer) => ({
        status: stringAt('status', transfer),
        description: stringAt('description', transfer),
        txnId: idAt('txnId', transfer),
        amount: idAt('amount', transfer),
        date: stringAt('date', transfer),
      })),
  }).sendRequest();

/** Converts a transfer status to a code: "In Progress" → "INPROGRESS". */
export const transferCode = (status = ''): string => status.toUpperCase().replace(/\s/g, '');

/** Fetches the customer's pending bank transfer for an FD, or undefined if there is none. */
export async function findTransfer(): Promise<PaidElsewhere | undefined> {
  const transfers = await readTransfers().catch((error): Transfer[] => {
    // The backend refuses this request if the customer has never started to pay for an FD by bank transfer.
    if (isRefusal(error) && !isSessionExpired(error)) return [];
    throw error;
  });
  const onItsWay = transfers.find(({ status }) => ['INPROGRESS', 'PENDING'].includes(transferCode(status)));
  if (!onItsWay) return undefined;
  const { amount, date = '' } = onItsWay;
  return {
    name: amount ? `Your bank transfer of ${getMoney(amount, true)}` : 'Your bank transfer',
    since: localDay(date).getTime() || undefined,
    isMade: false,
  };
}
