/*
 * Checks the two amount formatters side by side, then the component that draws an amount. The
 * first table gives both formatters the same input, so its rows show where they differ: in the
 * place of the minus sign, and in texts or missing values, which `getMoney` reads as numbers and
 * `convertToMoneyFormat` turns into "0.00".
 */
import { render, screen } from '@testing-library/react-native';
import { convertToMoneyFormat } from './convertToMoneyFormat';
import { getMoney } from './getMoney';
import { MoneyComp } from './MoneyComp';

test.each([
  [0, '₹ 0.00', '₹ 0.00'],
  [0.001, '₹ 0.00', '₹ 0.00'],
  [-0.001, '₹ 0.00', '₹ 0.00'],
  [999, '₹ 999.00', '₹ 999.00'],
  [-1234.5, '₹ -1,234.50', '-₹ 1,234.50'],
  [1234567, '₹ 12,34,567.00', '₹ 12,34,567.00'],
  [123456789.999, '₹ 12,34,56,790.00', '₹ 12,34,56,790.00'],
  ['500', '₹ 500.00', '0.00'],
  ['12,34,567.5', '₹ 12,34,567.50', '0.00'],
  [null, '₹ 0.00', '0.00'],
  [Number.NaN, '₹ –', '0.00'],
  // Invalid amount from the backend.
  [{} as string, '₹ –', '0.00'],
])(
  'the amount %p is formatted as %s by `getMoney` and as %s by `convertToMoneyFormat`',
  (amount, byGetMoney, byConvert) => {
    expect(getMoney(amount)).toBe(byGetMoney);
    expect(convertToMoneyFormat({ amount })).toBe(byConvert);
  },
);

test('if an amount is formatted without decimals, the paise are cut off instead of rounded', () => {
  expect(getMoney(1234.99, true)).toBe('₹ 1,234');
  expect(getMoney(250000, true, true)).toBe('2,50,000');
  expect(convertToMoneyFormat({ amount: 1234.99, showDecimal: false, showCurrencySymbol: false })).toBe(
    '1,234',
  );
  // A text isn't a number for `convertToMoneyFormat`, so the result is its fallback, here without
  // decimals.
  expect(convertToMoneyFormat({ amount: '500', showDecimal: false })).toBe('0');
});

// The last column lists the drawn texts in order. Rupees and paise are separate texts, so hiding
// the paise leaves one entry.
test.each([
  [1234567.5, {}, ['₹ 12,34,567', '.50']],
  ['', {}, ['₹ 0', '.00']],
  ['0.00', {}, ['₹ 0', '.00']],
  [-1234.5, {}, ['₹ -1,234', '.50']],
  [99.99, { hideSuperScript: true }, ['₹ 99']],
  [99.99, { hideCurrencySymbol: true }, [' 99', '.99']],
  [99.99, { textOnly: true }, ['₹ 99']],
  ['not known', {}, ['not known']],
  [Number.NaN, {}, ['–']],
])('`MoneyComp` shows the amount %p with the props %p as %p', (amount, props, texts) => {
  render(<MoneyComp amount={amount} {...props} />);
  // Also checks the space before the amount: a non-breaking space after "₹", and a normal space if "₹" is hidden.
  const drawn = screen.UNSAFE_getAllByType('Text' as never).map(({ props: { children } }) => children);
  expect(drawn).toEqual(texts.map((text) => text.replace('₹ ', '₹\u00a0')));
});

test('`MoneyComp` shows the paise in a smaller font than the rupees', () => {
  render(<MoneyComp amount={5} size={20} />);
  // `getByText` collapses whitespace by default, so the normal space here also matches the
  // non-breaking space after "₹".
  expect(screen.getByText('₹ 5')).toHaveStyle({ fontSize: 20 });
  expect(screen.getByText('.00')).toHaveStyle({ fontSize: 12 });
});
