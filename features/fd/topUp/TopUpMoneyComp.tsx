import { MoneyComp, type MoneyCompProps } from '../../../ui/money/MoneyComp';

const sizes = { xsmall: 'xs', small: 's', big: 'xl' } as const;

interface TopUpMoneyCompProps extends Pick<MoneyCompProps, 'amount' | 'animated'> {
  size: keyof typeof sizes;
}

/** Shows an amount of money on the pages for an FD top-up. An unknown amount is shown as ₹ 0. */
export const TopUpMoneyComp = ({ amount, size, animated }: TopUpMoneyCompProps) => (
  <MoneyComp amount={amount ?? 0} size={sizes[size]} fontStyle="bold" animated={animated} />
);
