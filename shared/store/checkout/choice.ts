import { sumRupees } from '../../../core/helpers/money';
import { getMoney } from '../../../ui/money/getMoney';
import { instalmentText } from '../emi/instalmentText';
import type { InstalmentOption } from '../emi/storeEmi';
import { type PointsOffer, valueOfPoints } from '../points/pointsOffer';

/** Payment option that the customer has selected: full payment, with or without reward points, or EMIs. */
export type Choice =
  | { by: 'fullAmount'; points?: { count: number; offer: PointsOffer } }
  | { by: 'emi'; option: InstalmentOption };

export interface PaymentRow {
  title: string;
  value: number;
  /** True if the value is subtracted from the total, as reward points are. */
  isDeducted?: boolean;
}

function rowsOf(choice: Choice): (PaymentRow | undefined)[] {
  if (choice.by === 'fullAmount') {
    if (!choice.points) return [];
    const { count, offer } = choice.points;
    const title = `Reward Points (${getMoney(count, true, true)})`;
    return [{ title, value: valueOfPoints(count, offer), isDeducted: true }];
  }
  const { interest, rate, processingFee, taxes } = choice.option;
  const row = (title: string, value: number | undefined) =>
    value === undefined ? undefined : { title: ` + ${title}`, value };
  return [
    row(rate ? `Interest Charges @ ${rate}` : 'Interest Charges', interest),
    row('Processing Fees', processingFee),
    row('Taxes (GST)', taxes || undefined),
  ];
}

export function getPaymentDetails(amount: number, choice: Choice) {
  const rows = [{ title: 'Total amount', value: amount }, ...rowsOf(choice)].filter(
    (row): row is PaymentRow => row !== undefined,
  );
  const totalAmount = sumRupees(rows.map(({ value, isDeducted }) => (isDeducted ? -value : value)));
  return { paymentDetails: rows, totalAmount };
}

/** Returns the text of the "Buy" button, with the total amount or the monthly EMI. */
export const getBtnText = (amount: number, choice: Choice): string =>
  `Buy For ${choice.by === 'emi' ? instalmentText(choice.option) : getMoney(getPaymentDetails(amount, choice).totalAmount)}`;

/** Returns the order fields that contain the selected payment option. */
export function getOrderCreationData(choice: Choice) {
  if (choice.by === 'fullAmount')
    return { emiVisible: false, payWithRewardPoints: choice.points?.count ?? 0 };
  const { planId, tenure, tenureUnit: tenureType } = choice.option;
  const emiInfo = { planId, duration: { tenure, tenureType } };
  return { emiVisible: true, payWithRewardPoints: 0, emiInfo };
}
