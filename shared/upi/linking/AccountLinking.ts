import { THEME } from '../../../ui/theme/THEME';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { isTrue, type VpaAccount } from '../../paymentSdk/sdkMessages';
import { getVpaAccounts } from '../bridge/linkedAccounts';
import { upiSession } from '../bridge/sessionToken';
import { CHOICE_GROUND } from '../choiceGround';

/** Account that the customer can select in a list. */
export interface AccountChoice extends VpaAccount {
  uiData: {
    isSelected: boolean;
    backgroundColor: string;
    textColor: string;
    numberOfLines: number;
    /** "QUORVEL" for the customer's Quorvel card, "OTHER" for all other accounts. */
    accountType: 'QUORVEL' | 'OTHER';
  };
}

export interface AccountOptions {
  /**
   * By default, only bank accounts are included. `allowLite` also includes UPI Lite. `allowCreditCard` includes all
   * types of accounts, such as RuPay credit cards, credit lines and UPI Lite.
   */
  allowCreditCard?: boolean;
  allowLite?: boolean;
  /** True to fetch the accounts from the SDK, even if they are cached. */
  refresh?: boolean;
  filterBy?: 'DEFAULT' | 'VPA';
  filterData?: { vpa?: string };
}

const LITE = '||LITE';
export const isLite = ({ type }: VpaAccount['account']): boolean => type?.includes(LITE) ?? false;

const own = { backgroundColor: THEME.bg_black, textColor: THEME.text_white, accountType: 'QUORVEL' } as const;
const other = { backgroundColor: CHOICE_GROUND, textColor: THEME.text_black, accountType: 'OTHER' } as const;

/** Returns true for bank accounts. "SOD" and "UOD" are overdrafts on a bank account. */
const isBankAccount = ({ type }: VpaAccount['account']) =>
  !type || ['SAVINGS', 'CURRENT', 'SOD', 'UOD'].includes(type);

/** Returns the linked accounts. Fetches them from the SDK if none are cached or if `refresh` is true. */
export async function linkedAccounts(refresh = false): Promise<readonly VpaAccount[]> {
  const known = getVpaAccounts();
  if (refresh) return (await upiSession.fetch()).vpaAccounts;
  return known.length > 0 ? known : (await upiSession.ensureData()).vpaAccounts;
}

export const AccountLinking = {
  accountFilterTypes: Object.freeze({ VPA: 'VPA', DEFAULT: 'DEFAULT' }),

  /** Returns the accounts that a payment may use, with primary accounts first. The first account is selected. */
  async prepareAccountsForPayment({
    allowCreditCard = false,
    allowLite = false,
    refresh = false,
    filterBy = 'DEFAULT',
    filterData = {},
  }: AccountOptions = {}): Promise<{ vpaAccounts: AccountChoice[]; selectedAccount?: AccountChoice }> {
    const accounts = await linkedAccounts(refresh);
    const firstOf = (id: unknown) => accounts.findIndex(({ account }) => account.referenceId === id);
    const isListed = ({ vpa, account }: VpaAccount, index: number) =>
      filterBy === 'VPA' ? vpa === filterData.vpa : firstOf(account.referenceId) === index;
    const isAllowed = ({ account }: VpaAccount) =>
      isBankAccount(account) || allowCreditCard || (allowLite && isLite(account));

    const { iin } = RupayActivation.config;
    const vpaAccounts = accounts
      .filter((account, index) => isListed(account, index) && isAllowed(account))
      .sort((one, two) => Number(isTrue(two.account.isPrimary)) - Number(isTrue(one.account.isPrimary)))
      .map(({ vpa, account }, index) => ({
        vpa,
        account: { ...account },
        uiData: {
          ...(iin && account.bankCode === iin ? own : other),
          isSelected: index === 0,
          numberOfLines: 1,
        },
      }));
    return { vpaAccounts, selectedAccount: vpaAccounts[0] };
  },
};
