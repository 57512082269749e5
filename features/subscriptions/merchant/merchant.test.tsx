/*
 * Checks the subscription pages from the reward points calculation up to the payment. The first
 * two groups call the plain functions directly; the later tests render whole screens against the
 * sandbox backend, with a signed-in customer and single responses replaced where a failure is
 * needed. The merchant or plan has to be put into the store before a screen that depends on it is
 * rendered, because that screen would redirect otherwise.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AllSubscriptions from './AllSubscriptions';
import { merchantPageOf, merchantPlansOf } from './Merchant';
import { getOrderPayload, rewardConfigOf } from './rewardConfig';
import SubscriptionPayment from './SubscriptionPayment';
import SubscriptionPlans from './SubscriptionPlans';
import {
  chooseMerchant,
  choosePlan,
  type PlanToBuy,
  useMerchantSubscriptionStore,
} from './useMerchantSubscriptionStore';

// Replaces the native web view, which can't run under Jest, with a component that renders nothing.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

/**
 * Throws if no button or more than one button has the name, so a press also checks that the button
 * is there.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

describe('reward points for a subscription plan', () => {
  // For a price of 2000, 10 percent is ₹ 200, and at 0.25 rupees per point that takes 800 points.
  const offer = {
    totalAvailableRewardPoints: 4200,
    minUsablePoints: 100,
    maxUsablePercentage: 10,
    rewardConversionFactor: 0.25,
  };
  // One point below the minimum of 100, to test the boundary.
  const few = { ...offer, totalAvailableRewardPoints: 99 };
  // The expected values are eligibility, whether the section is shown, the number of points and
  // the final price. For 3500.5 the limit is 350.05, which would be 1400.2 points; 1400 whole
  // points are worth 350, which leaves 3150.5.
  test.each([
    ['uses as many points as allowed', 2000, true, offer, [true, true, 800, 1800]],
    ['is exact to the paisa', 3500.5, true, offer, [true, true, 1400, 3150.5]],
    ['is 0 if there are too few points', 2000, true, few, [false, true, 0, 2000]],
    ['is 0 if the plan accepts no points', 2000, false, offer, [false, false, 0, 2000]],
    ['is 0 if the points couldn’t be loaded', 2000, true, undefined, [false, false, 0, 2000]],
  ])(
    'the reward points discount on a subscription plan %s',
    (_, price, payWithRewardsEnabled, given, expected) => {
      const config = rewardConfigOf({ price, payWithRewardsEnabled }, given);
      const { eligibleForRewards, showRewardSection, maxUsablePoints, finalDiscountedPrice } = config;
      expect([eligibleForRewards, showRewardSection, maxUsablePoints, finalDiscountedPrice]).toEqual(
        expected,
      );
      // Passes false for the points, so the order must have the full price and 0 points even where
      // the config would allow 800.
      const order = getOrderPayload({ itemNo: 'mb', planId: 'y', price } as PlanToBuy, config, false);
      expect(order).toMatchObject({ amount: price, payWithRewardPoints: 0 });
    },
  );
});

describe('subscription merchants from the backend', () => {
  test('if the backend doesn’t return the number of pages, the list of subscription merchants ends after the first page', () => {
    // The numeric id becomes a string, and the entry without an id is left out.
    expect(merchantPageOf({ itemList: [{ itemNo: 1, name: 'A' }, { name: 'B' }] })).toEqual({
      rows: [{ itemNo: '1', name: 'A', merchantIconUrl: undefined }],
      numberOfPages: 0,
    });
    expect(() => merchantPageOf({})).toThrow('keys missing in merchant subscription api store');
  });

  test('the response for a subscription merchant is invalid if it contains no plans', () => {
    // A merchant needs neither a logo nor a description.
    const merchant = { name: 'A' };
    expect(() => merchantPlansOf({ ...merchant, plans: [] })).toThrow('no plans of merchant');
    // A price that isn't a number is read as no price. The plan can still be listed, but
    // `choosePlan` refuses it and leaves the store untouched.
    const read = merchantPlansOf({ ...merchant, plans: [{ name: 'Free?', price: 'ask us' }] });
    expect(choosePlan('a', read, read.plans[0])).toBe(false);
    expect(useMerchantSubscriptionStore.getState().currentPlanData).toBeUndefined();
  });
});

test('the list of merchants with subscriptions is loaded again each time the customer opens it', async () => {
  await signInAs('asha');
  const { navigation } = renderScreen(AllSubscriptions);
  await screen.findByText('Music Box');
  // Delays the answer for Music, so that it arrives after the customer has moved on to Crafts.
  mockNextResponse({ key: 'getProductList', delayMs: 300 });
  fireEvent.press(screen.getByRole('tab', { name: 'Music' }));
  fireEvent.press(screen.getByRole('tab', { name: 'Crafts' }));
  await screen.findByText("Looks like you haven't bought anything yet");
  // Waits longer than the 300 ms delay. The late answer has arrived by then and must not replace
  // the empty Crafts list.
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(screen.queryByText('Music Box')).toBeNull();

  await act(async () => navigation.navigate('HomeScreen'));
  await act(async () => navigation.push('StatusScreen'));
  await screen.findByText('Music Box');
  // The query has no category code, so the new visit starts with all merchants and not with the
  // Crafts tab that was open before.
  expect(requests('getProductList').at(-1)?.query).toEqual({
    service: 'SUBSCRIPTION',
    page: '0',
    size: '20',
  });
});

test('a customer who goes back and selects another subscription plan buys that plan', async () => {
  await signInAs('asha');
  chooseMerchant('mb');
  const { navigation } = renderScreen(SubscriptionPlans, undefined, ['SubscriptionPayment']);
  await screen.findByText('Choose Plan');
  press('Buy Now');
  await screen.findByText('SubscriptionPayment');
  // The store still holds the first plan at this point. The second purchase has to overwrite it.
  await act(async () => navigation.goBack());
  fireEvent.press(screen.getByRole('radio', { name: /Yearly/ }));
  press('Buy Now');
  expect(useMerchantSubscriptionStore.getState().currentPlanData).toMatchObject({
    price: 2000,
    itemNo: 'mb',
  });
});

/** Opens the payment page for a plan of ₹ 2,000, of which reward points pay ₹ 200. */
async function openPayment() {
  // Returned to the tests so that they can change the customer's balance on the backend while the
  // page is open.
  const asha = await signInAs('asha');
  chooseMerchant('mb');
  const plan = { name: 'Yearly', price: 2000, payWithRewardsEnabled: true, planId: 'mb-yearly' };
  const merchant = merchantPlansOf({ name: 'Music Box', iconUrl: 'a', shortDescription: 'a', plans: [plan] });
  choosePlan('mb', merchant, merchant.plans[0]);
  renderScreen(SubscriptionPayment, undefined, ['VoucherOrderDetails', 'OrderHistory']);
  // This price appears only after the points have loaded and the switch has turned on, so the
  // tests never pay too early.
  await screen.findByText('₹ 1,800.00');
  return asha;
}

