import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { checkInNested, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { DataStore } from '../../../core/storage/DataStore';
import { isTrue } from '../../paymentSdk/sdkMessages';
import { runOnSdk } from './runOnSdk';
import { type BankAccountType, bankAccountTypes } from './upiEnums';
import { getUpiBankList } from './upiRequests';

export interface Bank {
  /** Identification number of the bank in the UPI network (IIN). */
  iin: string;
  name: string;
  /**
   * `credit` is true if the bank offers RuPay credit cards on UPI. `upiCredit` is true if the bank offers credit lines
   * on UPI.
   */
  supported: { credit: boolean; upiCredit: boolean };
}

/** Popular bank, shown above the list of all banks. */
export interface TopBank {
  iin: string;
  name: string;
  logo: 'tree' | 'anchor' | 'lotus' | 'peaks';
}

const arbor: TopBank = { iin: '607001', name: 'Arbor Bank', logo: 'tree' };
const harbour: TopBank = { iin: '607002', name: 'Harbour Bank', logo: 'anchor' };
const lotus: TopBank = { iin: '607003', name: 'Lotus Bank', logo: 'lotus' };
const summit: TopBank = { iin: '607004', name: 'Summit Bank', logo: 'peaks' };

export const upiTopBanks: Readonly<Record<BankAccountType, readonly TopBank[]>> = {
  SAVINGS: [arbor, harbour, lotus, summit],
  CREDIT: [arbor, lotus],
  UPICREDIT: [harbour],
};

export const getTopBanks = (type: BankAccountType | null = null) =>
  upiTopBanks[type ?? bankAccountTypes.SAVINGS];

const store = new DataStore<{ banks: readonly Bank[] }>();

/** Returns all banks on UPI. The list is fetched once per session. */
export async function getAllBankList(): Promise<readonly Bank[]> {
  const known = store.getData(['banks']).data.banks;
  if (known) return known;
  const banks = await runOnSdk(getUpiBankList(), (payload) =>
    objectsAt('banks', payload)?.flatMap((item) => {
      const [iin, name] = [stringAt('iin', item), stringAt('name', item)];
      const supports = (kind: string) => isTrue(checkInNested(`supported.${kind}`, item, true));
      if (!iin || !name) return [];
      return [{ iin, name, supported: { credit: supports('credit'), upiCredit: supports('upiCredit') } }];
    }),
  );
  if (!banks) throw createQuorvelUPIError('The response contains no banks', errorNames.ValidatorFailed);
  store.setData({ banks });
  return banks;
}

/**
 * Returns the banks that offer accounts of a type, and the popular banks among them. All banks offer savings accounts.
 */
export async function getBankList(type: BankAccountType | null = null) {
  try {
    const banks = await getAllBankList();
    const kind = ({ CREDIT: 'credit', UPICREDIT: 'upiCredit', SAVINGS: null } as const)[type ?? 'SAVINGS'];
    const bankList = kind ? banks.filter(({ supported }) => supported[kind]) : banks;
    if (kind && bankList.length === 0)
      throw createQuorvelUPIError(`Banks not presented for ${type}`, errorNames.MissingValues);
    return { bankList, topBanks: getTopBanks(type) };
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, 'getBankList');
  }
}
