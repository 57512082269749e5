/*
 * Checks the rules for raising a limit that blocks a purchase: which typed amounts are accepted,
 * which amount is proposed, and which request body results. The validation and proposal tests
 * depend on the shared `GLOBAL_DATA.cardLimit`, so they set the credit limit themselves.
 */
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { checkForLimit, getTransactionLimit, limitName, proposedLimit } from './transactionLimit';

// Paise are dropped before the comparison: 1234.90 counts as 1234, which is below 1234.50.
test.each([
  ['1,240', ''],
  ['1234.90', 'Amount should be greater than 1234.50'],
  ['1240.50', ''],
  ['1,00,000', ''],
  ['1200', 'Amount should be greater than 1234.50'],
  ['', 'Amount should be greater than 1234.50'],
])('typing "%s" as the new limit for a purchase shows the error "%s"', (value, errorMsg) => {
  GLOBAL_DATA.cardLimit[0] = 150_000;
  expect(checkForLimit(value, 1234.5)).toEqual({ value, errorMsg, isError: errorMsg !== '' });
});

test('the customer can’t set a transaction limit above their credit limit', () => {
  expect(checkForLimit('99999999', 1234.5).isError).toBe(true);
  // An unknown credit limit counts as 0, so the proposal of 1240 is cut to 0, below the minimum.
  expect(proposedLimit(1234.5)).toBeUndefined();
  GLOBAL_DATA.cardLimit[0] = 149_999;
  const tooHigh = 'Limit amount cannot be more than ₹ 1,49,999';
  expect(checkForLimit('99999999', 1234.5)).toMatchObject({ isError: true, errorMsg: tooHigh });
  // 149,998 rounds up to 150,000 and is cut to the credit limit, which still covers it. 160,000
  // exceeds the credit limit.
  expect([proposedLimit(1234.5), proposedLimit(149_998), proposedLimit(160_000)]).toEqual([
    '1240',
    '149999',
    undefined,
  ]);
});

// AMOUNT_LIMIT has no entry in `names` and gets the fallback text.
test.each([
  ['AMOUNT_LIMIT', 'per transaction limit'],
  ['INTERNATIONAL_LIMIT', 'limit for online payments abroad'],
])('the card limit type %s is shown as “%s”', (transactionLimitType, name) =>
  expect(limitName({ transactionLimitType })).toBe(name),
);

const domestic = { domesticTransactionLimits: { ecomLimit: 2000 } };
const international = { internationalTransactionLimits: { ecomLimit: 2000 } };

// For a channel limit, `amountLimit` is added only if 2000 exceeds the current value, so not at
// exactly 2000.
test.each([
  ['AMOUNT_LIMIT', 1000, { amountLimit: 2000 }],
  ['AMOUNT_DOMESTIC_LIMIT', 1000, { transactionLimits: domestic, amountLimit: 2000 }],
  ['AMOUNT_INTERNATIONAL_LIMIT', 1000, { transactionLimits: international, amountLimit: 2000 }],
  ['DOMESTIC_LIMIT', 1000, { transactionLimits: domestic, amountLimit: 2000 }],
  ['DOMESTIC_LIMIT', 2000, { transactionLimits: domestic }],
  ['INTERNATIONAL_LIMIT', 5000, { transactionLimits: international }],
  ['SOMETHING_ELSE', 1000, null],
])(
  'for a payment of ₹ 2,000, the app raises only the limits that are too low (declined by %s, limit per transaction: %d)',
  (transactionLimitType, amountLimit, reqBody) => {
    const built = getTransactionLimit(2000, { transactionLimitType, amountLimit });
    expect(built).toEqual({ isSuccess: reqBody !== null, reqBody });
  },
);

test('a transaction limit that isn’t a number is never sent', () => {
  // `NaN > 0` is false, so even a known limit type yields no body.
  expect(getTransactionLimit(Number.NaN, { transactionLimitType: 'AMOUNT_LIMIT' }).reqBody).toBeNull();
});
