/*
 * Tests the checkout of physical goods against the sandbox, from the rendered page to the data of
 * the order. `openCheckout` signs in, renders the page for an item that costs ₹ 1999 and collects
 * in `decided` what the page passes to `getNextState`. `mockNextResponse` changes only the next
 * response to a request, so it has to come before the step that sends it. Some tests call the
 * address functions directly, without a page.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { addressesOf } from '../../../sandbox/answers/storeAddresses';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { typeKeys } from '../../../ui/testing/typeKeys';
import type { OrderData } from '../payment/orderBody';
import { addNewAddress, addresses, deliverTo } from './addresses';
import { addressText } from './addressText';
import PhysicalCheckout from './PhysicalCheckout';

const show = jest.spyOn(toast, 'show');
// Clears the calls of the previous test, which would otherwise count in the assertions, and
// replaces the toast with a function that does nothing.
beforeEach(() => {
  show.mockReset().mockImplementation(() => {});
});

async function openCheckout(name = 'asha') {
  const person = await signInAs(name);
  const decided: OrderData[] = [];
  const { navigation } = renderScreen(
    () => (
      <PhysicalCheckout
        options={{ service: 'PHYSICAL_GOODS', itemNo: '201', amount: 1999 }}
        getNextState={(data) => decided.push(data)}
        onBackPress={() => {}}
        isOrdering={false}
      />
    ),
    undefined,
    ['AddressForm'],
  );
  // This heading appears only once the checkout has finished loading. The addresses can still be
  // missing at this point, so the tests wait for them separately.
  await screen.findByText('Delivering to');
  return { person, decided, navigation };
}
/**
 * Matches only the start of the text, because the amount changes with the reward points.
 */
const buy = () => act(async () => fireEvent.press(screen.getByRole('button', { name: /^Buy For/ })));
const choose = async (name: RegExp) =>
  act(async () => fireEvent.press(await screen.findByRole('radio', { name })));

test('if the selected delivery address can’t be saved as the default address, the checkout creates no order', async () => {
  const { person, decided } = await openCheckout();
  await screen.findByText('Please select an address to proceed.');
  await buy();
  // Without a selected address, the press has no effect.
  expect(requests('setDefaultAddress')).toHaveLength(0);

  await choose(/Sahyadri Tower/);
  // Only this one request fails, so the second press on "Buy" below succeeds with the same
  // selection.
  mockNextResponse({ key: 'setDefaultAddress', status: 400 });
  await buy();
  await waitFor(() => expect(show).toHaveBeenCalledWith('Please try after some time', 'long'));
  expect(decided).toEqual([]);

  await buy();
  await waitFor(() => expect(decided).toHaveLength(1));
  // The order was passed on only after address 13 had become the default in the sandbox.
  expect(addressesOf(person).find(({ shippingAddress }) => shippingAddress)?.id).toBe(13);
  // Pressing the selected address again deselects it, which disables the button.
  await choose(/Sahyadri Tower/);
  expect(screen.getByRole('button', { name: /^Buy For/ })).toBeDisabled();
});

test.each([
  ['250', 'You save ₹ 62.50', 250],
  ['1200.75', 'You save ₹ 300.00', 1200],
  ['99', 'Use at least 100 points', 0],
  ['1000000', 'You can use up to 4,200 points', 0],
  ['all', 'Use at least 100 points', 0],
])(
  'if the customer enters "%s" reward points, the checkout shows the savings, or why the points can’t be used',
  async (typed, told, points) => {
    const { decided } = await openCheckout();
    await choose(/Lake Road/);
    fireEvent.press(await screen.findByRole('switch', { name: 'Use reward points' }));
    // The switch fills in the maximum of 4,200 points, worth ₹ 1050, and 1999 - 1050 = 949.
    expect(screen.getByRole('button', { name: 'Buy For ₹ 949.00' })).toBeTruthy();
    typeKeys('Points', typed);
    expect(screen.getByText(told)).toBeTruthy();
    // For 250 points, 1999 - 62.5 gives "1,936.50".
    const total = (1999 - points / 4).toLocaleString('en-IN', { minimumFractionDigits: 2 });
    expect(screen.getByRole('button', { name: `Buy For ₹ ${total}` })).toBeTruthy();
    await buy();
    await waitFor(() => expect(decided).toMatchObject([{ payWithRewardPoints: points }]));
  },
);

