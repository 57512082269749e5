/*
 * Tests the screens that take an invited person from the invitation to the delivery address of the
 * add-on card. Each test renders a screen, works with it through visible labels and roles, and
 * then checks the requests that were sent, the toasts or the state of the people in the sandbox.
 * Responses are mocked just before the action that triggers the request, so the order of these
 * lines matters.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AddNewFamilyAddress from './AddNewFamilyAddress';
import FamilyAddressDetails from './FamilyAddressDetails';
import FamilyAddressSelection from './FamilyAddressSelection';
import FamilyBasicDetails from './FamilyBasicDetails';
import FamilyLocationNotServiceable from './FamilyLocationNotServiceable';
import FamilyOfferScreen from './FamilyOfferScreen';
import FamilyPanDetails from './FamilyPanDetails';

/**
 * Waits for the button to appear, so it also works while a screen is still loading. It doesn't
 * wait for the effects of the press.
 */
const press = async (name: string) => {
  fireEvent.press(await screen.findByRole('button', { name }));
};
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Lists the address from each save request in the order sent, so `saved()[1]` is the second
 * attempt.
 */
const saved = () =>
  requests('familySaveAddress').map(({ body }) => (body as { addressList: object[] }).addressList[0]);

/**
 * Replaced by a new spy before each test, so call counts cover one test only.
 */
let said: jest.SpyInstance;
// The toast is silenced and recorded before a screen can show one. Tests that need no other user
// start as the invited person signed in here.
beforeEach(async () => {
  said = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('arjun');
});
// Puts the real `toast.show` back, so that the next `spyOn` wraps the original function and not an
// old spy.
afterEach(() => jest.restoreAllMocks());

