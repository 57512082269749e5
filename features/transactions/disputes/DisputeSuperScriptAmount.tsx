import { MoneyComp, type MoneySize } from '../../../ui/money/MoneyComp';

/** Shows an amount in rupees, or a dash if the amount is unknown. */
export const DisputeSuperScriptAmount = ({ amount, size = 'm' }: { amount?: number; size?: MoneySize }) => (
  <MoneyComp amount={amount ?? '₹ –'} size={size} />
);
