/*
 * Runs `postCampaignOptIn` against a mocked response and checks the navigation, the number of
 * requests, the stored campaign and the toast.
 */
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { visibleCampaigns } from '../../../shared/campaigns/visibleCampaigns';
import { postCampaignOptIn } from './postCampaignOptIn';

const show = jest.fn();
beforeEach(() => {
  show.mockClear();
  jest.spyOn(toast, 'show').mockImplementation(show);
});

// Each row holds the case's name, the mocked answer, whether the tab is in front, the expected
// arguments of `navigate`, and whether the customer has joined afterwards.
test.each([
  ['successful', {}, true, ['FifaLanding', { campuid: 'lg-2' }], true],
  ['successful after the customer has left the page', {}, false, [], true],
  [
    'successful, but the response is lost',
    { isLost: true },
    true,
    ['FifaLanding', { campuid: 'lg-2' }],
    true,
  ],
  ['refused', { status: 400 }, true, [], false],
])(
  'joining a league opens the league’s page only if joining succeeds and the customer hasn’t left the offers tab (request: %s)',
  async (_, answer, isInFront, opened, isJoined) => {
    await signInAs('asha');
    mockNextResponse({ key: 'getVynEngageCampaignOptIn', ...answer });
    const navigate = jest.fn();
    await postCampaignOptIn({ navigate, isFocused: () => isInFront }, 'lg-2');
    // `flat` turns the single call into a plain list of its arguments, and no call at all gives an
    // empty list.
    expect(navigate.mock.calls.flat()).toEqual(opened);
    // Holds for the lost response too: the opt-in must not be sent a second time.
    expect(requests('getVynEngageCampaignOptIn')).toHaveLength(1);
    const campaigns = await visibleCampaigns.ensureData();
    expect(campaigns.find(({ campaignUUId }) => campaignUUId === 'lg-2')?.customerStatus.optIn).toBe(
      isJoined,
    );
    if (!isJoined) expect(show).toHaveBeenCalledWith('Service Unavailable', 'long');
  },
);
