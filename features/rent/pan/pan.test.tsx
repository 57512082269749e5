/*
 * Checks that the pages for a good and a bad PAN result are read out, by rendering each with the
 * same landlord.
 */
import { waitFor } from '@testing-library/react-native';
import { signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { said } from '../../../ui/testing/said';
import RentPanFailed from './RentPanFailed';
import RentPanSuccessful from './RentPanSuccessful';

test.each([
  ['PAN Card Verified', RentPanSuccessful],
  ['PAN Card Verification Failed', RentPanFailed],
])('a screen reader announces the result of the landlord’s PAN verification: "%s"', async (end, Page) => {
  await signInAs('asha');
  said();
  renderScreen(Page, { id: 'l-2' }, ['SendLandlordMoney']);
  // Compares just the first two announcements, the page's heading and then the result, so later
  // ones don't matter.
  await waitFor(() => expect(said().slice(0, 2)).toEqual(['Landlord’s PAN', end]));
});
