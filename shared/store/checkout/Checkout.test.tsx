/*
 * Tests the checkout screen with the sandbox's test customers and with prepared responses.
 * `openCheckout` signs in and renders, while `showCheckout` just renders, for tests that load data
 * between the two steps. The tests press options as a customer would and then compare the order
 * data that the screen passes to `getNextState` with what it shows.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { storeEmi } from '../emi/storeEmi';
import type { OrderData } from '../payment/orderBody';
import { pointsOffer } from '../points/pointsOffer';
import Checkout from './Checkout';

async function openCheckout(order: object, name = 'asha') {
  await signInAs(name);
  return showCheckout(order);
}

async function showCheckout(order: object) {
  // Collects the order data of each press on the buy button. `buy` returns the latest entry, so a
  // test can buy several times and change the choice in between.
  const decided: OrderData[] = [];
  // `order` comes last and overrides these defaults. With the defaults alone, the test customer
  // asha starts with EMIs selected.
  const options = { service: 'VOUCHER', itemNo: '103', amount: 6000, rewardPoints: 120, ...order };
  renderScreen(() => (
    <Checkout
      options={options}
      getNextState={(data) => decided.push(data)}
      onBackPress={() => {}}
      isOrdering={false}
    />
  ));
  // While the checkout loads, the button says "Buy Now", so finding "Buy For" means that loading
  // has ended.
  const button = await screen.findByRole('button', { name: /^Buy For/ });
  const buy = async () => {
    // Looks the button up again for each press, because its label changes with the choice.
    await act(async () => fireEvent.press(screen.getByRole('button', { name: /^Buy For/ })));
    return decided.at(-1);
  };
  return { button, buy };
}
const radio = (name: RegExp) => screen.getByRole('radio', { name });
const choose = (name: RegExp) => act(async () => fireEvent.press(radio(name)));

test('if the customer switches from EMIs to full payment in the checkout, the order contains no EMI plan', async () => {
  const { buy } = await openCheckout({});
  // From ₹ 5,000, EMIs are preselected.
  expect(radio(/^Pay in EMIs/)).toBeChecked();
  // The plan picked here costs 6 x ₹ 1,053 = ₹ 6,318 in total for an order of ₹ 6,000.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Choose Tenure' })));
  await choose(/^₹ 1,053 x 6 m/);
  // The selected option stays enabled for screen readers, and pressing it again changes nothing.
  expect(radio(/^Pay in EMIs/)).toBeEnabled();
  await choose(/^Pay in EMIs/);
  expect(await buy()).toMatchObject({ emiInfo: { duration: { tenure: 6 } }, payWithRewardPoints: 0 });

  await choose(/^Pay Full Amount/);
  fireEvent.press(await screen.findByRole('checkbox', { name: /2400 Reward Points/ }));
  // The 2400 points take ₹ 600 off ₹ 6,000, so a point is worth ₹ 0.25 here.
  expect(screen.getByRole('button', { name: 'Buy For ₹ 5,400.00' })).toBeTruthy();
  expect(await buy()).toMatchObject({ emiVisible: false, payWithRewardPoints: 2400 });

  // Points can't be combined with EMIs, so switching to EMIs clears them.
  await choose(/^Pay in EMIs/);
  expect(await buy()).toMatchObject({ emiVisible: true, payWithRewardPoints: 0 });
  await choose(/^Pay Full Amount/);
  const full = await buy();
  expect(full).toMatchObject({ emiVisible: false, payWithRewardPoints: 0 });
  // `toMatchObject` ignores additional fields, so the absence of the plan chosen earlier needs its
  // own check.
  expect(full).not.toHaveProperty('emiInfo');
});

test('the checkout of a home-service plan doesn’t accept reward points', async () => {
  const { buy } = await openCheckout({ service: 'FACILITIES', itemNo: '301', amount: 1499 });
  expect(screen.queryByRole('checkbox', { name: /Reward Points/ })).toBeNull();
  expect(await buy()).toMatchObject({ payWithRewardPoints: 0 });
});

test('in the store checkout, the selected payment option stays selected after the EMI plans have loaded', async () => {
  await signInAs('asha');
  // The delay keeps the EMI plans away long enough to see the screen before they arrive.
  mockNextResponse({ key: 'storeEmiPlans', delayMs: 1500 });
  const { buy } = await openCheckout({ itemNo: '104' });
  expect(radio(/^Pay Full Amount/)).toBeChecked();
  // While the plans load, a placeholder stands in for the EMI row and `radio` throws, so `waitFor`
  // tries again until the row exists.
  await waitFor(() => expect(radio(/^Pay in EMIs/)).not.toBeChecked());
  // The order of the rows must hold too: the late EMI row appears below full payment and doesn't
  // push it down.
  expect(screen.getAllByRole('radio').map((each) => each.props.accessibilityLabel)).toEqual([
    'Pay Full Amount',
    'Pay in EMIs, Choose an EMI Plan  |  Pay in parts',
  ]);
  expect(await buy()).toMatchObject({ emiVisible: false });
});

// ₹ 1,000 is below the ₹ 1,500 that the first message asks for. In the second case the customer is
// the reason, not the amount. Both times the row stays visible but disabled.
test.each([
  ['asha', 1000, 'Buy ₹ 1,500.00 worth voucher to pay via EMI'],
  ['pooja', 2000, 'Not eligible for EMI'],
])('the checkout explains why the test customer %s can’t pay ₹ %s in EMIs', async (name, amount, why) => {
  await openCheckout({ amount }, name);
  expect(screen.getByText(why)).toBeTruthy();
  expect(radio(/^Pay in EMIs/)).toBeDisabled();
});

test('the checkout offers no EMIs to family members with an add-on card', async () => {
  // ₹ 9,000 is well above the ₹ 5,000 from which EMIs are preselected, so a small amount can't be
  // the reason why the row is missing.
  const { buy } = await openCheckout({ amount: 9000 }, 'neel');
  expect(radio(/^Pay Full Amount/)).toBeChecked();
  expect(screen.queryByRole('radio', { name: /^Pay in EMIs/ })).toBeNull();
  expect(await buy()).toMatchObject({ emiVisible: false });
});

test('if the reward points can’t be loaded, the customer can still pay in the store checkout', async () => {
  await signInAs('vikram');
  // Three responses go wrong together: the points fail, the instalment list contains null and the
  // card token has nothing but a number. None of them may block full payment.
  mockNextResponse({ key: 'useRewardPoints', status: 500 });
  mockNextResponse({ key: 'storeEmiDetails', status: 200, body: { instlDetails: [{ tenure: 3 }, null] } });
  mockNextResponse({ key: 'getPaymentTokens', status: 200, body: { tokens: [{ tokenNumber: 'half' }] } });
  const { buy } = await openCheckout({ amount: 7000 }, 'vikram');
  expect(screen.getAllByRole('radio')).toHaveLength(1);
  const save = await screen.findByRole('checkbox', { name: /Secure your card/ });
  // `toEqual` also fails on additional defined fields, so this proves that no EMI or card data
  // slips into the order.
  expect(await buy()).toEqual({ emiVisible: false, payWithRewardPoints: 0, saveCard: false });
  fireEvent.press(save);
  expect(await buy()).toMatchObject({ saveCard: true });
  // Ticking the checkbox and buying twice must not request the card tokens again.
  expect(requests('getPaymentTokens')).toHaveLength(1);
});

test('the checkout doesn’t offer reward points from an earlier purchase if the new balance can’t be loaded', async () => {
  await signInAs('asha');
  // Loads a balance before the failing response is queued. In the opposite order, this load would
  // use up the failure and the checkout would get a good balance.
  await pointsOffer('STORE').ensureData();
  mockNextResponse({ key: 'useRewardPoints', status: 500 });
  await showCheckout({});
  await choose(/^Pay Full Amount/);
  expect(screen.queryByRole('checkbox', { name: /Reward Points/ })).toBeNull();
});

test('the checkout offers EMIs as soon as a customer who wasn’t eligible before has become eligible', async () => {
  await signInAs('asha');
  const planDetails = [{ planId: 'plan-9', minTxnAmount: 1500 }];
  // This response serves the first load alone, so the checkout opens with "not eligible" in the
  // cache and must wait for the fresh answer instead of trusting the old one.
  mockNextResponse({ key: 'storeEmiPlans', status: 200, body: { eligible: false, planDetails } });
  await storeEmi({ itemNo: '103', amount: 6000, service: 'STORE' }).ensureData();
  await showCheckout({});
  expect(radio(/^Pay in EMIs/)).toBeChecked();
});
