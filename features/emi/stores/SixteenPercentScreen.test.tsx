import { fireEvent, screen } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { merchantOffers } from '../../../shared/rewards/offers/offerReadings';
import { openPage } from '../../../ui/testing/openPage';
import SixteenPercentScreen from './SixteenPercentScreen';

test('the page that a store opens lists its offer', async () => {
  await signInAs('asha');
  openPage(SixteenPercentScreen, undefined, ['MerchantOffers']);
  // It also stands among the shops nearby, once those are known.
  const [store] = await screen.findAllByText(/Kaveri Electronics/);
  fireEvent.press(store);
  await screen.findByText('MerchantOffers');
  const listed = await merchantOffers(CAMPAIGN_DATA.offerType).read();
  expect(listed.map(({ offerId }) => offerId)).toContain(CAMPAIGN_DATA.selectedMerchantId);
});