test('if reward points expire before a subscription plan is paid, the page shows the new price', async () => {
  const asha = await openPayment();
  // The page still counts on 800 points, so the order is refused. After the reload, 400 points are
  // worth ₹ 100, which gives the price of ₹ 1,900.00.
  asha.rewardPoints = 400;
  press('Proceed to Pay');
  await screen.findByText('You don’t have enough points');
  await screen.findByText('₹ 1,900.00');
});

test('if the payment for a subscription plan is refused, the page stays open and shows the reason', async () => {
  await openPayment();
  // The request itself succeeds with status 200; `status: false` in the body is what makes it a
  // refusal with a reason to show.
  mockNextResponse({
    key: 'createOrder',
    status: 200,
    body: { status: false, message: 'Your card is locked' },
  });
  press('Proceed to Pay');
  await screen.findByText('Your card is locked');
  expect(requests('createOrder')[0].body).toMatchObject({
    service: 'STORE',
    itemNo: 'mb',
    planId: 'mb-yearly',
    amount: 2000,
    payWithRewardPoints: 800,
  });
  // Closing this note keeps the payment page open, which the second attempt below relies on.
  press('Close');

  // After a lost response, the customer can't pay again, because the order may have used their reward points.
  mockNextResponse({ key: 'createOrder', status: 0 });
  press('Proceed to Pay');
  await screen.findByText('We’re checking your payment');
  press('See My Purchases');
  // Closing the note about an unknown result has to leave the payment page for the purchases.
  await waitFor(() => screen.getByText('OrderHistory'));
});
