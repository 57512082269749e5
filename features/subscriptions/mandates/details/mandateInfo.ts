import { getFormattedDate } from '../../../../core/helpers/dates';
import type { CardMandate } from '../../../../shared/subscriptions/mandates/CardMandate';

/** Frequencies that don't say when the next debit is due. */
const keysToOmit: readonly string[] = ['ASPRESENTED', 'AS_PRESENTED', 'ADHOC', 'ONDEMAND', 'ON_DEMAND'];

const isOmitted = (frequency: string) => keysToOmit.includes(frequency.toUpperCase());

const isSeveral = (interval: number | undefined): interval is number => (interval ?? 1) > 1;

/**
 * Formats the frequency of a mandate: "/m" for every month, "/3m" for every third month. Returns "" if the frequency is
 * unknown.
 */
export function getTheFreqInt({ frequency = '', interval }: CardMandate): string {
  if (!frequency || isOmitted(frequency)) return '';
  return `/${isSeveral(interval) ? interval : ''}${frequency[0].toLowerCase()}`;
}

/** Returns the billing cycle, such as "Monthly". Null if the frequency has no simple name. */
function billingCycle({ frequency, interval }: CardMandate): string | null {
  if (!frequency || isOmitted(frequency) || isSeveral(interval)) return null;
  return frequency[0].toUpperCase() + frequency.slice(1).toLowerCase();
}

export const infoRows = (mandate: CardMandate) =>
  [
    {
      title: 'Started on',
      value: getFormattedDate({ date: mandate.startdate ?? Number.NaN, format: 'DD MMM, YYYY' }),
    },
    { title: 'Billing Cycle', value: billingCycle(mandate) },
  ].filter(({ value }) => value);
