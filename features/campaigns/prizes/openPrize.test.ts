import { sleep } from '../../../core/helpers/sleep';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { campaignWinnings } from './campaignWinnings';
import { type Attempt, openPrize, refreshPrizes, useOpenings } from './openPrize';

const chests = { uid: 'CH1', name: 'Treasure hunt' };
const points = () => pointsBalance.getData()?.rewardPointsBalance;
const opening = () => useOpenings.getState().CH1;
const sent = () => requests('stampUnlock').map(({ body }) => body);
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});

/** Asha has a chest with 250 points in "CH1"; the next one costs 500 and holds a coupon. */
async function openChest(isBought: boolean): Promise<void> {
  const [win] = (await campaignWinnings('CH1').ensureData()).winnings;
  await openPrize(chests, isBought ? { cost: 500 } : { win });
}

test.each([
  ['a chest that was won', false, {}, 'REWARDS', 4450],
  ['a chest that was won, if the response is lost', false, { isLost: true }, 'REWARDS', 4450],
  ['a chest that was won, if the request arrives twice', false, { isRepeated: true }, 'REWARDS', 4450],
  ['a bought chest', true, {}, 'COUPON', 3700],
  ['a bought chest, if the response is lost', true, { isLost: true }, 'COUPON', 3700],
  ['nothing if the backend refuses', true, { status: 417 }, undefined, 4200],
])('opens %s', async (_, isBought, answer, prizeType, balance) => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', ...answer });
  await openChest(isBought);
  expect(opening()?.result).toMatchObject(
    prizeType ? { is: 'opened', prize: { prizeType } } : { is: 'unopened' },
  );
  expect(points()).toBe(balance);
  expect(sent()).toHaveLength(1);
});

test('a chest that is booked long after its answer was lost shows its prize, and is paid for once', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', bookedAfterMs: 300 });
  await openChest(true);
  expect(opening()?.result).toBeUndefined();
  await openChest(true);
  expect(sent()).toHaveLength(1);

  await sleep(300);
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { couponCode: 'BOOKS250' } });
  expect(show).toHaveBeenLastCalledWith('Treasure hunt: your prize is open', 'long');
  await refreshPrizes('CH1');
  expect([asha.rewardPoints, points()]).toEqual([3700, 3700]);

  // A customer who has read that opens the next one.
  await openChest(false);
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { prizeType: 'REWARDS' } });
  expect(sent()).toHaveLength(2);
});

test.each([
  ['the request was lost', { status: 0 }],
  ['the response is invalid', { status: 200, body: { response: {} } }],
])('where %s nothing is said to be unopened before the backend shows it', async (_, answer) => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', ...answer });
  await openChest(true);
  expect(opening()?.result).toBeUndefined();
  await sleep(900);
  expect(opening()?.result).toEqual({ is: 'unopened' });
  expect(show).toHaveBeenLastCalledWith(
    'Treasure hunt: nothing was opened, and no points were spent',
    'long',
  );
  await openChest(true);
  expect(opening()?.result).toMatchObject({ is: 'opened' });
  expect(points()).toBe(3700);
});

test('a chest that the backend failed to open can be opened by the next press', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', status: 500 });
  await openChest(true);
  expect(opening()?.result).toEqual({ is: 'unopened' });
  await openChest(true);
  expect(opening()?.result).toMatchObject({ is: 'opened' });
});

test('a second press opens nothing, also after the page was left', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', delayMs: 20 });
  const attempt: Attempt = { cost: 500 };
  await Promise.all([openPrize(chests, attempt), openPrize(chests, attempt)]);
  expect(sent()).toEqual([{ campaignUid: 'CH1' }]);
});

test('a chest that was opened before, without an answer, shows its prize when it is pressed again', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  const [win] = campaignWinnings('CH1').getData()?.winnings ?? [];
  const [inside] = asha.rewards.campaigns.find(({ uid }) => uid === 'CH1')?.wins ?? [];
  inside.status = 'CREDITED';
  await openPrize(chests, { win });
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { rewards: 250 } });
});

test('a stamp that names no campaign holds up no other when its answer is lost', async () => {
  const asha = await signInAs('asha');
  const [win] = (await campaignWinnings('CH1').ensureData()).winnings;
  mockNextResponse({ key: 'stampUnlock', isLost: true });
  await openPrize({ uid: '' }, { win });
  expect(useOpenings.getState()['']?.isRunning).toBe(false);
  expect(asha.rewardPoints).toBe(4450);
  expect(requests('revTrans')).toHaveLength(1);
});

test('an expired session says nothing of the prize', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  mockNextResponse({ key: 'stampUnlock', status: 401 });
  await openChest(true);
  expect(opening()?.result).toBeUndefined();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});
