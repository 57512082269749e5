import { act, fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DealActivation from './DealActivation';

test('the message about points earned with a deal is shown only once, even if the customer returns to the deal’s page', async () => {
  await signInAs('asha');
  useTickingDealStore.getState().setCurrentDeal({ offerUuid: 'td-1', customerOfferId: 'co-td-1' });
  const body = { customerOfferStatus: 'COMPLETED', rewardPoints: 250, merchantName: 'Shopz' };
  mockNextResponse({ key: 'getDealStatus', status: 200, body, times: 2 });
  const { navigation } = renderScreen(DealActivation, undefined, ['Offers', 'ActivityHistory']);
  fireEvent.press(await screen.findByText('Congratulations!'));
  await screen.findByText('ActivityHistory');
  act(() => navigation.goBack());
  await screen.findByText('Offers');
  expect(screen.queryByText('Congratulations!')).toBeNull();
});
