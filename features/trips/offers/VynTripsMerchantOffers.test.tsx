/*
 * Checks the path from a tile in the travel planner to the offer page, including the campaign data
 * that is left behind for that page.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { requests, signInAs } from '../../../sandbox/testing';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { merchantOffers } from '../../../shared/rewards/offers/offerQueries';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { VynTripsMerchantOffers } from './VynTripsMerchantOffers';

test('a tap on an offer in the travel planner opens the page with this offer’s details', async () => {
  await signInAs('asha');
  renderScreen(VynTripsMerchantOffers, undefined, ['MerchantOffers']);
  fireEvent.press(await screen.findByText(/Lisboa Walks/));
  await screen.findByText('MerchantOffers');
  // Exactly one request for offers may have been sent, and without query parameters, so filtering
  // has to happen in the app.
  expect(requests('offers').map(({ query }) => query)).toEqual([{}]);
  // The tap has filled `CAMPAIGN_DATA`. The offer selected there must be in the list for the
  // selected type, or the page could not find its details.
  const listed = await merchantOffers(CAMPAIGN_DATA.offerType).ensureData();
  expect(listed.map(({ offerId }) => offerId)).toContain(CAMPAIGN_DATA.selectedMerchantId);
});
