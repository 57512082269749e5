/*
 * Tests the address form against the sandbox backend: signing in picks a person with known
 * addresses, the helpers type and press as a customer would, and `addressesOf` shows what the
 * backend has stored. The cases cover a failed save, an edited default address, the marking of
 * invalid fields and the race between a typed city and the city lookup.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sleep } from '../../../core/helpers/sleep';
import { toast } from '../../../platform/toast';
import { addressesOf } from '../../../sandbox/answers/storeAddresses';
import { mockNextResponse, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AddressForm from './AddressForm';

/**
 * The spy still calls the real `show`; it just records the arguments.
 */
const say = jest.spyOn(toast, 'show');
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));

test('if a delivery address can’t be saved, the address form keeps the typed text', async () => {
  const person = await signInAs('pooja');
  renderScreen(AddressForm, { flowType: 'ADD' });
  await screen.findByLabelText('Full name');
  type('Full name', 'Pooja Shah');
  type('Mobile number', '123');
  screen.getByText('* Please enter a valid Mobile number');
  type('Mobile number', '9876543210');
  type('Address', '7 River Lane');
  type('State', 'Maharashtra');
  // The postal code and the city are still empty, so the button is disabled and the press must not
  // save anything.
  goOn();
  expect(addressesOf(person)).toEqual([]);

  type('Pin code', '411004');
  await waitFor(() => expect(screen.getByLabelText('City').props.value).toBe('Pune'));
  // The request itself succeeds with status 200, but its body reports a failure. The form must
  // treat this as an error too.
  mockNextResponse({ key: 'addNewAddress', status: 200, body: { success: false } });
  goOn();
  await waitFor(() => expect(say).toHaveBeenLastCalledWith('Please try after some time', 'long'));
  expect(screen.getByLabelText('Address').props.value).toBe('7 River Lane');

  // The mocked failure applied to one response, so the same press now reaches the normal sandbox
  // answer and the form closes.
  goOn();
  await screen.findByText('home');
  expect(addressesOf(person)).toMatchObject([{ line1: '7 River Lane', city: 'Pune', pincode: '411004' }]);
});

test('if the customer edits their default delivery address, it stays the default address', async () => {
  const person = await signInAs('asha');
  const [address] = addressesOf(person);
  // The checkout sets the default address just before the form opens, so the form's copy has the old value of
  // `shippingAddress`.
  renderScreen(AddressForm, { flowType: 'UPDATE', address: { ...address, id: 12, shippingAddress: false } });
  await screen.findByDisplayValue('4 Lake Road');
  type('Address', '5 Lake Road');
  mockNextResponse({ key: 'updateAddress', isLost: true });
  goOn();
  await screen.findByText('home');
  // Comparing the whole record proves that the edit changed `line1` and nothing else, although the
  // form was given `shippingAddress: false`.
  expect(addressesOf(person)[0]).toEqual({ ...address, line1: '5 Lake Road' });
});

test('the address form marks invalid fields of a saved address, until the customer or the app has changed them', async () => {
  const person = await signInAs('asha');
  // The mobile number is valid once the country code and spaces are removed, so it must not be
  // marked. The postal code has four digits instead of six, so it must be.
  const address = { ...addressesOf(person)[0], mobileNo: '+91 98765 43210', pincode: '4110' };
  renderScreen(AddressForm, { flowType: 'UPDATE', address });
  await screen.findByText('* Please enter a valid Pin code');
  // A space and not an empty text, because the form skips the check for an empty field.
  type('City', ' ');
  screen.getByText('* Please enter a valid City');
  expect(screen.queryByText('* Please enter a valid Mobile number')).toBeNull();
  type('Pin code', '411004');
  // The lookup for 411004 replaces the blank city, which removes the last message without further
  // typing.
  await waitFor(() => expect(screen.queryByText(/Please enter a valid/)).toBeNull());
  expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled();
});

test('a city that the customer types isn’t replaced by the city of the postal code', async () => {
  await signInAs('asha');
  renderScreen(AddressForm);
  await screen.findByLabelText('Pin code');
  // Must be set before the postal code is typed, because typing the sixth digit starts the lookup.
  // The answer arrives after 50 ms, when the city has already been typed, and the test waits 100
  // ms to be past it.
  mockNextResponse({ key: 'autofillLocality', delayMs: 50 });
  type('Pin code', '411004');
  type('City', 'Pimpri');
  await act(() => sleep(100));
  expect(screen.getByLabelText('City')).toHaveDisplayValue('Pimpri');
});
