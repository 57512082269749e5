import { formatDate } from '../../core/helpers/dates';
import { onBankDay } from '../bankDay';
import { type Bill, bill, DUE_DAYS, type EarlierBill, sumOf } from '../records/bill';
import { dayRecord, daysAfter, daysFromNow } from '../records/dates';
import { type FixedDeposit, fixedDeposit, worthOf } from '../records/fixedDeposit';
import type { Person } from '../records/person';
import { type Transaction, transaction } from '../records/transaction';
import { perPerson } from '../state';

// Simulates the history of the old card, which customers can still open after they have moved to another bank's card.

/** Fixed deposit that was closed when its card was closed. */
interface ClosedDeposit {
  fdRefundTxnId: string;
  fdClosureMaturityAmount: string;
  ccRecoveredAmount: number;
  fdRefundAmount: number;
  /** Date of the refund. Undefined until the refund has arrived. */
  fdRefundDate?: object;
}

interface FormerCard {
  tenantId: number;
  product: string;
  bill: Bill;
  earlierBills: EarlierBill[];
  transactions: Transaction[];
  deposits: ClosedDeposit[];
}

/** Closes fixed deposits. The card's dues are deducted from the first deposit, then from the next ones. */
function closed(deposits: readonly FixedDeposit[], dues: number): ClosedDeposit[] {
  let left = dues;
  return deposits.map((deposit, index) => {
    const worth = worthOf([deposit]);
    const ccRecoveredAmount = Math.max(0, Math.min(left, worth));
    left = sumOf(left, -ccRecoveredAmount);
    return {
      fdRefundTxnId: `R-${deposit.accountNo}-${index + 1}`,
      fdClosureMaturityAmount: worth.toFixed(2),
      ccRecoveredAmount,
      fdRefundAmount: sumOf(worth, -ccRecoveredAmount),
    };
  });
}

const arrivedOn = (day: string) => ({ ...dayRecord(day), hour: 11, minute: 20, second: 5 });

const lastDayOf = (month: string) => {
  const [year, number] = month.split('-').map(Number);
  return `${month}-${new Date(year, number, 0).getDate()}`;
};
const monthBefore = (months: number) => {
  const date = new Date();
  date.setDate(1);
  date.setMonth(date.getMonth() - months);
  return formatDate(date, 'YYYY-MM');
};

function manjusCard(): FormerCard {
  const last = monthBefore(3);
  const spent = (id: number, day: string, merchant: string, amount: number) =>
    transaction({
      transactionId: `3999000241${id}`,
      transactionDateTime: `${day}T12:10:00`,
      merchant,
      amount,
      eligibleForRedemption: false,
    });
  const deposits = [fixedDeposit({ initial: 20_000 }), fixedDeposit({ accountNo: 'FD-2', initial: 10_000 })];
  return {
    tenantId: 4,
    product: 'QVO',
    bill: bill({
      statementState: 'FULLY_PAID',
      tad: 6150,
      repayments: 6150,
      dueDate: daysAfter(`${last}-19`, DUE_DAYS),
    }),
    earlierBills: [{ tad: 4210.5 }],
    transactions: [
      spent(11, `${last}-18`, 'Western Ghats Outdoors', 4120.5),
      spent(12, `${last}-04`, 'Annapurna Stores', 899),
    ],
    deposits: closed(deposits, 1250.5).map((each) => ({
      ...each,
      fdRefundDate: arrivedOn(daysFromNow(-70)),
    })),
  };
}

const formerCards = perPerson((person): { card?: FormerCard } =>
  person.name === 'manju' ? { card: manjusCard() } : {},
);

export const formerCardOf = (person: Person): FormerCard | undefined => formerCards(person).card;

/**
 * Closes the customer's card, because they move to another bank's card. The history of the closed card stays available,
 * and its fixed deposits pay the dues.
 */
export function leaveCard(person: Person, dues: number): void {
  const { product, bill: last, earlierBills, transactions, fixedDeposits } = person;
  formerCards(person).card = {
    tenantId: product.tenantId,
    product: product.productCode,
    bill: last,
    earlierBills,
    transactions,
    deposits: closed(fixedDeposits, dues),
  };
}

onBankDay((person) => {
  for (const each of formerCards(person).card?.deposits ?? [])
    each.fdRefundDate ??= arrivedOn(daysFromNow(0));
});

/** Returns the last two months of the old card. The app links to the transactions of these months. */
export function migrationDetailsOf(person: Person) {
  const { card } = formerCards(person);
  if (!card) return undefined;
  const last = card.transactions[0]?.transactionDateTime.slice(0, 7) ?? monthBefore(0);
  const [year, month] = last.split('-').map(Number);
  const before = formatDate(new Date(year, month - 2, 1), 'YYYY-MM');
  return {
    bank1TenantId: card.tenantId,
    bank1ProductCode: card.product,
    months: {
      first: { startDate: `${before}-01`, endDate: lastDayOf(before) },
      second: { startDate: `${last}-01`, endDate: lastDayOf(last) },
    },
  };
}

const isAbout = (card: FormerCard | undefined, headers: Headers): boolean =>
  headers.get('tenant-id') === String(card?.tenantId) && headers.get('product-code') === card?.product;

/** Returns the old card. Undefined if the request headers don't name the old card. */
export function oldCardOf(person: Person, headers: Headers): FormerCard | undefined {
  const { card } = formerCards(person);
  return isAbout(card, headers) && headers.get('source-tenant-id') === String(card?.tenantId)
    ? card
    : undefined;
}

/** Returns the closed fixed deposits of the old card. Undefined if the request headers don't name the old card. */
export function closedDepositsOf(person: Person, headers: Headers): ClosedDeposit[] | undefined {
  const { card } = formerCards(person);
  return isAbout(card, headers) ? card?.deposits : undefined;
}

export const oldPurchasesOf = (person: Person): Transaction[] => formerCards(person).card?.transactions ?? [];
