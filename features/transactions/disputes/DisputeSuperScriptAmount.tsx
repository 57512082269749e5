import { MoneyComp, type MoneySize } from '../../../ui/money/MoneyComp';

/** Rupees, the paise raised; a dash where the amount isn't known. */
export const DisputeSuperScriptAmount = ({ amount, size = 'm' }: { amount?: number; size?: MoneySize }) => (
  <MoneyComp amount={amount ?? '₹ –'} size={size} />
);
