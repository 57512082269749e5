import { getFormattedDate } from '../../../../core/helpers/dates';
import type { CardMandate } from '../../../../shared/subscriptions/mandates/CardMandate';

/** Words in the place of a frequency that say nothing of when the next debit comes. */
const keysToOmit: readonly string[] = ['ASPRESENTED', 'AS_PRESENTED', 'ADHOC', 'ONDEMAND', 'ON_DEMAND'];

const isOmitted = (frequency: string) => keysToOmit.includes(frequency.toUpperCase());

const isSeveral = (interval: number | undefined): interval is number => (interval ?? 1) > 1;

/** "/m" for each month, "/3m" for every third; nothing where nobody knows. */
export function getTheFreqInt({ frequency = '', interval }: CardMandate): string {
  if (!frequency || isOmitted(frequency)) return '';
  return `/${isSeveral(interval) ? interval : ''}${frequency[0].toLowerCase()}`;
}

/** Null: there is nothing to say. */
function billingCycle({ frequency, interval }: CardMandate): string | null {
  if (!frequency || isOmitted(frequency) || isSeveral(interval)) return null;
  return frequency[0].toUpperCase() + frequency.slice(1).toLowerCase();
}

/** What is known of a mandate, beside its nickname. */
export const infoRows = (mandate: CardMandate) =>
  [
    {
      title: 'Started on',
      value: getFormattedDate({ date: mandate.startdate ?? Number.NaN, format: 'DD MMM, YYYY' }),
    },
    { title: 'Billing Cycle', value: billingCycle(mandate) },
  ].filter(({ value }) => value);
