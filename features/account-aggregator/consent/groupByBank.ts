import type { Bank } from '../aggregatorRequests';
import type { LinkedAccount } from '../finvu/SessionData';

export interface BankGroup {
  fipId: string;
  bankName: string;
  bankLogo?: string;
  accountList: readonly LinkedAccount[];
}

/** Groups accounts by bank, in the order in which the banks first appear. Accounts without a bank are left out. */
export function groupByBank(accounts: readonly LinkedAccount[], banks: readonly Bank[] = []): BankGroup[] {
  const groups = new Map<string, LinkedAccount[]>();
  for (const account of accounts)
    if (account.fipId) groups.set(account.fipId, [...(groups.get(account.fipId) ?? []), account]);
  return [...groups].map(([fipId, accountList]) => ({
    fipId,
    bankName: accountList[0].fipName ?? '',
    bankLogo: banks.find((bank) => bank.fipId === fipId)?.entityLogoUri,
    accountList,
  }));
}
