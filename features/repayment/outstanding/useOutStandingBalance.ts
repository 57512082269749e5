import { useIsMainHolder } from '../../../core/session/cardHolder';
import { useHasCard } from '../../../shared/card/useHasCard';
import { type Balances, balances } from '../../../shared/cardBill/balances';
import { npaDetails } from '../../../shared/repayment/npaDetails';
import type { SummaryRow } from '../../../ui/money/BalanceModalDetailRow';

interface BreakDown {
  title: string;
  headerText: string;
  breakDownList: SummaryRow[];
}

/**
 * Returns the rows that explain the outstanding amount of an active account. Members with an add-on card see their
 * monthly limit and no EMIs, because the EMIs belong to the main card holder.
 */
function accountBreakDown(account: Balances, isMainHolder: boolean): BreakDown {
  const { creditLimit, monthlyAmountLimit = 0, totalBalance, availableBalance } = account;
  const spendsLimit = isMainHolder ? creditLimit : monthlyAmountLimit;
  const unpaidEmis = Math.round((spendsLimit - totalBalance - availableBalance) * 100) / 100;
  return {
    title: 'Account Breakdown',
    headerText: 'Limit assigned and available limit may vary due to card usage by you or your family member',
    breakDownList: [
      { title: 'Spends Limit', amount: spendsLimit },
      { icon: 'remove', title: 'Total Spends', amount: totalBalance },
      ...(isMainHolder ? [{ icon: 'remove', title: 'Unpaid EMIs', amount: unpaidEmis } as const] : []),
      { icon: 'equals', title: 'Available Limit', amount: availableBalance },
    ],
  };
}

const npaBreakDown = (npa: NonNullable<ReturnType<typeof npaDetails.getData>>): BreakDown => ({
  title: 'Outstanding Breakdown',
  headerText: 'Here’s how your outstanding is calculated',
  breakDownList: [
    { title: 'Billed Outstanding ', amount: npa.billedENR },
    { icon: 'add', title: 'NPA Interest', amount: npa.npaAccrualInterestValue },
    { icon: 'equals', title: 'Total Outstanding', amount: npa.nonBilledENR },
  ],
});

/** Loads the outstanding amount. For customers who have stopped paying ("NPA"), also loads the interest. */
export function refreshOutstanding(cardHolderStatus: string | undefined): void {
  balances.fetchIfNeeded();
  if (cardHolderStatus === 'NPA') npaDetails.fetchIfNeeded();
}

/**
 * Returns the outstanding amount, the available balance, and the rows that explain them. `availableBalance` is
 * undefined for a closed card.
 */
export function useOutStandingBalance(cardHolderStatus: string | undefined) {
  const isNpa = cardHolderStatus === 'NPA';
  const isMainHolder = useIsMainHolder();
  const hasCard = useHasCard();
  const account = balances.useData();
  const npa = npaDetails.useData();
  return {
    totalBalance: isNpa ? npa.data?.nonBilledENR : account.data?.totalBalance,
    availableBalance: hasCard ? account.data?.availableBalance : undefined,
    hasFailed: account.hasFailed || (isNpa && npa.hasFailed),
    breakDown: isNpa
      ? npa.data && npaBreakDown(npa.data)
      : hasCard && account.data
        ? accountBreakDown(account.data, isMainHolder)
        : undefined,
  };
}