// `PaymentOptions` fixes the place of the EMIs at its first render. The delay of 1500 ms makes the
// plans arrive after that.
test.each([
  ['before the page appears', 'above', 0, ['Choose from EMI', 'Pay full amount']],
  ['after the page has appeared', 'below', 1500, ['Pay full amount', 'Choose from EMI']],
])('EMIs that load %s are shown %s “Pay full amount”', async (_when, _place, delayMs, titles) => {
  await signInAs('asha');
  mockNextResponse({ key: 'storeEmiPlans', delayMs });
  await openCheckout();
  await screen.findByRole('radio', { name: 'Choose from EMI' });
  const options = screen.getAllByRole('radio', { name: /^(Choose from EMI|Pay full amount)$/ });
  // The radio buttons are found in the order in which they are rendered, so comparing the titles
  // checks their positions.
  expect(options.map((each) => each.props.accessibilityLabel)).toEqual(titles);
  expect(screen.getByRole('radio', { name: 'Pay full amount' })).toBeChecked();
});

test('the checkout selects a newly added delivery address', async () => {
  const { navigation } = await openCheckout('pooja');
  fireEvent.press(await screen.findByRole('button', { name: '+ Add New Address' }));
  await screen.findByText('AddressForm');
  // The address gets saved although its response is lost, so the app still has to report success.
  mockNextResponse({ key: 'addNewAddress', isLost: true });
  await act(() => addNewAddress({ line1: '7 Hill Road', city: 'Pune' }));
  expect(show).toHaveBeenLastCalledWith('Address added successfully', 'long');
  // Going back gives the checkout the focus again. It then finds an id that it didn't know before
  // and selects it.
  act(() => navigation.goBack());
  const added = await screen.findByRole('radio', { name: /Hill Road/ });
  expect(added).toBeChecked();
});

test('if the delivery addresses can’t be loaded, the checkout shows an error instead of an empty list', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'getAllAddresses', status: 0 });
  await openCheckout();
  await screen.findByText(/couldn’t load your addresses/);
  // `getByRole` throws if the button is missing, so this line is a check even without `expect`.
  screen.getByRole('button', { name: '+ Add New Address' });
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  await screen.findByRole('radio', { name: /Lake Road/ });
});

// The first change is saved and only its response is lost, so the result is true. The second one
// isn't saved, so the result is false.
test('if the response to changing the default delivery address is lost, the app checks whether the change was saved', async () => {
  await signInAs('asha');
  await addresses.fetch();
  mockNextResponse({ key: 'setDefaultAddress', isLost: true });
  expect(await deliverTo(13)).toBe(true);
  mockNextResponse({ key: 'setDefaultAddress', status: 0 });
  expect(await deliverTo(12)).toBe(false);
});

test('if a new delivery address can’t be saved, the app doesn’t say that the address was added', async () => {
  await signInAs('asha');
  mockNextResponse({ key: 'addNewAddress', status: 0 });
  expect(await addNewAddress({ line1: '7 Hill Road', city: 'Pune' })).toBe(false);
  // Rules out only the success message, because a toast about the failure is fine.
  expect(show).not.toHaveBeenCalledWith('Address added successfully', 'long');
});

// Empty parts are skipped, and the pincode follows a space instead of a comma. An address with
// only a name gives an empty text, by which `DeliveryCard` leaves it out.
test.each([
  [{ line1: '4 Lake Road', pincode: 411001 }, '4 Lake Road 411001'],
  [{ line1: 'A', line2: '', city: 'Pune', state: 'MH' }, 'A, Pune, MH'],
  [{ pincode: '411001' }, '411001'],
  [{ fullName: 'Asha' }, ''],
])('the delivery address %o is formatted as "%s"', (address, text) => {
  expect(addressText(address)).toBe(text);
});
