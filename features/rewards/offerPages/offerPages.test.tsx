/*
 * Checks the rotation of the offer list, and then the two offer pages against the sandbox's
 * backend with a customer signed in. The tests select an offer by writing to the shared
 * `CAMPAIGN_DATA`, which mounted pages observe, so a new selection also changes a page that is
 * already open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';
import { MERCHANT_OFFER_DATA } from '../../../shared/rewards/MERCHANT_OFFER_DATA';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { offerOf } from '../../../shared/rewards/offers/Offer';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MerchantOffers from './MerchantOffers';
import { startingAt } from './startingAt';
import TopOfferDetails from './TopOfferDetails';

const listOf = (...ids: unknown[]) => ids.map((offerId) => offerOf({ offerId }));
test.each([
  ['c', 'c d a b'],
  ['a', 'a b c d'],
  [null, 'a b c d'],
  ['z', ''],
])('if the offer "%s" is selected, the offers "a b c d" are shown in the order "%s"', (chosen, pages) => {
  expect(
    startingAt(listOf('a', 'b', 'c', 'd'), chosen)
      .map(({ offerId }) => offerId)
      .join(' '),
  ).toBe(pages);
});
test('the carousel of reward offers starts with the offer that the customer has selected', () => {
  expect(startingAt(listOf(7), '7')).toEqual([]);
  // The last "a", at index 2, is the start: "a c" comes first, then the part before it, "a b".
  expect(startingAt(listOf('a', 'b', 'a', 'c'), 'a').map(({ offerId }) => offerId)).toEqual([
    'a',
    'c',
    'a',
    'b',
  ]);
});

const press = (name: string | RegExp) => fireEvent.press(screen.getAllByRole('button', { name })[0]);
/**
 * Once a page is mounted, call this inside `act`, because the new selection makes the page render
 * again.
 */
const choose = (selectedMerchantId: string) =>
  Object.assign(CAMPAIGN_DATA, { selectedMerchantId, offerType: offerChannels.card });

beforeEach(() => signInAs('asha'));

test('an offer has a code that the customer can copy, or a button such as "Find a store"', async () => {
  choose('o-1');
  renderScreen(MerchantOffers, undefined, ['ExternalLink', 'AroundYouCategorySelector']);
  await screen.findByText('Valid till', { exact: false });
  press('Copy the offer code READ10');
  // Lets the pending copy finish, because `copyRedemptionCode` writes to the clipboard
  // asynchronously.
  await act(async () => {});
  expect(phone.clipboard).toBe('READ10');

  act(() => void choose('o-2'));
  await screen.findByText('Find a store');
  press('Find a store');
  expect(MERCHANT_OFFER_DATA).toMatchObject({ merchantName: 'Kaveri Electronics', isFromMerchantPage: true });
});

test('the button "Use this offer" opens the offer’s website in the in-app browser', async () => {
  choose('o-3');
  renderScreen(MerchantOffers, undefined, ['ExternalLink']);
  await screen.findByText('Use this offer');
  press('Use this offer');
  expect(WEB_REDIRECTION_DATA.url).toBe('https://stays.example.com/quorvel');
  expect(await screen.findByText('ExternalLink')).toBeTruthy();
});

test('a push notification can open an offer that is newer than the cached list of offers', async () => {
  const withoutOffer = { key: 'offers', status: 200, body: { offersData: [] } };
  // The empty answer is given twice: to the fetch below, which fills the cache, and to the page's
  // own request, so the page fails. Retry sends the third request, which gets the sandbox's normal
  // answer.
  mockNextResponse({ ...withoutOffer, times: 2 });
  await cardOffers.fetch();
  choose('o-3');
  renderScreen(MerchantOffers);
  expect(screen.getByLabelText('Loading')).toBeVisible();
  await screen.findByText('Oh no!');
  press('Retry');
  expect(screen.getByLabelText('Loading')).toBeVisible();
  await screen.findByText('Use this offer');
  expect(requests('offers')).toHaveLength(3);
});

test.each([
  ['refused', { status: 500 }],
  ['without offers', { status: 200, body: {} }],
])('if a top offer can’t be loaded (response: %s), the customer can try again', async (_, answer) => {
  // The id contains `&` and `=` to check that it is encoded. Unencoded, `x=1` would become a
  // parameter of its own.
  choose('o-1&x=1');
  mockNextResponse({ key: 'topOfferDetails', ...answer });
  renderScreen(TopOfferDetails);
  await screen.findByText('Oh no!');
  expect(requests('topOfferDetails')[0].query).toEqual({ offerIds: 'o-1&x=1' });
  // Selecting another id reloads the page without a press on Retry. The mocked answer was used up
  // by the first request.
  act(() => void choose('o-1'));
  expect(await screen.findByText('10% off on everything above ₹ 1,000')).toBeTruthy();
});
