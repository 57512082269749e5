/*
 * Tests the three delivery address pages against the sandbox backend, from the press on the screen
 * to the request that is sent. `signIn` prepares the person and the permission, `renderScreen`
 * shows a page, and `press` and `choose` act on it. The results are read from three places: the
 * text on the screen, the last toast, and the recorded requests or the person's stored address.
 * `mockNextResponse` replaces a single answer where a test needs a failure.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ConfirmAddress from './ConfirmAddress';
import ConfirmAddressNew from './ConfirmAddressNew';
import InputAddress from './InputAddress';

/**
 * Toasts don't reach the screen in these tests, so their texts are checked through this spy.
 */
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
// `open` below switches to fake timers, which would otherwise stay on for the tests that follow.
afterEach(() => jest.useRealTimers());

/**
 * Pages that the tested screens may open. The tests recognise them by their name, which appears as
 * text.
 */
const pages = ['InputAddress', 'ErrorScreen'];
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const choose = async (name: RegExp | string) => fireEvent.press(await screen.findByText(name));
/**
 * Compares the whole text, including upper and lower case, with the most recent toast. `Please
 * select Address declaration` and `Please select address` are therefore different results.
 */
const lastToastIs = (text: string) => waitFor(() => expect(show).toHaveBeenLastCalledWith(text, 'long'));
/**
 * Counts attempts, not successes: a delivery request that the backend refuses is in this list too.
 */
const delivered = () => requests('set_card_delivery_address').map(({ body }) => body);

/**
 * Call this before rendering, because `ConfirmAddress` reads `allowAddressUpdate` as soon as it
 * loads the addresses. `null` is a case of its own and not the same as `false`.
 */
async function signIn(name: string, allowAddressUpdate: boolean | null) {
  await signInAs(name);
  GLOBAL_DATA.allowAddressUpdate = allowAddressUpdate;
}

describe('list of delivery addresses', () => {
  // The first Confirm has an address but no declaration, so it must end in a toast without any
  // request. After "No", the declaration has to be sent as `false`, which guards against code that
  // treats `false` like a missing answer.
  test('the delivery address that the applicant chooses is sent unchanged to the bank', async () => {
    await signIn('suhana', true);
    renderScreen(ConfirmAddress, undefined, pages);
    await choose(/Koregaon Park/);
    await press('Confirm');
    await lastToastIs('Please select Address declaration');
    expect(requests('get_card_holder_address_declaration')).toHaveLength(0);
    await choose('No');
    await press('Confirm');
    await waitFor(() => expect(personNamed('suhana').address.line2).toBe('Koregaon Park'));
    expect(requests('get_card_holder_address_declaration')[0].body).toEqual({ caSameAsPa: false });
    expect(delivered()).toEqual([{ address: expect.objectContaining({ id: 3, state: 'MH' }) }]);
  });

  // The list is loaded again on return, and its order may differ, so an index kept from before
  // could point to another address. The disabled button shows that the selection was cleared.
  test('an applicant who selects a delivery address and then opens another page must select the address again', async () => {
    await signIn('suhana', true);
    const page = renderScreen(ConfirmAddress, undefined, pages);
    await choose(/Koregaon Park/);
    act(() => page.navigation.navigate('InputAddress'));
    await screen.findByText('InputAddress');
    act(() => page.navigation.goBack());
    await screen.findByText(/Koregaon Park/);
    expect(await screen.findByRole('button', { name: 'Confirm' })).toBeDisabled();
  });

  // The same empty body with status 200 has two outcomes: an applicant who may choose goes to
  // `InputAddress`, and one who may not gets "Retry". Status 204 means `ErrorScreen`. In the
  // `null` row, the page opens `ErrorScreen` before it sends a request, so the mocked answer isn't
  // what causes it.
  test.each([
    [true, { key: 'retrieve_card_holder_addresses', status: 200, body: {} }, 'InputAddress'],
    [true, { key: 'retrieve_card_holder_addresses', status: 500 }, 'Retry'],
    [false, { key: 'customerConfirmedAddress', status: 0 }, 'Retry'],
    [false, { key: 'customerConfirmedAddress', status: 200, body: {} }, 'Retry'],
    [false, { key: 'customerConfirmedAddress', status: 204 }, 'ErrorScreen'],
    [null, { key: 'customerConfirmedAddress', status: 204 }, 'ErrorScreen'],
  ])(
    'if the backend returns no delivery address (applicant may choose one: %s, response: %j), the app shows "%s"',
    async (mayChoose, answer, text) => {
      await signIn('suhana', mayChoose);
      mockNextResponse(answer);
      renderScreen(ConfirmAddress, undefined, pages);
      await screen.findByText(text);
      // The other rows end on another page. After "Retry", the second request is no longer mocked,
      // so the sandbox's own address must appear.
      if (text !== 'Retry') return;
      await press('Retry');
      await screen.findByText(/1 MG Road/);
    },
  );
});

