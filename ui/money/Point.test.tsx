/*
 * Passes transactions to `Point.getBonusData` and compares the logo, the total and the points of
 * each type with the expected values. A second test covers missing lists and invalid input.
 */
import type { MoneyCompProps } from './MoneyComp';
import { Point } from './Point';

const REGULAR = 'REWARDS_FINANCIAL';
const BONUS = 'REWARDS_NON_TRANSACTIONAL';
/**
 * The points are `unknown` so that a list can mix texts and numbers, such as '10' and 5, which
 * must add up to 15.
 */
const earned = (...list: [string, unknown][]) => list.map(([pointType, points]) => ({ pointType, points }));
/**
 * Base transaction for the table. The rows for pending purchases and refunds override one field
 * each.
 */
const settled = { state: 'Settled', type: 'debit', pointsSettled: true };
const { single, double, singleCredit, doubleCredit } = Point.pointLogos;
/**
 * Reads the amount from the props of the element that `getComp` returns, without rendering it,
 * because `points` has no getter.
 */
const shown = (point: Point | null) => [
  (point?.getComp().props as MoneyCompProps | undefined)?.amount,
  point?.state,
];

test.each([
  [
    'two entries of regular points and one of bonus points',
    settled,
    earned([REGULAR, '10'], [BONUS, 20], [REGULAR, 5]),
    double,
    35,
    [
      ['Regular Points', 15, 'settled'],
      ['Bonus Points', 20, 'settled'],
    ],
  ],
  [
    'regular points only',
    settled,
    earned([REGULAR, 10], [REGULAR, 5]),
    single,
    15,
    [['Regular Points', 15, 'settled']],
  ],
  ['no points', settled, [], single, 0, []],
  [
    'a pending purchase',
    { ...settled, state: 'Pending' },
    earned([REGULAR, 3], [BONUS, 4]),
    double,
    7,
    [
      ['Regular Points', 3, 'notSettled'],
      ['Bonus Points', 4, 'settled'],
    ],
  ],
  [
    'no data about the state of the points',
    { state: 'Settled' },
    earned([REGULAR, 3]),
    single,
    3,
    [['Regular Points', 3, 'notSettled']],
  ],
  [
    'a refund',
    { ...settled, type: 'credit' },
    earned([REGULAR, 3]),
    singleCredit,
    3,
    [['Regular Points', 3, 'credit']],
  ],
  [
    'a refund with a bonus',
    { ...settled, type: 'credit' },
    earned([REGULAR, 3], [BONUS, 4]),
    doubleCredit,
    7,
    [
      ['Regular Points', 3, 'credit'],
      ['Bonus Points', 4, 'settled'],
    ],
  ],
])(
  '`Point` calculates the reward points of a transaction: %s',
  (_, transaction, pointsEarned, logo, total, kinds) => {
    const data = Point.getBonusData({ ...transaction, pointsEarned });
    // `toBe` compares identity. This works because `Point` creates each logo once and returns the
    // same element every time.
    expect(data.logo).toBe(logo);
    expect(shown(data.transViewPoint)[0]).toBe(total);
    // Each expected entry holds text, amount and state. In a pending purchase, regular points are
    // "notSettled", but bonus points stay "settled".
    expect(data.points.map((point) => [point.text, ...shown(point)])).toEqual(kinds);
  },
);

test('a transaction without a list of reward points shows no points', () => {
  expect(Point.getBonusData({ pointsEarned: 'many' }).showPoints).toBe(false);
  for (const points of [-5, 'a', Number.NaN, undefined])
    expect(shown(new Point(points))).toEqual([0, 'default']);
  // An unknown state is ignored, so the initial "default" remains.
  expect(new Point(5, { state: 'gone' }).state).toBe('default');
});
