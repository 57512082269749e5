import { fireEvent, screen } from '@testing-library/react-native';
import { phone, signInAs } from '../../../sandbox/testing';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { merchantOffers } from '../../../shared/rewards/offers/offerReadings';
import { openPage } from '../../../ui/testing/openPage';
import SixteenPercentScreen from './SixteenPercentScreen';

test('the page that a store opens lists its offer', async () => {
  await signInAs('asha');
  // The same store also stands among the shops nearby, and opens another page there.
  phone.permissions.LOCATION = 'blocked';
  openPage(SixteenPercentScreen, undefined, ['MerchantOffers']);
  fireEvent.press(await screen.findByText(/Kaveri Electronics/));
  await screen.findByText('MerchantOffers');
  const listed = await merchantOffers(CAMPAIGN_DATA.offerType).read();
  expect(listed.map(({ offerId }) => offerId)).toContain(CAMPAIGN_DATA.selectedMerchantId);
});
