/*
 * Calls `openPrize` without rendering a page and compares three things: the result in
 * `useOpenings`, the cached points balance, and the unlock requests that were sent. Most tests
 * first sign in, fill the caches with `refreshPrizes`, and then set the next unlock response
 * before a chest is opened. The different failures matter because a refusal is final, while a lost
 * response leaves open whether points were spent.
 */
import { sleep } from '../../../core/helpers/sleep';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { campaignWinnings } from './campaignWinnings';
import { type Attempt, openPrize, refreshPrizes, useOpenings } from './openPrize';

const chests = { uid: 'CH1', name: 'Treasure hunt' };
/**
 * Reads the balance cached in the app. `asha.rewardPoints` is the balance in the backend, and the
 * two can differ until the app refetches.
 */
const points = () => pointsBalance.getData()?.rewardPointsBalance;
const opening = () => useOpenings.getState().CH1;
const sent = () => requests('stampUnlock').map(({ body }) => body);
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});

/**
 * Opens a prize chest as Asha. The chest that she has already won contains 250 points. A bought chest costs 500 points
 * and contains a coupon.
 */
async function openChest(isBought: boolean): Promise<void> {
  // Loads the winnings for a purchase too, because `findIn` recognizes a bought chest by a token
  // that wasn't in the list before.
  const [win] = (await campaignWinnings('CH1').ensureData()).winnings;
  await openPrize(chests, isBought ? { cost: 500 } : { win });
}

// Asha starts with 4200 points. The won chest adds 250, which gives 4450; the bought one costs 500
// and its coupon adds no points, which leaves 3700.
test.each([
  ['a chest that was won', false, {}, 'REWARDS', 4450],
  ['a chest that was won, if the response is lost', false, { isLost: true }, 'REWARDS', 4450],
  ['a chest that was won, if the request arrives twice', false, { isRepeated: true }, 'REWARDS', 4450],
  ['a bought chest', true, {}, 'COUPON', 3700],
  ['a bought chest, if the response is lost', true, { isLost: true }, 'COUPON', 3700],
  ['nothing if the backend refuses', true, { status: 417 }, undefined, 4200],
])(
  'opening a prize chest shows the prize and updates the customer’s reward points (opens: %s)',
  async (_, isBought, answer, prizeType, balance) => {
    await signInAs('asha');
    await refreshPrizes('CH1');
    mockNextResponse({ key: 'stampUnlock', ...answer });
    await openChest(isBought);
    expect(opening()?.result).toMatchObject(
      prizeType ? { is: 'opened', prize: { prizeType } } : { is: 'unopened' },
    );
    expect(points()).toBe(balance);
    // A lost response must be resolved by looking at the winnings, not by sending the request
    // again.
    expect(sent()).toHaveLength(1);
  },
);

test('if the response to buying a prize chest is lost, the customer pays only once and still gets the prize', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  // The backend books the purchase only after 300 ms, so the first look at the winnings finds no
  // new chest and the result stays unknown.
  mockNextResponse({ key: 'stampUnlock', bookedAfterMs: 300 });
  await openChest(true);
  expect(opening()?.result).toBeUndefined();
  // The first purchase is still unresolved under the id from `openingIn`, so this press must not
  // send a second one.
  await openChest(true);
  expect(sent()).toHaveLength(1);

  await sleep(300);
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { couponCode: 'BOOKS250' } });
  expect(show).toHaveBeenLastCalledWith('You have opened your prize from Treasure hunt', 'long');
  await refreshPrizes('CH1');
  // Backend and app agree on 4200 - 500 = 3700, so the chest was paid for once.
  expect([asha.rewardPoints, points()]).toEqual([3700, 3700]);

  // The customer closes the first prize and opens the next prize chest.
  await openChest(false);
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { prizeType: 'REWARDS' } });
  expect(sent()).toHaveLength(2);
});

// In the second case the request succeeds, but the response has no `prizeType`, so
// `unlockValidator` rejects it.
test.each([
  ['the request was lost', { status: 0 }],
  ['the response is invalid', { status: 200, body: { response: {} } }],
])(
  'if it’s unclear whether a prize chest was opened (%s), the app checks again before showing an error',
  async (_, answer) => {
    await signInAs('asha');
    await refreshPrizes('CH1');
    mockNextResponse({ key: 'stampUnlock', ...answer });
    await openChest(true);
    expect(opening()?.result).toBeUndefined();
    // `openPrize` has returned by now, so `isRunning` is false and `onEnd` itself has to store the
    // late failure.
    await sleep(900);
    expect(opening()?.result).toEqual({ is: 'unopened' });
    expect(show).toHaveBeenLastCalledWith(
      'We couldn’t open your prize from Treasure hunt. No points were used.',
      'long',
    );
    await openChest(true);
    expect(opening()?.result).toMatchObject({ is: 'opened' });
    expect(points()).toBe(3700);
  },
);

test('after a failed attempt to open a prize chest, pressing the button again opens the chest', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', status: 500 });
  await openChest(true);
  // Unlike a lost response, this failure is known as soon as `openPrize` returns, without a
  // further wait.
  expect(opening()?.result).toEqual({ is: 'unopened' });
  await openChest(true);
  expect(opening()?.result).toMatchObject({ is: 'opened' });
});

test('a double tap on the button that opens a prize chest opens only one chest', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  // The delay keeps the first attempt running. `openPrize` sets `isRunning` before it first waits,
  // so the second call returns at once.
  mockNextResponse({ key: 'stampUnlock', delayMs: 20 });
  const attempt: Attempt = { cost: 500 };
  await Promise.all([openPrize(chests, attempt), openPrize(chests, attempt)]);
  expect(sent()).toEqual([{ campaignUid: 'CH1' }]);
});

test('pressing a prize chest that was already opened shows its prize', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  const [win] = campaignWinnings('CH1').getData()?.winnings ?? [];
  const [inside] = asha.rewards.campaigns.find(({ uid }) => uid === 'CH1')?.wins ?? [];
  // Changes only the backend. The `win` taken from the cache keeps its old status, as on a page
  // that hasn't been refreshed.
  inside.status = 'CREDITED';
  await openPrize(chests, { win });
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { rewards: 250 } });
});

test('if the response to opening a prize is lost, the customer can still open other prizes', async () => {
  const asha = await signInAs('asha');
  const [win] = (await campaignWinnings('CH1').ensureData()).winnings;
  mockNextResponse({ key: 'stampUnlock', isLost: true });
  await openPrize({ uid: '' }, { win });
  expect(useOpenings.getState()['']?.isRunning).toBe(false);
  expect(asha.rewardPoints).toBe(4450);
  // The single request comes from `ensureData` above. Without a campaign id there is no list to
  // search, so the attempt ends without a result, but `isRunning` must still be reset.
  expect(requests('revTrans')).toHaveLength(1);
});

test('if the session expires while a prize chest opens, the app shows the login dialog instead of an error', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', status: 401 });
  await openChest(true);
  // An expired session isn't stored as "unopened", because the page would then show an error in
  // addition to the login dialog.
  expect(opening()?.result).toBeUndefined();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});
