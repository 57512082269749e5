/*
 * Checks what the customer sees on the two deal pages in three states of a deal: completed,
 * expired, and completed while the store still has it as active. Each test signs in, puts a deal
 * into the store and only then renders the page, because both pages read the current deal from
 * there when they open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DealActivation from './DealActivation';
import DealDetails from './DealDetails';

test('the message about points earned with a deal is shown only once, even if the customer returns to the deal’s page', async () => {
  await signInAs('asha');
  useTickingDealStore.getState().setCurrentDeal({ offerUuid: 'td-1', customerOfferId: 'co-td-1' });
  const body = { customerOfferStatus: 'COMPLETED', rewardPoints: 250, merchantName: 'Shopz' };
  mockNextResponse({ key: 'getDealStatus', status: 200, body, times: 2 });
  const { navigation } = renderScreen(DealActivation, undefined, ['Offers', 'ActivityHistory']);
  // Pressing the message runs `openHistory` in `RewardsData`, which clears the deal's state and
  // goes to the offers before it opens the history. That is why going back leads to "Offers".
  fireEvent.press(await screen.findByText('Congratulations!'));
  await screen.findByText('ActivityHistory');
  act(() => navigation.goBack());
  await screen.findByText('Offers');
  expect(screen.queryByText('Congratulations!')).toBeNull();
});

test('a deal can be activated again after it has expired', async () => {
  const [deal] = (await signInAs('asha')).rewards.deals;
  deal.expiry = Date.now() - 60_000;
  const { offerUuid, enterpriseId } = deal;
  useTickingDealStore.getState().setCurrentDeal({ offerUuid, enterpriseId });
  renderScreen(DealDetails);
  await screen.findByRole('button', { name: 'Activate Now' });
  // `load` asks for the status only if the deal was active before or after its details arrived.
  expect(requests('getDealStatus')).toEqual([]);
});

test('if a purchase has completed a deal, the page of the deal shows the points that the customer has earned', async () => {
  const [deal] = (await signInAs('asha')).rewards.deals;
  Object.assign(deal, { state: 'COMPLETED', expiry: Date.now() + 60_000 });
  const { offerUuid, enterpriseId } = deal;
  // With `isActive` set beforehand, `load` checks the status even if the fetched details no longer
  // call the deal active.
  useTickingDealStore.getState().setCurrentDeal({ offerUuid, enterpriseId, isActive: true });
  renderScreen(DealDetails);
  await screen.findByText('Congratulations!');
});
