/*
 * Tests `unlockCampaign` against the sandbox backend, comparing its result with the points left,
 * the requests sent and the messages shown. The customer starts with 4200 points, and the campaign
 * costs 100.
 */
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { unlockCampaign } from './unlockCampaign';

const show = jest.fn();
// All tests share `show`, so its calls are cleared to let each test count only its own messages.
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

// Each row holds the mocked answer, the expected result, the points left and whether a message
// appears. An accepted request leaves 4200 - 100 = 4100 points, even if the response is lost.
test.each([
  ['successful', {}, true, 4100, false],
  ['refused', { status: 417 }, false, 4200, true],
  ['successful, but the response is lost', { isLost: true }, true, 4100, false],
  ['repeated by the phone', { isRepeated: true }, true, 4100, false],
  ['lost', { status: 0 }, false, 4200, true],
])(
  'unlocking a campaign costs points only if the backend accepts the request (request: %s)',
  async (_, answer, isJoined, points, isTold) => {
    const asha = await signInAs('asha');
    mockNextResponse({ key: 'campOptin', ...answer });
    expect(await unlockCampaign('ST3', 'Weekend stamps', 100)).toBe(isJoined);
    expect(asha.rewardPoints).toBe(points);
    // One request even after a lost response: the result must come from reading the campaign
    // again, not from paying again.
    expect(requests('campOptin')).toHaveLength(1);
    expect(show).toHaveBeenCalledTimes(isTold ? 1 : 0);
  },
);

test.each([
  ['is higher than the customer has seen', 'This offer now costs 150 points. Your points were not used.'],
  ['can’t be loaded', 'We couldn’t unlock Weekend stamps. No points were used.'],
])('unlocking a campaign spends no points if the price %s', async (_, text) => {
  const asha = await signInAs('asha');
  const campaign = asha.rewards.campaigns.find(({ uid }) => uid === 'ST3');
  if (text.includes('150')) Object.assign(campaign?.appData ?? {}, { entryCost: 150 });
  else mockNextResponse({ key: 'festCampaign', status: 500 });
  expect(await unlockCampaign('ST3', 'Weekend stamps', 100)).toBe(false);
  // The count of 0 shows that the attempt stops before the request that spends points, rather than
  // being refused by the backend.
  expect([asha.rewardPoints, requests('campOptin').length]).toEqual([4200, 0]);
  expect(show.mock.calls).toEqual([[text, 'long']]);
});

test('a campaign that the customer has unlocked on another phone opens without costing reward points again', async () => {
  const asha = await signInAs('asha');
  // Only the backend knows about this, while the call below still passes the price, as a phone
  // with an old list would.
  asha.rewards.joinedCampaigns.push('ST3');
  expect(await unlockCampaign('ST3', 'Weekend stamps', 100)).toBe(true);
  expect([asha.rewardPoints, requests('campOptin').length]).toEqual([4200, 0]);
});
