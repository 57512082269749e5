import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../core/errors/showErrorToast';
import { idAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { createQuery } from '../../core/requests/createQuery';
import { toast } from '../../platform/toast';
import { askBillSummary } from './askBillSummary';
import { billQueries } from './billQueries';
import { type BillSummary, billSummaryOf } from './billSummaryOf';

/** Data that identifies the customer's previous card. */
export interface MigrationDetails {
  bank1ProductCode?: string;
  bank1TenantId?: string | number;
  /** Months in which the customer has used the previous card. */
  months?: Record<string, { startDate: string; endDate: string }>;
}

/** Returns null if the customer had no previous card. */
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

/** Last bill with all its details, and a list of the earlier bills. */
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
