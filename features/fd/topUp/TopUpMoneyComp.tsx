import { MoneyComp, type MoneyCompProps } from '../../../ui/money/MoneyComp';

const sizes = { xsmall: 'xs', small: 's', big: 'xl' } as const;

interface TopUpMoneyCompProps extends Pick<MoneyCompProps, 'amount' | 'animated'> {
  size: keyof typeof sizes;
}

/** An amount on the pages of a top-up: 0 where none is known. */
export const TopUpMoneyComp = ({ amount, size, animated }: TopUpMoneyCompProps) => (
  <MoneyComp amount={amount ?? 0} size={sizes[size]} fontStyle="bold" animated={animated} />
);
