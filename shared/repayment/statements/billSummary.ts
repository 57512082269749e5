import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { idAt, objectAt, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createQuery } from '../../../core/requests/createQuery';
import { toast } from '../../../platform/toast';
import { billQueries } from '../../cardBill/billQueries';
import { askBillSummary } from './askBillSummary';
import { type BillSummary, billSummaryOf } from './billSummaryOf';

/** Data about the customer's previous card. */
export interface MigrationDetails {
  bank1ProductCode?: string;
  bank1TenantId?: string | number;
  /** Months in which the previous card was used. */
  months?: Record<string, { startDate: string; endDate: string }>;
}

/** Returns null if the customer has had no other card. */
function migrationDetailsOf(answer: unknown): MigrationDetails | null {
  const details = objectAt('migrationDetails', answer);
  if (!details) return null;
  const months = Object.entries(objectAt('months', details) ?? {}).flatMap(([name, month]) => {
    const startDate = stringAt('startDate', month);
    const endDate = stringAt('endDate', month);
    return startDate && endDate ? [[name, { startDate, endDate }]] : [];
  });
  return {
    bank1ProductCode: stringAt('bank1ProductCode', details),
    bank1TenantId: idAt('bank1TenantId', details),
    months: months.length > 0 ? Object.fromEntries(months) : undefined,
  };
}

/** Last bill with all details, and the earlier bills. */
export const billSummary = createQuery({
  request: () =>
    askBillSummary({
      validator: (answer): BillSummary & { migrationDetails: MigrationDetails | null } => ({
        ...billSummaryOf(answer),
        migrationDetails: migrationDetailsOf(answer),
      }),
    }).sendRequest(),
});
billQueries.push(billSummary);

const failures: Readonly<Record<number, string>> = { 400: 'Error Occurred', 500: 'Service Unavailable' };

/** Refetches the bills for the statement page, and shows a toast if the request fails. */
export async function getCustomerBillSummary(): Promise<void> {
  try {
    await billSummary.refetch();
  } catch (error) {
    if (isSessionExpired(error)) return;
    const status = httpStatusOf(error);
    if (status === undefined)
      sendErrorToFirebase(`Error in getCustomerBillSummary in QuorvelStatement ${error}`);
    const text = status === undefined ? 'Error in Service' : failures[status];
    if (text) toast.show(text, 'long');
  }
}
