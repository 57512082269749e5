/*
 * Tests the setup of a landlord page by page: adding one, choosing or typing the address, entering
 * name, PAN and phone number, waiting for the verification, and checking a UPI ID. Each test signs
 * in a customer of the sandbox, renders one page and recognises the next page by its route name on
 * the screen. Failures, delays and lost responses are set with mockNextResponse before the action
 * that sends the request. Many tests also check the request's body or what the sandbox has stored.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { landlordsOf } from '../../../sandbox/answers/landlords';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { landlords } from '../landlords/landlords';
import RentPanFailed from '../pan/RentPanFailed';
import RentPanVerifying from '../pan/RentPanVerifying';
import AccountUpi from '../payee/AccountUpi';
import LandlordAddress from './LandlordAddress';
import LandlordDetails from './LandlordDetails';
import RentAddLandlord from './RentAddLandlord';
import SelectLandlordAddress from './SelectLandlordAddress';

// Shortens the delay before the status of the PAN verification is fetched.
jest.mock('../../../core/navigation/useFocusedTimeout', () => {
  const { useFocusedTimeout } = jest.requireActual('../../../core/navigation/useFocusedTimeout');
  // Keeps the real hook and changes only the delay to 10 ms, whatever the page asks for. The
  // callback and isDue are passed on, so the rules for when the timeout runs still apply.
  return {
    useFocusedTimeout: (_: number, goOn: () => void, isDue?: boolean) => useFocusedTimeout(10, goOn, isDue),
  };
});

/**
 * Waits for the button to appear, so it can be used directly after a step that loads something.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Doesn't wait for the field. A test must first make sure that the form is on the screen, or
 * getByLabelText throws.
 */
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * The routes that the pages under test can lead to. A test finds one of these names as text once
 * the app has moved there.
 */
const steps = [
  'RentDashboard',
  'SelectLandlordAddress',
  'LandlordAddress',
  'LandlordDetails',
  'RentPanVerifying',
  'RentPanFailed',
  'RentPanSuccessful',
  'EligibleForPlScreen',
];

/**
 * Fills in the details of landlord l-2 but doesn't press Confirm, so that tests can first change a
 * field or prepare a response. The name and mobile number are valid and not the customer's own,
 * which leaves the PAN to decide the outcome.
 */
async function enterLandlord(pan: string) {
  await signInAs('asha');
  const opened = renderScreen(LandlordDetails, { id: 'l-2' }, steps);
  await screen.findByLabelText('Landlord’s Name');
  type('Landlord’s Name', 'Meera Shah');
  type('Landlord’s PAN', pan);
  type('Landlord’s Mobile Number', '9876511111');
  return opened;
}

// The first PAN is typed in lower case to show that it is accepted and converted. The next two
// differ from it in their digits, for which the sandbox refuses the PAN or leaves it pending. The
// last case stays on the form and shows an error.
test.each([
  ['abcpk1234f', 'RentPanSuccessful'],
  ['ABCPK1214F', 'RentPanFailed'],
  ['ABCPK1215F', 'RentPanVerifying'],
  ['ABCPR1234E', 'This is your own PAN. Please enter your landlord’s PAN.'],
])('entering the landlord’s PAN "%s" leads to "%s"', async (pan, text) => {
  await enterLandlord(pan);
  await press('Confirm');
  await screen.findByText(text);
  // Comparing the whole list also proves that exactly one request was sent. The customer's own PAN
  // is sent too, so its error appears after the request and doesn't prevent it.
  expect(requests('rentSaveLandlordDetails').map(({ body }) => body)).toEqual([
    { id: 'l-2', pan: pan.toUpperCase(), mobile: '9876511111', name: 'Meera Shah', service: 'RENT' },
  ]);
  // Personal data must not get into the reports. The pattern looks for fragments and ignores case,
  // so it also finds a PAN in lower case, such as abcpk1234f, or a part of the number.
  expect(JSON.stringify(phone.reports)).not.toMatch(/Meera|ABCP|98765111/i);
});

test('if the landlord’s PAN is rejected, the form still contains the typed PAN', async () => {
  const { navigation } = await enterLandlord('ABCPK1214F');
  await press('Confirm');
  await screen.findByText('RentPanFailed');
  // Goes back the way the customer would. The form must still be there with its state, because a
  // newly created one would start empty.
  act(() => navigation.pop());
  await screen.findByDisplayValue('ABCPK1214F');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled();
});

test('if the status of the landlord’s PAN verification can’t be loaded, the verification is shown as pending', async () => {
  await enterLandlord('ABCPK1234F');
  // Must come before the press, because the status is requested after the details have been saved.
  // The error affects only the status, so the save itself succeeds.
  mockNextResponse({ key: 'rentIsPanVerified', status: 500 });
  await press('Confirm');
  await screen.findByText('RentPanVerifying');
});