test('if accepting a family invitation fails, the invited person can accept it again', async () => {
  const { pressBack } = renderScreen(FamilyOfferScreen);
  await screen.findByText('Asha Rao has invited you to get an add-on card');
  await press('Accept');
  // As long as the checkbox isn't ticked, Accept must not send anything, because the request
  // changes data.
  expect(requests('familyAcceptInvite')).toEqual([]);
  fireEvent.press(screen.getByRole('checkbox'));
  // A status of 400 shows the toast and leaves the person on this screen, where they can press
  // Accept again.
  mockNextResponse({ key: 'familyAcceptInvite', status: 400 });
  await press('Accept');
  await waitFor(() => expect(said).toHaveBeenCalledWith('Error in Service', 'long'));
  // The delay of 50 ms keeps the request pending long enough for Back to be pressed while it runs.
  mockNextResponse({ key: 'familyAcceptInvite', isLost: true, delayMs: 50 });
  await press('Accept');
  expect(pressBack()).toBe(true);
  // The acceptance takes effect although its response is lost, so the person moves on to the next
  // status.
  await waitFor(() => expect(personNamed('arjun').status).toBe('DETAILS_MISSING'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Accept' })).toBeEnabled());
  // The one call comes from the 400. A lost response has no HTTP status, so `useAcceptInvite`
  // shows no toast for it.
  expect(said).toHaveBeenCalledTimes(1);
});

test('an invited person can open the support chat before they accept the invitation', async () => {
  renderScreen(FamilyOfferScreen, undefined, ['VynBot']);
  await press('Need help?');
  screen.getByText('VynBot');
});

test('an invited family member can’t use the PAN of another customer', async () => {
  renderScreen(FamilyPanDetails);
  // The first pair matches but is one character short, the second differs in its last letter, and
  // only the third is complete and equal.
  for (const [pan, again] of [
    ['abcpr1234', 'abcpr1234'],
    ['abcpr1234e', 'abcpr1234f'],
    ['abcpr1234e', 'abcpr1234e'],
  ]) {
    type('PAN Number', pan);
    type('Confirm PAN Number', again);
    fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  }
  await screen.findByText(/belongs to another Quorvel customer/);
  // One request for three presses of Confirm proves that the first two pairs were stopped in the
  // form.
  expect(requests('create_precardholder')).toHaveLength(1);
  expect(screen.getByLabelText('PAN Number')).toHaveProp('value', '');
  // Typing a single character is enough to remove the message about the rejected PAN.
  type('PAN Number', 'A');
  expect(screen.queryByText(/belongs to another/)).toBeNull();
});

test('the form for a family member’s personal details requires only the fields that the bank needs', async () => {
  renderScreen(FamilyBasicDetails, { cardHolderDelta: { maritalStatus: false, fatherName: true } });
  await press('Confirm');
  expect(said).toHaveBeenCalledWith('Please select Marital Status', 'short');
  type('Father’s Full Name*', 'Anil Kumar Rao');
  type('Mother’s Full Name*', 'Kamala');
  fireEvent.press(screen.getByRole('radio', { name: 'Unmarried' }));
  await press('Confirm');
  await waitFor(() => expect(requests('create_precardholder')).toHaveLength(1));
  // The full name is split at the first space, so 'Anil Kumar Rao' becomes 'Anil' and 'Kumar Rao'.
  // A single word such as 'Kamala' gives no last name. `toEqual` fails on any further field that
  // has a value.
  expect(requests('create_precardholder')[0].body).toEqual({
    preCardHolder: {
      ...{ fatherFName: 'Anil', fatherLName: 'Kumar Rao', motherFName: 'Kamala', maritalStatus: 'UNMARRIED' },
    },
  });
});

describe('delivery of an add-on card', () => {
  // Refuses the next save only. The response has status 200, because a refusal is a flag in the
  // body and not an HTTP error.
  const refuse = () =>
    mockNextResponse({ key: 'familySaveAddress', status: 200, body: { disallowedPincodePresent: true } });

  test('if an add-on card can’t be delivered to the main card holder’s address, the family member sees the reason', async () => {
    // An empty body has no address parts, so the validator of `primaryAddress` rejects it and the
    // screen offers Retry.
    mockNextResponse({ key: 'familyPrimaryAddress', status: 200, body: {} });
    renderScreen(FamilyAddressSelection);
    await press('Retry');
    fireEvent.press(await screen.findByRole('checkbox', { name: '1 MG Road, Pune, MH, 411001' }));
    await press('Continue');
    // After one press of the checkbox Continue saves nothing, and after the second press it does.
    expect(saved()).toEqual([]);
    fireEvent.press(screen.getByRole('checkbox'));
    refuse();
    await press('Continue');
    await waitFor(() => expect(said).toHaveBeenCalledWith(expect.stringMatching(/not serviceable/), 'long'));
    // The refusal was used up by the previous attempt, so the same address is now accepted.
    await press('Continue');
    await waitFor(() => expect(personNamed('asha').family[3].status).toBe('APPROVAL_REQUESTED'));
    expect(saved()[1]).toMatchObject({ line1: '1 MG Road', addressSameAsPrimaryCardholder: true });
  });

  test('if the main card holder has changed their address, the add-on card is sent to the new address', async () => {
    renderScreen(FamilyAddressSelection);
    await screen.findByRole('checkbox', { name: /1 MG Road/ });
    // The second mount must ask for the address again. If it showed the one from the first mount,
    // the label '7 Hill Road' would never appear.
    screen.unmount();
    mockNextResponse({ key: 'familyPrimaryAddress', status: 200, body: { line1: '7 Hill Road' } });
    renderScreen(FamilyAddressSelection);
    await screen.findByRole('checkbox', { name: '7 Hill Road' });
  });

  test('an add-on card can be sent to the family member’s own address, once all required fields are filled in', async () => {
    renderScreen(AddNewFamilyAddress);
    await press('Confirm');
    // `findByText` fails if several elements match, so exactly one message may be visible.
    await screen.findByText('Input is compulsory');
    expect(saved()).toEqual([]);
    type('Pincode', '411004');
    type('Flat No./House/Building', '12 Law College Road');
    type('Society/Street/Locality', 'Erandwane');
    type('Road/Area', 'Near the college');
    await press('Confirm');
    // The request is sent after the press returns, hence the wait. The array pattern also requires
    // that there is exactly one saved address.
    await waitFor(() => expect(saved()).toMatchObject([{ pinCode: '411004' }]));
    expect(saved()[0]).toMatchObject({ addressSameAsPrimaryCardholder: false });
  });

  test('a new family member can enter their own address instead of the main card holder’s address', async () => {
    renderScreen(FamilyAddressDetails);
    // Waits for the main card holder's address to load. While that address is in use, its fields
    // are read-only, and the switch replaces them with empty, editable ones.
    await waitFor(() => expect(screen.getByLabelText('Pincode')).toHaveProp('value', '411001'));
    expect(screen.getByLabelText('Pincode')).toBeDisabled();
    fireEvent.press(screen.getByRole('switch'));
    expect(screen.getByLabelText('Pincode')).toHaveProp('value', '');
    expect(screen.getByLabelText('Pincode')).toBeEnabled();
  });

  test.each([
    // A short address is accepted, because the family member can't edit the main card holder's address.
    ['can be sent to the main card holder', { line1: '7 Hill Road' }, true],
    [
      'can’t be sent to an incomplete address of the main card holder',
      { line2: '1234567890', line3: '12345' },
      false,
    ],
  ])(
    'an add-on card that can’t be delivered to the family member’s location %s',
    async (_, lines, isComplete) => {
      // Both cases share the name and the postal code, so only the address lines decide whether
      // Next is enabled.
      const primaryCardholderDetails = { firstName: 'Asha', pinCode: '411001', ...lines };
      renderScreen(FamilyLocationNotServiceable, {
        reason: 'unserviceable',
        city: 'Shillong',
        primaryCardholderDetails,
      });
      screen.getByText('Or your Quorvel will be sent to Asha’s address');
      const next = screen.getByRole('button', { name: 'Next' });
      // The incomplete address ends here, because a disabled button can't send a request.
      if (!isComplete) return expect(next).toBeDisabled();
      fireEvent.press(next);
      await waitFor(() => expect(saved()).toHaveLength(1));
    },
  );
});
