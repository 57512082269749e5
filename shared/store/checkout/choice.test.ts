/*
 * Checks with worked amounts that the price rows, the total, the button text and the order fields
 * follow from one `Choice`, and that the limit on reward points holds at its edges. The tests
 * share one offer and one EMI plan and vary them by copying, so no test changes the data of
 * another.
 */
import { getMaxUsablePoints, type PointsOffer } from '../points/pointsOffer';
import { type Choice, getBtnText, getOrderCreationData, getPaymentDetails } from './choice';

const offer: PointsOffer = {
  totalAvailableRewardPoints: 4200,
  minUsablePoints: 100,
  maxUsablePercentage: 10,
  rewardConversionFactor: 0.25,
};
const option = {
  planId: 'plan-9',
  instalmentAmount: 2120.4,
  tenure: 3,
  tenureUnit: 'M',
  rate: '1.5 % p.m.',
  interest: 120,
  processingFee: 199,
  taxes: 57.42,
};
/**
 * Leaves out `isDeducted`, so a deduction shows only in the total at the end.
 */
const lines = (amount: number, choice: Choice) => {
  const { paymentDetails, totalAmount } = getPaymentDetails(amount, choice);
  return [...paymentDetails.map(({ title, value }) => `${title}: ${value}`), totalAmount];
};

test('the price details and the "Buy" button of the checkout depend on the selected payment option', () => {
  const inFull: Choice = { by: 'fullAmount' };
  expect(lines(2000, inFull)).toEqual(['Total amount: 2000', 2000]);
  expect(getBtnText(2000, inFull)).toBe('Buy For ₹ 2,000.00');
  expect(getOrderCreationData(inFull)).toEqual({ emiVisible: false, payWithRewardPoints: 0 });

  // 1,001 points at ₹ 0.25 are worth ₹ 250.25, and 2000.1 - 250.25 = 1749.85.
  const withPoints: Choice = { by: 'fullAmount', points: { count: 1001, offer } };
  expect(lines(2000.1, withPoints)).toEqual([
    'Total amount: 2000.1',
    'Reward Points (1,001): 250.25',
    1749.85,
  ]);
  expect(getBtnText(2000.1, withPoints)).toBe('Buy For ₹ 1,749.85');
  expect(getOrderCreationData(withPoints)).toEqual({ emiVisible: false, payWithRewardPoints: 1001 });

  // The total adds the charges: 6000 + 120 + 199 + 57.42 = 6376.42. The button shows the
  // instalment instead, with 2120.4 shortened to whole rupees.
  const byEmi: Choice = { by: 'emi', option };
  expect(lines(6000, byEmi)).toEqual([
    'Total amount: 6000',
    ' + Interest Charges @ 1.5 % p.m.: 120',
    ' + Processing Fees: 199',
    ' + Taxes (GST): 57.42',
    6376.42,
  ]);
  expect(getBtnText(6000, byEmi)).toBe('Buy For ₹ 2,120 x 3 m');
  expect(getOrderCreationData(byEmi)).toEqual({
    emiVisible: true,
    payWithRewardPoints: 0,
    emiInfo: { planId: 'plan-9', duration: { tenure: 3, tenureType: 'M' } },
  });
});

test('if the costs of an EMI plan are unknown, the checkout’s price details don’t show them', () => {
  // Zero taxes count as unknown, so that row disappears like those whose fields are absent.
  const { rate: _, interest: _interest, processingFee: _fee, ...rest } = option;
  expect(lines(6000, { by: 'emi', option: { ...rest, taxes: 0 } })).toEqual(['Total amount: 6000', 6000]);
});

// In the first case, 10 % of ₹ 2,000 is ₹ 200, which is 800 points at ₹ 0.25 each and less than
// the balance of 4,200.
test.each([
  [2000, {}, 800],
  [2000, { totalAvailableRewardPoints: 500.7 }, 500],
  [2000, { maxUsablePercentage: 0 }, 0],
  [2000, { totalAvailableRewardPoints: -20 }, 0],
  // 0.07 can't be represented exactly as a binary number.
  [100, { maxUsablePercentage: 7, rewardConversionFactor: 0.07 }, 100],
])(
  'for a price of ₹ %s and the terms %o, the customer can use at most %s reward points',
  (price, terms, points) => {
    expect(getMaxUsablePoints(price, { ...offer, ...terms })).toBe(points);
  },
);