test('customers can’t enter themselves as their landlord', async () => {
  await enterLandlord('ABCPK1234F');
  const confirm = () => screen.getByRole('button', { name: 'Confirm' });
  expect(confirm()).toBeEnabled();
  type('Landlord’s Name', 'asha rao');
  expect(confirm()).toBeDisabled();
  screen.getByText(/This is your own name/);
  // Restores a valid name first, so that the own mobile number is the only reason left for the
  // disabled button.
  type('Landlord’s Name', 'Meera Shah');
  type('Landlord’s Mobile Number', GLOBAL_DATA.mobileNumber ?? '');
  expect(confirm()).toBeDisabled();
  screen.getByText(/This is your own mobile number/);
});

test('if the backend has rejected a landlord’s phone number, the form for the landlord’s details shows the reason', async () => {
  const person = await signInAs('asha');
  // Changes the sandbox's landlord before the page is rendered, so that the page finds the
  // rejection when it loads.
  Object.assign(landlordsOf(person)[1], { rentState: 'MOBILE_BELONGS_TO_CUSTOMER' });
  renderScreen(LandlordDetails, { id: 'l-2' }, steps);
  await screen.findByText(/This is your own mobile number/);
  type('Landlord’s Mobile Number', '9876511111');
  // Typing another number must remove the backend's reason at once. queryByText returns null for a
  // missing text, where getByText would throw.
  expect(screen.queryByText(/This is your own/)).toBeNull();
});

test('the landlord’s phone number is accepted with a country code', async () => {
  await enterLandlord('ABCPK1234F');
  type('Landlord’s Mobile Number', '919876511111');
  // The country code is cut off: 919876511111 becomes 9876511111. The eleven digits entered next
  // are no valid number, so they must lead to an error.
  await screen.findByDisplayValue('9876511111');
  type('Landlord’s Mobile Number', '98765111112');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  screen.getByText('Please enter valid mobile number');
});

test('a phone number that the customer selects from the contacts appears in the form for the landlord’s details', async () => {
  const { navigation } = await signInAs('asha').then(() =>
    renderScreen(LandlordDetails, { id: 'l-2' }, steps),
  );
  await screen.findByLabelText('Landlord’s Name');
  type('Landlord’s Name', 'Meera Shah');
  type('Landlord’s PAN', 'ABCPK1234F');
  // Returns to this page by its route name, as the contact page does.
  navigation.navigate('StatusScreen' as never, { phoneNo: '+91 98765 11111' } as never);
  await screen.findByDisplayValue('9876511111');
  await press('Confirm');
  // The optional chaining gives undefined until the request has been sent. The expectation then
  // fails and waitFor tries again.
  await waitFor(() =>
    expect(requests('rentSaveLandlordDetails')[0]?.body).toMatchObject({ id: 'l-2', name: 'Meera Shah' }),
  );
});

test('while the landlord’s PAN is being verified, the customer can refresh the status of the verification', async () => {
  const person = await signInAs('asha');
  // With this state the first refresh still finds the verification pending, and the second one
  // finds it complete.
  Object.assign(landlordsOf(person)[1], { rentState: 'PAN_VERIFYING', waits: 1 });
  renderScreen(RentPanVerifying, { id: 'l-2' }, steps);
  await press('Refresh Status');
  // Waits until the first refresh has ended, because a press on a disabled button has no effect.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Refresh Status' })).toBeEnabled());
  await press('Refresh Status');
  await screen.findByText('RentPanSuccessful');
});

test.each([
  [true, 'asha'],
  [false, 'pooja'],
])(
  'after the landlord’s PAN was refused, the app suggests a loan to eligible customers only (eligible: %s)',
  async (isOffered, name) => {
    await signInAs(name);
    if (!isOffered) mockNextResponse({ key: 'plccEligibleData', status: 200, body: { eligible: false } });
    renderScreen(RentPanFailed, { id: 'l-2' }, steps);
    // Waits until the app has asked about eligibility. Otherwise the check that "Transfer Now" is
    // missing could pass before there was any reason to show it.
    await waitFor(() => expect(requests('plccEligibleData')).toHaveLength(1));
    if (isOffered) await press('Transfer Now');
    else {
      expect(screen.queryByText('Transfer Now')).toBeNull();
      await press('Take Me Back');
    }
    await screen.findByText(isOffered ? 'EligibleForPlScreen' : 'LandlordDetails');
  },
);

test.each([
  ['the response arrives', {}],
  ['the response is lost', { isLost: true }],
  ['the backend saves it late', { bookedAfterMs: 50 }],
])('adding a landlord never creates a duplicate (case: %s)', async (_, answer) => {
  const person = await signInAs('vikram');
  // Makes the first loading of the landlords fail, so a new landlord must be recognised even when
  // no earlier list is known.
  mockNextResponse({ key: 'rentGetRecepients', status: 500 });
  renderScreen(RentAddLandlord, undefined, steps);
  // Loading the list and adding a landlord use the same key. The failure must be used up by the
  // first request, or it would hit the addition instead of the answer set below.
  await waitFor(() => expect(requests('rentGetRecepients')).toHaveLength(1));
  type('Monthly rent', '18,000');
  fireEvent.press(screen.getByRole('radio', { name: 'Other' }));
  type('What is this rent for?', 'Garage');
  mockNextResponse({ key: 'rentGetRecepients', ...answer });
  await press('Next');
  await screen.findByText('SelectLandlordAddress');
  // The typed "18,000" must arrive as the number 18000, and a second attempt would show up here as
  // a second pair.
  expect(landlordsOf(person).map(({ rentAmount, paidFor }) => [rentAmount, paidFor])).toEqual([
    [18000, 'Garage'],
  ]);
});

