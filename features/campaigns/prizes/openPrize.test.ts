import { REWARD_SUMMARY_DATA } from '../../../core/records/REWARD_SUMMARY_DATA';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { campaignWinnings } from './campaignWinnings';
import { type Attempt, mayOpen, openPrize, refreshPrizes, useOpenings } from './openPrize';

const points = () => REWARD_SUMMARY_DATA.balanceRewardPoints[0];
const opening = () => useOpenings.getState().CH1;
const sent = () => requests('stampUnlock').map(({ body }) => body);

/** Asha has a chest with 250 points in "CH1"; the next one costs 500 and holds a coupon. */
async function openChest(isBought: boolean): Promise<void> {
  const [win] = (await campaignWinnings('CH1').get()).winnings;
  await openPrize('CH1', isBought ? { cost: 500 } : { win });
}

test.each([
  ['a chest that was won', false, {}, 'REWARDS', 4450],
  ['a chest that was won, without an answer', false, { isLost: true }, 'REWARDS', 4450],
  ['a bought chest', true, {}, 'COUPON', 3700],
  ['a bought chest, without an answer', true, { isLost: true }, 'COUPON', 3700],
  ['nothing after a refusal', true, { status: 417 }, undefined, 4200],
  ['nothing when the request was lost', true, { status: 0 }, undefined, 4200],
  ['nothing when the answer makes no sense', false, { status: 200, body: { response: {} } }, undefined, 4200],
])('opens %s', async (_, isBought, answer, prizeType, balance) => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  answerNext({ key: 'stampUnlock', ...answer });
  await openChest(isBought);
  expect(opening()?.result).toMatchObject(
    prizeType ? { is: 'opened', prize: { prizeType } } : { is: 'unopened' },
  );
  expect(points()).toBe(balance);
  expect(mayOpen(opening())).toBe(true);
  expect(sent()).toHaveLength(1);
});

test('while nobody knows what became of an opening nothing more is opened, and its prize isn’t lost', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  answerNext({ key: 'stampUnlock', isLost: true });
  answerNext({ key: 'revTrans', status: 503, times: 2 });
  await openChest(true);
  expect(opening()?.result).toEqual({ is: 'unknown' });
  await openPrize('CH1', { cost: 500 });
  expect(sent()).toHaveLength(1);

  await refreshPrizes('CH1');
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { couponCode: 'BOOKS250' } });
  expect([asha.rewardPoints, points()]).toEqual([3700, 3700]);
});

test('a second press opens nothing, also after the page was left', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  answerNext({ key: 'stampUnlock', delayMs: 20 });
  const attempt: Attempt = { cost: 500 };
  await Promise.all([openPrize('CH1', attempt), openPrize('CH1', attempt)]);
  expect(sent()).toEqual([{ campaignUid: 'CH1' }]);
});

test('a chest that was opened before, without an answer, shows its prize when it is pressed again', async () => {
  const asha = await signInAs('asha');
  await refreshPrizes('CH1');
  const [win] = campaignWinnings('CH1').known()?.winnings ?? [];
  const [inside] = asha.rewards.campaigns.find(({ uid }) => uid === 'CH1')?.wins ?? [];
  inside.status = 'CREDITED';
  await openPrize('CH1', { win });
  expect(opening()?.result).toMatchObject({ is: 'opened', prize: { rewards: 250 } });
});

test('a stamp that names no campaign holds up no other when its answer is lost', async () => {
  const asha = await signInAs('asha');
  const [win] = (await campaignWinnings('CH1').get()).winnings;
  answerNext({ key: 'stampUnlock', isLost: true });
  await openPrize('', { win });
  expect(mayOpen(useOpenings.getState()[''])).toBe(true);
  expect(asha.rewardPoints).toBe(4450);
  expect(requests('revTrans')).toHaveLength(1);
});

test('an expired session says nothing of the prize', async () => {
  await signInAs('asha');
  await refreshPrizes('CH1');
  answerNext({ key: 'stampUnlock', status: 401 });
  await openChest(true);
  expect(opening()?.result).toBeUndefined();
  expect(useSessionExpiry.getState().isExpired).toBe(true);
});
