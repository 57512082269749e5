/*
 * Covers where the contact list leads after a choice, and what it says when it has no contacts to
 * show. Both tests go through the permission dialog first, since the contacts are read only after
 * the customer answers it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { FamilyInviteState } from '../FamilyInviteState';
import ContactList from './ContactList';

const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};

async function open(calledFrom?: string) {
  await signInAs('asha');
  renderScreen(ContactList, { calledFrom }, ['FamilyInvite', 'FamilyConfirmDetails', 'LandlordDetails']);
}

// The last column is the number expected in the shared invitation. It is null for "Rent", because
// a landlord's number must not end up in a family invitation.
test.each([
  ['Family', 'FamilyInvite', '9876500222'],
  ['FamilyDashboard', 'FamilyConfirmDetails', '9876500222'],
  ['Rent', 'LandlordDetails', null],
])(
  'if the page "%s" opened the contact list, choosing a contact returns to the page %s',
  async (calledFrom, page, invited) => {
    await open(calledFrom);
    await press('Grant Permission');
    fireEvent.changeText(await screen.findByLabelText('Search'), 'priya');
    await press(/Priya Rao/);
    await screen.findByText(page);
    expect(FamilyInviteState.phoneNo).toBe(invited);
  },
);

test('without the contacts permission, the contact list asks for access instead of being empty', async () => {
  await open();
  await press('Deny');
  await screen.findByText(/Allow Quorvel to see your contacts/);
  // With an empty phone book, granting access must lead to a different message. This shows that
  // the first one was really about the refused permission.
  phone.contacts = [];
  await press('Retry');
  await press('Grant Permission');
  await screen.findByText(/It seems you have not synced your contacts/);
});
