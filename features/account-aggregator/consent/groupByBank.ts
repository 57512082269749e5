import type { Bank } from '../aggregatorRequests';
import type { LinkedAccount } from '../finvu/SessionData';

/** What the customer shares of one bank. */
export interface BankGroup {
  fipId: string;
  bankName: string;
  bankLogo?: string;
  accountList: readonly LinkedAccount[];
}

/** By their banks, in the order in which these come first. An account of no bank isn't shown. */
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
