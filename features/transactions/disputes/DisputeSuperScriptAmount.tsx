/*
 * Shows a dispute's amount, or a rupee sign with a dash if it is missing.
 */
import { MoneyComp, type MoneySize } from '../../../ui/money/MoneyComp';

export const DisputeSuperScriptAmount = ({ amount, size = 'm' }: { amount?: number; size?: MoneySize }) => (
  <MoneyComp amount={amount ?? '₹ –'} size={size} />
);
