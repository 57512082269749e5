/*
 * Renders the store page twice against the sandbox, once with a failing check for exclusive offers
 * and once with a check that answers `error: true`. A failure must lead to a toast, and an answer
 * to the message about no offers.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import EmiStoreDetails from './EmiStoreDetails';

const offer = { offerType: 'STORE_EXCLUSIVE_OFFER', metaData: { data: { offerTitle: '20% off' } } };
const storeData = { storeUuid: 'cafe-1', merchantName: 'Blue Lantern Cafe', offers: [offer] };

test('the page of a store says that the customer has no offer only if the backend says so', async () => {
  // Replaces the toast by a spy, so that the test can wait for its text.
  const show = jest.spyOn(toast, 'show').mockReturnValue();
  await signInAs('asha');
  mockNextResponse({ key: 'checkStoreExclusiveOffers', status: 500 });
  renderScreen(EmiStoreDetails, { storeData });
  screen.getByText('20% off');
  await waitFor(() => expect(show).toHaveBeenCalledWith('Error in service!', 'long'));
  screen.getByText('20% off');

  // Status 200 makes this an answer and not a failure, although the body contains `error`.
  mockNextResponse({ key: 'checkStoreExclusiveOffers', status: 200, body: { error: true } });
  renderScreen(EmiStoreDetails, { storeData });
  await screen.findByText("Currently we don't have any offer for you, kindly check back later!");
});
