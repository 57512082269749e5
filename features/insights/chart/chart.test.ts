/*
 * Checks the calculations behind the spending chart without rendering it: the vertical scale, the
 * path of the curve and the division of a month into parts. The dates are fixed and today is
 * passed in, so the results don't depend on the day of the test run.
 */
import { monthBack } from '../../../core/helpers/monthsBack';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { chartScale } from './chartScale';
import { monotoneCurve } from './monotoneCurve';
import { spendSeries } from './spendSeries';

// Each row has the curve's amounts, the lowest and highest amount in the chart, the expected
// limits of the scale, and an amount with its expected place. In the second row, 5250 is halfway
// from 500 to 10000, so it is placed at 500 + 80 / 2 = 540. In the fourth row, 9000 / 3000 = 3 is
// just above the limit of 2.9, so nothing is compressed.
test.each([
  ['a refund far above the spends', [100, 500], [100, 10000], [100, 580], [10000, 580]],
  ['an amount halfway to that refund', [100, 500], [100, 10000], [100, 580], [5250, 540]],
  ['equal amounts above a smaller one', [300, 300], [50, 300], [240, 300], [50, 240]],
  ['a refund near the spends', [0, 9000], [0, 12000], [0, 12000], [12000, 12000]],
  ['a single point', [700], [700, 700], [700, 700], [700, 700]],
])(
  'the vertical scale of the spending chart is correct for %s',
  (_, dataArray, [yMin, yMax], [min, max], [amount, place]) => {
    const scale = chartScale({ dataArray, yMin, yMax });
    expect(scale).toMatchObject({ min, max });
    expect(scale.placeOf(amount)).toBe(place);
  },
);

test('the curve of the spending chart stays between the smallest and the largest amount in the chart', () => {
  const heights = [0, 100, 100, 20, 90].map((y, x) => ({ x: x * 10, y }));
  const numbers =
    monotoneCurve(heights)
      .match(/-?[\d.]+/g)
      ?.map(Number) ?? [];
  // The path alternates x and y, so odd indexes are heights. These include control points, which
  // is enough, because a Bézier curve never leaves the area between its control points.
  const drawn = numbers.filter((_, index) => index % 2 === 1);
  expect([Math.min(...drawn), Math.max(...drawn)]).toEqual([0, 100]);
  expect(monotoneCurve([{ x: 1, y: 2 }])).toBe('M1 2');
});

const february = monthBack(0, new Date(2024, 1, 12));
/**
 * The details come last, so they can replace the default type "debit".
 */
const on = (day: string, amount: number | undefined, details: CardTransaction = {}): CardTransaction => ({
  transactionDateTime: `2024-02-${day}T10:00:00`,
  amount,
  type: 'debit',
  ...details,
});

test('the spending chart divides a month into six periods and shows the spends, refunds and repayments of each period', () => {
  // The last transaction has no date, so it belongs to no part and is left out.
  const data = [
    on('01', 100.2),
    on('05', 50),
    on('07', 900, { type: 'credit' }),
    on('11', 40),
    on('12', 5000, { type: 'credit', repayment: true }),
    // A conversion to EMIs is a credit too, but the customer hasn't paid anything yet.
    on('12', 7500, { type: 'credit', repayment: true, category: 'EMI' }),
    // EMI payments don't count as spends, because the purchase itself has already been counted.
    on('12', 2200, { repayment: true }),
    on('12', 70, { state: 'Reversed' }),
    on('12', undefined),
    { amount: 9 },
  ];
  // 12 February is in the third part, so its 40 is repeated in the three later parts.
  const series = spendSeries({ ...february, data }, 'Spends', new Date(2024, 1, 12));
  expect(series).toMatchObject({ dataArray: [150, 0, 40, 40, 40, 40], trimFrom: 2, yMin: 0, yMax: 5000 });
  expect(series.xLabels.at(-1)).toBe('26–29');
  expect([...series.repRefMap]).toEqual([
    [1, { refund: 900, repayment: 0, common: false }],
    [2, { refund: 0, repayment: 5000, common: true }],
  ]);
  // In March, February is over, so the 5000 isn't repeated.
  expect(spendSeries({ ...february, data }, 'Repayments', new Date(2024, 2, 1))).toMatchObject({
    dataArray: [0, 0, 5000, 0, 0, 0],
    trimFrom: -1,
  });
});
