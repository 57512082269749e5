import { dataValidator, required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { localDay } from '../../../core/helpers/dates';
import { idAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { isRefusal } from '../../../core/requests/isRefusal';
import { getMoney } from '../../../ui/money/getMoney';
import { FdApiService } from '../FdApiService';
import type { PaidElsewhere } from '../payment/pendingDeposits';

/** Where the money goes, and from where it has to come. */
export interface CollectionAccount {
  virtualAccountNumber?: string;
  virtualAccountIfsc?: string;
  beneficiaryName?: string;
  virtualAccountType?: string;
  pennyDropAccountNumber?: string;
}

/** Opens the account, or answers the one that is open. */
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

/** Money that has come in. Each part may be absent. */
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

/** "In Progress" as "INPROGRESS". */
export const transferCode = (status = ''): string => status.toUpperCase().replace(/\s/g, '');

/** Money for a deposit that is coming from the customer's bank. */
export async function findTransfer(): Promise<PaidElsewhere | undefined> {
  const transfers = await readTransfers().catch((error): Transfer[] => {
    // A customer who never had an account for it is refused.
    if (isRefusal(error) && !isSessionExpired(error)) return [];
    throw error;
  });
  const onItsWay = transfers.find(({ status }) => ['INPROGRESS', 'PENDING'].includes(transferCode(status)));
  if (!onItsWay) return undefined;
  const { amount, date = '' } = onItsWay;
  return {
    name: amount ? `Your transfer of ${getMoney(amount, true)}` : 'Your transfer',
    since: localDay(date).getTime() || undefined,
    isMade: false,
  };
}
