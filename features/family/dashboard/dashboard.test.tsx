/*
 * Tests the family page as a customer uses it, by pressing buttons and reading texts, plus one
 * direct test of the contact matching. Each page test signs in as a sandbox customer whose data
 * suits the case. Mocked responses and phone contacts must be set before the step that reads them.
 * Finished invitations are checked in the shared `FamilyInviteState`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import { FamilyInviteState } from '../FamilyInviteState';
import FamilyPrimaryDashboard from './FamilyPrimaryDashboard';
import { findInContacts } from './findInContacts';

/**
 * Waits for the button to appear, so the tests can press through sheets and loading states without
 * waits of their own.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};
/**
 * Signs in before rendering, because the page requests its data at once. The listed routes are the
 * pages it may navigate to, and the tests recognise them by the route name on screen.
 */
const open = async (name = 'asha') => {
  await signInAs(name);
  return renderScreen(FamilyPrimaryDashboard, undefined, ['FamilyConfirmDetails', 'FamilyInvite']);
};

test('to find a relative’s phone number, the app searches the contacts for the full name, and then for the first name', () => {
  const relative = (firstName: string, lastName: string) => ({
    ...{ id: firstName, firstName, lastName, relationship: 'SISTER' },
  });
  // "Priya" comes first but only matches the first name, so "priya  rao" wins despite its case and
  // double space. Meera has no entry with the full name, so the first name is enough. Anil's
  // number has eight digits and is dropped before the names are compared, which leaves two
  // results.
  const contacts = [
    { id: '1', name: 'Priya', number: '9000000001' },
    { id: '2', name: 'priya  rao', number: '9000000002' },
    { id: '3', name: 'Meera', number: '9000000003' },
    { id: '4', name: 'Anil Rao', number: '24567890' },
  ];
  const relatives = [relative('Priya', 'Rao'), relative('Meera', 'Rao'), relative('Anil', 'Rao')];
  expect(findInContacts(relatives, contacts).map(({ mobile }) => mobile)).toEqual([
    '9000000002',
    '9000000003',
  ]);
});

// The response is queued after signing in and before rendering, so the request that the member's
// row makes for its controls receives it. Both the domestic and the international lock are set.
test('the family page shows an add-on card as inactive if the main card holder has deactivated the card', async () => {
  const locks = { domestic: { debitLockedByParent: true }, international: { debitLockedByParent: true } };
  const authControl = [{ parentAuthControlToken: 'par-1', controls: locks }];
  await signInAs('savita');
  mockNextResponse({ key: 'family_auth_control_list', status: 200, body: { authControl } });
  renderScreen(FamilyPrimaryDashboard);
  await screen.findByText('Inactive');
  expect(screen.queryByText('Active')).toBeNull();
});

// Storage is read while the confirmation sheet is open, to prove that finding a number doesn't
// save it. Once confirmed, the number is known, so "Continue" on the limit step leads straight to
// the confirmation page.
test('a relative’s number from the contacts is saved only after the customer has confirmed the number', async () => {
  await open('savita');
  await press('Update Contacts');
  await press('Grant Permission');
  await screen.findByText('Are these the correct contacts?');
  expect(await keyValueStore.get('familyNumbers')).toBeNull();
  await press('Confirm Anil’s number');
  await press('Invite Anil Rao');
  await press('Continue');
  await screen.findByText('FamilyConfirmDetails');
  expect(FamilyInviteState).toEqual({
    ...{ fName: 'Anil', lName: 'Rao', relationship: 'Spouse' },
    ...{ phoneNo: '9876500221', limit: 150000, cardType: 'FP' },
  });

  // Rendering the page anew discards the component state, so the number can only appear if it was
  // kept elsewhere.
  screen.unmount();
  renderScreen(FamilyPrimaryDashboard);
  await screen.findByText('9876500221');
  expect(screen.queryByText('Update Contact Book!')).toBeNull();
});

// "Continue" is pressed twice: first to close the failure sheet, then to leave the limit step. The
// typed hyphen must not reach the saved number.
test('if a relative isn’t in the phone’s contacts, the customer must type the relative’s phone number to invite them', async () => {
  phone.contacts = [{ displayName: 'Bank', number: '9000000009' }];
  await open('savita');
  await press('Update Contacts');
  await press('Grant Permission');
  await screen.findByText('Oops, auto-sync failed!');
  await press('Continue');
  await press('Invite Anil Rao');
  await screen.findByText('Select Monthly Limit');
  await press('Continue');
  await screen.findByLabelText('Phone Number');
  typeKeys('Phone Number', '98765-00299');
  await press('Proceed');
  await screen.findByText('FamilyConfirmDetails');
  expect(FamilyInviteState.phoneNo).toBe('9876500299');
});

// Waits for another suggestion first, so that the brother's absence isn't just a list that hasn't
// loaded.
test('if the customer has already added a brother to the family page, the page doesn’t suggest another brother', async () => {
  await open();
  await screen.findByText('Priya Rao');
  screen.getByText('Lakshmi Venka...');
  expect(screen.queryByText('Rohit Rao')).toBeNull();
});

test('if the family members can’t be loaded, the family page shows an error instead of an empty list', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'familyList', status: 0 });
  renderScreen(FamilyPrimaryDashboard);
  await screen.findByText(/couldn’t load your family’s cards/);
  expect(screen.queryByText(/^No one has an add-on card/)).toBeNull();
  await press('Retry');
  await screen.findByText('Ravi');
  expect(requests('familyList')).toHaveLength(2);
});

// Puts an old name into the shared data, because an untouched field could be null without the
// button clearing anything.
test('the button "Add New Member" opens an empty invitation form if the customer has no family members yet', async () => {
  await open('vikram');
  await screen.findByText(/^You haven’t given anyone an add-on card yet/);
  FamilyInviteState.fName = 'Somebody of before';
  await press('Add New Member');
  await waitFor(() => expect(FamilyInviteState.fName).toBeNull());
  await screen.findByText('FamilyInvite');
});
