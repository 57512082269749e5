import { toast } from '../../../platform/toast';
import { answerNext, requests, signInAs } from '../../../sandbox/testing';
import { unlockCampaign } from './unlockCampaign';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

test.each([
  ['answered', {}, true, 4100, false],
  ['refused', { status: 417 }, false, 4200, true],
  ['paid, but never answered for', { isLost: true }, true, 4100, false],
  ['asked for twice, as phones do', { isRepeated: true }, true, 4100, false],
  ['lost', { status: 0 }, false, 4200, true],
])('a campaign whose unlocking is %s', async (_, answer, isJoined, points, isTold) => {
  const asha = await signInAs('asha');
  answerNext({ key: 'campOptin', ...answer });
  expect(await unlockCampaign('ST3', 'Weekend stamps')).toBe(isJoined);
  expect(asha.rewardPoints).toBe(points);
  expect(requests('campOptin')).toHaveLength(1);
  expect(show).toHaveBeenCalledTimes(isTold ? 1 : 0);
});
