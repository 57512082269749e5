/*
 * Covers the path from the phone's contacts to a searchable list, and the dialogue about the
 * contacts permission. The list tests share `entries`, built once from four sample contacts. The
 * permission tests render a small page around `useContactsPermission`, call `ask` as a page would,
 * then press the dialog's buttons and check what `ask` resolved to.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { phone } from '../../../sandbox/testing';
import { ContactsPermissionDialog } from './ContactsPermissionDialog';
import { entriesOf, findEntries } from './contactEntries';
import { useContactsPermission } from './useContactsPermission';

const contact = (recordID: string, names: [string, string], ...numbers: string[]) => ({
  recordID,
  givenName: names[0],
  familyName: names[1],
  phoneNumbers: numbers.map((number) => ({ number })),
  hasThumbnail: false,
  thumbnailPath: '',
});

/**
 * Contact 3 has no phone number and is left out. Contact 4 has no name but stays, because its
 * number is enough to list it.
 */
const entries = entriesOf([
  contact('1', ['Priya', 'Rao'], '+91 98765-00222', '9000000001'),
  contact('2', ['Plumber', ''], '2456 7890'),
  contact('3', ['Old', 'Colleague']),
  contact('4', ['', ''], '098765 00223'),
]);

test('a phone contact is listed with its first phone number, without the country code +91', () => {
  expect(entries.map(({ name, number }) => [name, number])).toEqual([
    ['Priya Rao', '9876500222'],
    ['Plumber', '24567890'],
    ['', '9876500223'],
  ]);
});

// "+91 98765 0022" must be reduced to 987650022, which the numbers of contacts 1 and 4 both
// contain. "a r" matches across the first and last name. "9000000001" finds nothing, because only
// a contact's first number is kept.
test.each([
  ['rao ', ['1']],
  ['+91 98765 0022', ['1', '4']],
  ['a r', ['1']],
  ['  ', ['1', '2', '4']],
  ['9000000001', []],
])('searching the phone contacts for %j finds the contacts with the ids %j', (text, found) => {
  expect(findEntries(entries, text).map(({ id }) => id)).toEqual(found);
});

test.each(['d’s', "d's"])(
  'searching the phone contacts for %j finds names with a curly and with a straight apostrophe',
  (text) => {
    const names = [
      contact('1', ['Ana', 'D’Souza'], '9000000001'),
      contact('2', ['Leo', "D'Souza"], '9000000002'),
    ];
    expect(findEntries(entriesOf(names), text)).toHaveLength(2);
  },
);

describe('contacts permission', () => {
  // Set again on each render, so that `ask` comes from the latest render.
  let contacts: ReturnType<typeof useContactsPermission>;
  function Page() {
    contacts = useContactsPermission('FamilyInvite');
    return <ContactsPermissionDialog {...contacts.dialog} />;
  }
  beforeEach(() => void render(<Page />));

  const ask = async () => {
    const answer = jest.fn();
    // The promise stays pending until a button is pressed, so waiting for it here would block the
    // test. The mock records the answer instead.
    await act(async () => void contacts.ask().then(answer));
    return answer;
  };
  const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

  test('before the app first reads the phone’s contacts, the customer must allow this in the app’s own dialog', async () => {
    // The system has already granted access, but the dialog still appears because the storage key
    // isn't set. Granting sets it, so the second `ask` resolves without a press.
    phone.permissions.CONTACTS = 'granted';
    const answer = await ask();
    await press('Grant Permission');
    expect(answer).toHaveBeenCalledWith(true);
    expect(await ask()).toHaveBeenCalledWith(true);
  });

  test('if the customer denies the contacts permission twice, the app opens the phone’s settings', async () => {
    phone.permissionAnswer = 'denied';
    const first = await ask();
    await press('Grant Permission');
    expect(first).toHaveBeenCalledWith(false);

    const second = await ask();
    await press('Grant Permission');
    // The second refusal leaves the question open, and the main button changes to "Open Settings".
    expect(second).not.toHaveBeenCalled();
    await press('Open Settings');
    // The answer comes from the hook's check when the app returns to the foreground, not from the
    // press itself.
    await waitFor(() => expect(second).toHaveBeenCalledWith(true));
    expect(phone.openedLinks).toEqual(['settings:']);
  });

  test('pressing "Deny" in the app’s dialog about the contacts permission doesn’t open the system’s dialog', async () => {
    const answer = await ask();
    await press('Deny');
    expect(answer).toHaveBeenCalledWith(false);
    // The unchanged state shows that the system was never asked.
    expect(phone.permissions.CONTACTS).toBe('ask');
  });
});
