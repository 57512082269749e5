/*
 * Tests the festival pages, the sharing of referral links and the parsing of winner records
 * against the sandbox backend. The page tests sign a customer in before rendering, because the
 * customer decides which state of the festival the backend returns. The sharing tests call
 * `processBeforeSharing` directly and then inspect what reached the phone or the toast. Some tests
 * replace the clock or the link host, which the tests share, and put the old value back
 * afterwards.
 */
import { act, screen } from '@testing-library/react-native';
import { settings } from '../../../core/settings';
import { thirdPartyConfig } from '../../../platform/thirdPartyConfig';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { bigWinnerOf } from './bigWinners';
import FestRewardIndex from './FestRewardIndex';
import Participation from './Participation';
import { processBeforeSharing } from './processBeforeSharing';
import StampsEarned from './StampsEarned';

// Each row pairs a sandbox customer with a page and a text that appears only after the data has
// loaded. One customer is used for two pages, because each has its own text for having won
// nothing.
test.each([
  ['aparna', FestRewardIndex, 'Offer starts in'],
  ['asha', FestRewardIndex, 'Live now'],
  ['mohini', Participation, '13,075'],
  ['ulhas', Participation, 'You didn’t get any stamps with bonus points during this offer.'],
  ['ulhas', StampsEarned, 'You didn’t get any stamps during this offer.'],
  ['pooja', FestRewardIndex, 'Christmas Bonanza is not available now'],
])(
  'the festival page shows whether the festival has started, and afterwards what the customer has won (customer: %s)',
  async (person, Page, text) => {
    await signInAs(person);
    renderScreen(Page);
    await screen.findByText(text);
  },
);

test('if the backend has disabled a festival, the festival page shows neither "Live now" nor "Coming soon"', async () => {
  await signInAs('asha');
  // Returns the ISO time a number of days from now: `day(-1)` is 24 hours ago.
  const day = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
  // The festival runs from yesterday until tomorrow, so by its dates it would be live. Only
  // `active: false` can keep "Live now" off the page.
  const campaign = { uid: 'CHRISTMAS_BONANZA', active: false, startAt: day(-1), endAt: day(1) };
  mockNextResponse({ key: 'festCampaign', status: 200, body: { campaignList: [{ campaign }] } });
  renderScreen(FestRewardIndex);
  // Wait for the loaded page first. While it is still loading, the check for missing texts would
  // pass without proving anything.
  await screen.findByText('Win 50,000 bonus points');
  expect(screen.queryByText(/Live now|Coming soon/)).toBeNull();
});

test('the festival page changes to "Live now" when its countdown ends', async () => {
  await signInAs('aparna');
  renderScreen(FestRewardIndex);
  await screen.findByText('Offer starts in');
  // Four days ahead, or 345,600,000 ms, which is past the start of this customer's festival. It is
  // computed before `Date.now` is replaced.
  const start = Date.now() + 4 * 86_400_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  // Only `Date.now` is mocked, so timers still run in real time. Waiting 1.1 seconds lets the
  // countdown notice the new time, and `act` applies the resulting state updates before the
  // checks.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  expect(screen.getByText('Live now')).toBeVisible();
  expect(screen.queryByText('Offer starts in')).toBeNull();
  clock.mockRestore();
});

describe('sharing the festival page', () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // Read while the tests are being collected, before any of them changes the host. The table below
  // and `afterEach` both need the original value.
  const host = thirdPartyConfig.dynamicLinkHost;
  beforeEach(() => say.mockClear());
  afterEach(() => {
    thirdPartyConfig.dynamicLinkHost = host;
  });
  // Ends at `featureName=`, so the tests fix the order of the first two parameters but not the
  // feature's name or what follows it.
  const waitlist = `${settings.scoreWebUrl}/waitlist?referralCode=ASHA10&featureName=`;

  test.each([
    ['with a link of the app’s own host', host],
    ['with the plain URL if the app has no link host', undefined],
  ])('the share button on the festival page sends the customer’s referral link (%s)', async (_, linkHost) => {
    thirdPartyConfig.dynamicLinkHost = linkHost;
    await signInAs('asha');
    await processBeforeSharing('whatsapp', 'Look', undefined);
    const [{ message, url = '' }] = phone.shared;
    expect(message).toBe('Look');
    // With a link host, the waitlist URL is wrapped in the `link` parameter of another URL, and
    // `searchParams.get` also decodes it. Without a host, the shared URL is the waitlist URL
    // itself.
    const shared = linkHost ? (new URL(url).searchParams.get('link') ?? '') : url;
    expect(shared.startsWith(waitlist)).toBe(true);
  });

  test('the share button on the festival page shows an error if the customer has no referral link', async () => {
    await signInAs('asha');
    // The response has a referral code but no feature name. `makeLink` needs both, so it throws
    // before anything is shared.
    mockNextResponse({ key: 'referralDashboard', status: 200, body: { referralCode: 'ASHA10' } });
    await processBeforeSharing('share', 'Look', undefined);
    expect(phone.shared).toEqual([]);
    expect(say).toHaveBeenCalledWith('Please try after some time', 'long');
  });
});

// The rows cover a name of 31 characters, which is cut to 30 plus dots, a winner still to be
// announced at noon on the next day, a record without a date, and an empty record. `toMatchObject`
// compares only the fields listed in a row.
test.each([
  [
    {
      campaignDate: '2026-02-24',
      merchantName: 'A'.repeat(31),
      transactionAmount: 1234567,
      wonRewards: 50000,
    },
    { day: '24 Febr', merchantName: `${'A'.repeat(30)}...`, amount: '₹ 12,34,567' },
  ],
  [{ campaignDate: '2026-12-24' }, { day: '24 Dec', announcedOn: 'Dec 25, 2026 12:00 PM' }],
  [{ wonRewards: 50000 }, { amount: undefined, location: undefined }],
  [{}, { day: '', merchantName: '', announcedOn: '' }],
])('`bigWinnerOf` parses the festival’s winner record %j', (record, winner) =>
  expect(bigWinnerOf(record)).toMatchObject(winner),
);
