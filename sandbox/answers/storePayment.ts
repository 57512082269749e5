import { on, reply } from '../handlers';
import { goods, MIN_EMI_AMOUNT } from '../records/catalogue';
import { instalmentsOf } from '../records/emi';
import type { Person } from '../records/person';
import { usualPoints } from '../records/transaction';
import { perPerson } from '../state';

// Simulates the backend endpoints for the payment options in the app's store: points, EMIs and saved cards.

/** Value of a point in rupees. */
export const POINT_VALUE = 0.25;
export const MIN_POINTS = 100;
const PLAN = 'plan-9';

/** Customers can pay the full price of goods with points, but only 10 percent of the price of other products. */
on('useRewardPoints', 'GET', ({ person, query }) => ({
  totalAvailableRewardPoints: person.rewardPoints,
  minUsablePoints: MIN_POINTS,
  maxUsablePercentage: query.get('service') === 'PHYSICAL_GOODS' ? 100 : 10,
  rewardConversionFactor: POINT_VALUE,
}));

/** Returns the points that an order in the store earns. The points for goods are worth 10 percent of the price. */
export const pointsForOrder = (amount: number, itemNo: string | undefined): number =>
  goods.some((each) => each.itemNo === itemNo)
    ? Math.floor(amount / (10 * POINT_VALUE))
    : usualPoints(amount);

on<{ amount: number; itemNo: string }>('calculateStoreRewards', 'POST', ({ body }) => ({
  rewardType: 'POINTS',
  rewardValueInAmount: pointsForOrder(body.amount, body.itemNo),
}));

/**
 * Returns true if the customer can pay in EMIs. Add-on card holders can't, and neither can customers who owe nothing on
 * the card.
 */
export const mayPayInParts = ({ outstanding, product }: Person) =>
  outstanding > 0 && product.relationshipLevel === 0;

on<{ amount: number }>('storeEmiPlans', 'POST', ({ person, body }) => ({
  eligible: mayPayInParts(person) && body.amount >= MIN_EMI_AMOUNT,
  planDetails: [{ planId: PLAN, minTxnAmount: MIN_EMI_AMOUNT }],
}));

on<{ amount: number; planId: string }>('storeEmiDetails', 'POST', ({ body }) => {
  if (body.planId !== PLAN) return reply(404);
  const tenureList = [3, 6, 9, 12];
  const interest = { chargeTypeId: -1, amount: 1.5, amountType: '%', percentageRate: 'MPR' };
  const instlDetails = tenureList.map((tenure) => {
    const costs = instalmentsOf(body.amount, tenure);
    return { ...costs, charges: [...costs.charges, interest] };
  });
  return { instlDetails, tenureList, tenureUnit: 'M' };
});

/** Tokens of the customer's cards that are saved at the payment gateway. */
export const savedCards = perPerson((person) => (person.name === 'asha' ? ['tn-asha-1'] : []));

on('getPaymentTokens', 'POST', ({ person }) => ({
  tokens: savedCards(person).map((tokenNumber) => ({
    tokenNumber,
    gateway: 'arborpay',
    merchant: 'quorvel',
    status: 'ACTIVE',
  })),
}));
