import { formatDate } from '../../core/helpers/dates';
import { bill } from '../records/bill';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { transaction } from '../records/transaction';
import { perPerson } from '../state';

// A card that was moved here from another bank keeps its history there.

const TENANT = 4;
const PRODUCT = 'QVO';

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

const cardOf = perPerson((person) => {
  if (person.name !== 'manju') return undefined;
  const [last, before] = [monthBefore(3), monthBefore(4)];
  const spent = (id: number, day: string, merchant: string, amount: number) =>
    transaction({
      transactionId: `3999000241${id}`,
      transactionDateTime: `${day}T12:10:00`,
      merchant,
      amount,
      eligibleForRedemption: false,
    });
  return {
    bill: bill({ statementState: 'FULLY_PAID', tad: 6150, repayments: 6150, dueDate: daysFromNow(-80) }),
    transactions: [
      spent(11, `${last}-18`, 'Western Ghats Outdoors', 4120.5),
      spent(12, `${last}-04`, 'Annapurna Stores', 899),
    ],
    /** As the new card's bill names them. Nothing was bought in the first one. */
    migrationDetails: {
      bank1TenantId: TENANT,
      bank1ProductCode: PRODUCT,
      months: {
        first: { startDate: `${before}-01`, endDate: lastDayOf(before) },
        second: { startDate: `${last}-01`, endDate: lastDayOf(last) },
      },
    },
  };
});

export const migrationDetailsOf = (person: Person) => cardOf(person)?.migrationDetails;

/** The old card, where a request speaks in its name. */
export const oldCardOf = (person: Person, headers: Headers) =>
  headers.get('source-tenant-id') === String(TENANT) &&
  headers.get('tenant-id') === String(TENANT) &&
  headers.get('product-code') === PRODUCT
    ? cardOf(person)
    : undefined;

export const oldPurchasesOf = (person: Person) => cardOf(person)?.transactions ?? [];
