/*
 * Checks that a press on a top store reaches the page of merchant offers, and that the campaign's
 * selected store is among the offers listed there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { phone, signInAs } from '../../../sandbox/testing';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { merchantOffers } from '../../../shared/rewards/offers/offerQueries';
import { renderScreen } from '../../../ui/testing/renderScreen';
import SixteenPercentScreen from './SixteenPercentScreen';

test('pressing a store in the list of top stores opens the page with the store’s EMI offer', async () => {
  await signInAs('asha');
  // Location access is blocked. Otherwise this store would also appear among the nearby stores, which open another
  // page.
  phone.permissions.LOCATION = 'blocked';
  renderScreen(SixteenPercentScreen, undefined, ['MerchantOffers']);
  fireEvent.press(await screen.findByText(/Kaveri Electronics/));
  await screen.findByText('MerchantOffers');
  // Reaching the page isn't enough. The ID held in `CAMPAIGN_DATA` must also belong to an offer
  // listed for the campaign's offer type.
  const listed = await merchantOffers(CAMPAIGN_DATA.offerType).fetch();
  expect(listed.map(({ offerId }) => offerId)).toContain(CAMPAIGN_DATA.selectedMerchantId);
});
