import { waitFor } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import RentPanFailed from './RentPanFailed';
import RentPanSuccessful from './RentPanSuccessful';

test.each([
  [RentPanSuccessful, 'PAN Card Verified'],
  [RentPanFailed, 'PAN Card Verification Failed'],
])('a screen reader announces the result of the PAN verification', async (Page, end) => {
  await signInAs('asha');
  said();
  renderScreen(Page, { id: 'l-2' }, ['SendLandlordMoney']);
  await waitFor(() => expect(said().slice(0, 2)).toEqual(['Landlord’s PAN', end]));
});
