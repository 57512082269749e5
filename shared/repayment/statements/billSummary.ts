import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { idAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createReading } from '../../../core/requests/createReading';
import { toast } from '../../../platform/toast';
import { billReadings } from '../../cardBill/billReadings';
import { askBillSummary } from './askBillSummary';
import { type BillSummary, billSummaryOf } from './billSummaryOf';

/** What the bill says of the card that the customer had before. */
export interface MigrationDetails {
  bank1ProductCode?: string;
  bank1TenantId?: string | number;
  /** Those in which the old card was used. */
  months?: Record<string, { startDate: string; endDate: string }>;
}

/** Null for a card that was always this one. */
function migrationDetailsOf(answer: unknown): MigrationDetails | null {
  const details = recordAt('migrationDetails', answer);
  if (!details) return null;
  const months = Object.entries(recordAt('months', details) ?? {}).flatMap(([name, month]) => {
    const startDate = textAt('startDate', month);
    const endDate = textAt('endDate', month);
    return startDate && endDate ? [[name, { startDate, endDate }]] : [];
  });
  return {
    bank1ProductCode: textAt('bank1ProductCode', details),
    bank1TenantId: idAt('bank1TenantId', details),
    months: months.length > 0 ? Object.fromEntries(months) : undefined,
  };
}

/** The last bill in full, and all before it. */
export const billSummary = createReading({
  request: () =>
    askBillSummary({
      validator: (answer): BillSummary & { migrationDetails: MigrationDetails | null } => ({
        ...billSummaryOf(answer),
        migrationDetails: migrationDetailsOf(answer),
      }),
    }).sendRequest(),
});
billReadings.push(billSummary);

const failures: Readonly<Record<number, string>> = { 400: 'Error Occurred', 500: 'Service Unavailable' };

/** For the page that shows it, which also says that it couldn't be read. */
export async function getCustomerBillSummary(): Promise<void> {
  try {
    await billSummary.readAgain();
  } catch (error) {
    if (isSessionExpired(error)) return;
    const status = statusOf(error);
    if (status === undefined)
      sendErrorToFirebase(`Error in getCustomerBillSummary in QuorvelStatement ${error}`);
    const text = status === undefined ? 'Error in Service' : failures[status];
    if (text) toast.show(text, 'long');
  }
}
