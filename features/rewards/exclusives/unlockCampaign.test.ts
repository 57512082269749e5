import { toast } from '../../../platform/toast';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { unlockCampaign } from './unlockCampaign';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

test.each([
  ['answered', {}, true, 4100],
  ['refused', { status: 417 }, false, 4200],
  ['paid, but never answered for', { isLost: true }, true, 4100],
  ['lost', { status: 0 }, false, 4200],
])('a campaign whose unlocking is %s', async (_, answer, isJoined, points) => {
  const asha = await signInAs('asha');
  answerNext({ key: 'campOptin', ...answer });
  expect(await unlockCampaign('ST3')).toBe(isJoined);
  expect(asha.rewardPoints).toBe(points);
  expect(requests('campOptin')).toHaveLength(1);
});

test('a second request that is refused finds the campaign unlocked', async () => {
  const asha = await signInAs('asha');
  asha.rewards.joinedCampaigns.push('ST3');
  expect(await unlockCampaign('ST3')).toBe(true);
  expect(show).not.toHaveBeenCalled();
});