test('a new landlord appears in the list even if the customer leaves the form right after pressing "Next"', async () => {
  await signInAs('asha');
  // Loads the list beforehand, so that the test shows an existing list being updated.
  await landlords.ensureData();
  const { pressBack } = renderScreen(RentAddLandlord, undefined, steps);
  type('Monthly rent', '12,000');
  fireEvent.press(screen.getByRole('radio', { name: 'Office' }));
  // The delay keeps the request under way while the customer goes back, so the list must be
  // updated without the form.
  mockNextResponse({ key: 'rentGetRecepients', delayMs: 100 });
  await press('Next');
  pressBack();
  await waitFor(() => expect(landlords.getData()?.activeRecipients).toHaveLength(2));
});

test('the customer’s delivery address can be used as the landlord’s address', async () => {
  await signInAs('asha');
  renderScreen(SelectLandlordAddress, { id: 'l-2' }, steps);
  // The button can be found only after the address has loaded, and it stays disabled until the
  // radio button is pressed.
  expect(await screen.findByRole('button', { name: 'Confirm' })).toBeDisabled();
  fireEvent.press(screen.getByRole('radio'));
  await press('Confirm');
  await screen.findByText('LandlordDetails');
  expect(requests('rentSaveLandlordAddress')[0].body).toEqual({
    line1: '12 MG Road',
    line2: 'Indiranagar',
    line3: 'Near park',
    city: 'Bengaluru',
    pincode: '560001',
    landmark: 'Metro',
    state: 'Karnataka',
    id: 'l-2',
    service: 'RENT',
  });
});

// All three cases make getAddress reject: the first because vikram has no address in the sandbox,
// the others because the request itself fails.
test.each([
  ['the customer has no delivery address', {}],
  ['the delivery address can’t be loaded', { status: 500 }],
  ['the request for the delivery address gets no response', { status: 0 }],
])('the customer must type the landlord’s address if %s', async (_, answer) => {
  await signInAs('vikram');
  mockNextResponse({ key: 'rentGetDeliveryAddress', ...answer });
  renderScreen(SelectLandlordAddress, { id: 'l-2' }, steps);
  await screen.findByText('LandlordAddress');
});

test('the landlord’s address can be confirmed only when all fields are valid', async () => {
  await signInAs('asha');
  renderScreen(LandlordAddress, { id: 'l-2' }, steps);
  await screen.findByLabelText('City');
  type('Flat No./House/Building', '12 <b>');
  screen.getByText(/^Characters such as/);
  // Replaces the forbidden characters and fills in the rest. The PIN code 41100 is one digit
  // short, so it alone keeps the button disabled until 411001 is typed.
  for (const [field, text] of [
    ['Flat No./House/Building', '12'],
    ['Society/Street/Locality', 'MG Road'],
    ['Road/Area', 'Camp'],
    ['City', 'Pune'],
    ['State', 'Maharashtra'],
    ['Pincode', '41100'],
  ])
    type(field, text);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  type('Pincode', '411001');
  await press('Confirm');
  await screen.findByText('LandlordDetails');
  // The landmark was never typed, so the body must leave it out and not send an empty value.
  expect(requests('rentSaveLandlordAddress')[0].body).not.toHaveProperty('landmark');
});

test('if the connection is lost during the verification of a landlord’s UPI ID, the app fetches the result afterwards', async () => {
  const person = await signInAs('asha');
  landlordsOf(person)[1].rentState = 'PAN_VERIFIED';
  // The backend handles the verification but its response never arrives, so the app has to find
  // out the result with a further request.
  mockNextResponse({ key: 'pennyDropUpiV2', isLost: true });
  renderScreen(AccountUpi, { id: 'l-2' }, steps);
  fireEvent.changeText(await screen.findByLabelText('Enter UPI ID'), 'meera@qv');
  await press('Continue');
  await screen.findByText('UPI ID verified');
  expect(requests('pennyDropUpiV2')[0].body).toEqual({
    vpa: 'meera@qv',
    dropPenny: true,
    feature: 'VYNSTORE',
    id: 'l-2',
  });
  expect(JSON.stringify(phone.reports)).not.toContain('meera@qv');
  // The same button has two tasks: the first press verifies the UPI ID, and this one leaves the
  // page after the verification.
  await press('Continue');
  await screen.findByText('RentDashboard');
});