describe('preselected delivery address', () => {
  // Status 404 must leave the applicant on the page with the form still usable. The second press
  // then sends a different address, so two requests are expected: first id 2, then 1 MG Road.
  test('if the applicant chooses another delivery address than the preselected one, the chosen address is sent', async () => {
    await signIn('tejas', true);
    renderScreen(ConfirmAddressNew, undefined, pages);
    await press('Show more addresses');
    await choose(/^411004, 12 Law/);
    await choose('Yes');
    mockNextResponse({ key: 'set_card_delivery_address', status: 404 });
    await press('Confirm');
    await lastToastIs('Not able to set Delivery Address');
    fireEvent.press(screen.getAllByText(/^1 MG Road/)[0]);
    await press('Confirm');
    await waitFor(() => expect(delivered()).toHaveLength(2));
    expect(delivered()).toMatchObject([{ address: { id: 2 } }, { address: { line1: '1 MG Road' } }]);
  });

  // Covers two failures of the same request. After status 500 the page still offers the other
  // addresses, but none is selected, so Confirm asks for one. After status 0 the page shows
  // "Retry" instead.
  test('if the applicant’s current address can’t be loaded because of a connection error, "Retry" loads it again', async () => {
    await signIn('tejas', true);
    mockNextResponse({ key: 'customerConfirmedAddress', status: 500 });
    renderScreen(ConfirmAddressNew, undefined, pages);
    await choose('Yes');
    await press('Confirm');
    await lastToastIs('Please select address');
    // Removes the first page, so that the queries below can't match its elements.
    screen.unmount();

    mockNextResponse({ key: 'customerConfirmedAddress', status: 0 });
    renderScreen(ConfirmAddressNew, undefined, pages);
    await press('Retry');
    await screen.findByText('Your current address');
  });
});

describe('new delivery address', () => {
  // Valid input. The tests below change single fields of it, so a refusal can be traced to that
  // field.
  const good = {
    'House No': 'Flat 5B, Sunrise',
    Area: 'Lake View',
    Landmark: 'Near Metro',
    Pincode: '411001',
  };
  // Turns the label into a pattern, so `Area` also finds a field whose label contains more text
  // than that.
  const fill = (values: Record<string, string>) => {
    for (const [label, text] of Object.entries(values))
      fireEvent.changeText(screen.getByLabelText(new RegExp(label)), text);
  };
  // Brings the form to the point where only the final Confirm is missing: fields filled, toast
  // about the missing declaration seen, "Yes" chosen. Each caller has therefore already pressed
  // Confirm once.
  async function open(values: Record<string, string>) {
    await signIn('suhana', true);
    renderScreen(InputAddress, undefined, pages);
    // The three functions that aren't faked let promises and other asynchronous work finish while
    // the clock stands still. Timers then run only when the test advances them.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
    fill(values);
    act(() => jest.advanceTimersByTime(1000));
    await press('Confirm');
    await lastToastIs('Please select Address declaration');
    await choose('Yes');
  }

  // `fill` sets no id, so the id 4 in the delivery request shows that the saved address is
  // delivered, not just the text of the form.
  test('a new delivery address is saved, and the card is delivered to it', async () => {
    await open(good);
    await press('Confirm');
    await waitFor(() => expect(personNamed('suhana').address.line1).toBe('Flat 5B, Sunrise'));
    expect(delivered()).toEqual([{ address: expect.objectContaining({ id: 4, pinCode: '411001' }) }]);
  });

  // The last column is the number of declaration requests. The pincode `41` is stopped before
  // anything is sent, so it is 0. `011001` has six digits and gets as far as the declaration, so
  // it is 1. In neither case may the address be saved.
  test.each([
    [{ ...good, Pincode: '41' }, 'Please enter valid pincode', 0],
    [{ ...good, Pincode: '011001' }, 'Invalid Pincode', 1],
  ])('a new delivery address with invalid input isn’t sent: %j', async (values, text, declarations) => {
    await open(values);
    await press('Confirm');
    await screen.findByText(text);
    expect(requests('get_card_holder_address_declaration')).toHaveLength(declarations);
    expect(requests('save_card_holder_address')).toHaveLength(0);
  });

  test('a new delivery address outside the chosen city is refused', async () => {
    await open({ ...good, Pincode: '560038' });
    await press('Confirm');
    await lastToastIs('Please Input Address of pre selected city');
    expect(delivered()).toHaveLength(0);
  });

  // Four presses on Confirm must not save the repeated letters. "Maybe Later" then has to lead to
  // exactly one delivery request.
  test('the applicant can keep a delivery address that looks incomplete by pressing "Maybe Later"', async () => {
    await open({ ...good, 'House No': 'aaaaaaaaa', Area: 'aaaaaaaaa', Landmark: 'aaaaaaaaa' });
    for (let times = 1; times <= 4; times++) await press('Confirm');
    expect(requests('save_card_holder_address')).toHaveLength(0);
    await press('Maybe Later');
    await waitFor(() => expect(delivered()).toHaveLength(1));
  });
});
