/*
 * Runs the real store against mocked responses and a fake clock, to check when polling starts,
 * repeats and stops. Each test sets a current deal, queues the statuses to be answered, and then
 * counts the requests or reads the store.
 */
import { NavigationService } from '../../../core/navigation/NavigationService';
import { endSession } from '../../../core/session/endSession';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { pointsBalance } from '../points/pointsBalance';
import { useTickingDealStore } from './useTickingDealStore';

const store = () => useTickingDealStore.getState();
/**
 * Has a `customerOfferId`, without which `checkStatus` sends nothing.
 */
const deal = { offerUuid: 'td-1', enterpriseId: 'ent-1', customerOfferId: 'co-td-1' };
const asked = () => requests('getDealStatus').length;
const status = (customerOfferStatus: string, more: object = {}) =>
  mockNextResponse({ key: 'getDealStatus', status: 200, body: { customerOfferStatus, ...more } });

const show = jest.fn();
beforeEach(async () => {
  await signInAs('asha');
  jest.useFakeTimers();
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});
/**
 * The async variant also lets promises settle between timers, so a response can schedule the next
 * poll.
 */
const wait = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

test('the app polls the status of an activated deal every five seconds until the deal is completed', async () => {
  pointsBalance.setData({ rewardPointsBalance: 100, relationshipRewardBalances: [] });
  store().setCurrentDeal(deal);
  status('ACTIVE');
  // A status that the store doesn't know must keep the polling going.
  status('SOMETHING_NEW');
  status('COMPLETED', { rewardPoints: 250, merchantName: 'Shopz' });
  store().checkStatus();
  // The second call must do nothing, because the first has already set `retryReq`.
  store().checkStatus();
  await wait(30);
  // The requests go out at about 0, 5 and 10 seconds. The remaining time would reveal a poll after
  // COMPLETED.
  expect(asked()).toBe(3);
  expect(store().rewardsData).toEqual({ rewardPoints: 250, merchantName: 'Shopz' });
  // The balance was set to 100 above, so a new value proves that the reward triggered a refetch.
  expect(pointsBalance.getData()?.rewardPointsBalance).toBe(4200);
});

// ConfirmAmount isn't one of the store's `DEAL_PAGES`, so the customer sees the toast but stays
// there.
test.each([
  ['DealActivation', ['Offers']],
  ['ConfirmAmount', []],
])('if a deal expires while the page %s is open, the app opens these pages: %j', async (page, opened) => {
  const navigate = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation(() => {});
  jest.spyOn(NavigationService.prototype, 'currentRouteName', 'get').mockReturnValue(page);
  store().setCurrentDeal(deal);
  status('EXPIRED');
  await store().checkStatus();
  expect(show).toHaveBeenCalledWith('Offer Expired', 'long');
  expect(navigate.mock.calls.flat()).toEqual(opened);
});

test.each([
  ['the customer opens another deal', () => store().setCurrentDeal({ ...deal, offerUuid: 'td-2' })],
  ['the session ends', endSession],
  ['the customer returns to the offers', () => store().cancelRequest()],
])('the app stops polling the status of a deal if %s', async (_, happens) => {
  store().setCurrentDeal(deal);
  status('ACTIVE');
  status('COMPLETED', { rewardPoints: 250, merchantName: 'Shopz' });
  store().checkStatus();
  // Lets the first response arrive, so the polling is interrupted while it waits for the next try.
  await wait(1);
  happens();
  await wait(30);
  expect(asked()).toBeLessThan(3);
  // The queued COMPLETED response must not reach the store.
  expect(store().rewardsData).toBeNull();
});

test('the app doesn’t poll the status of a deal that isn’t activated', async () => {
  store().setCurrentDeal({ ...deal, customerOfferId: undefined });
  await store().checkStatus();
  expect(asked()).toBe(0);
});
