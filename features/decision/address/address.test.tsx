/*
 * Tests the two address pages, the choice of the page that follows them, and the bands of the
 * address score. The page tests sign in to the sandbox, render a page and then check both the next
 * route and the requests that were sent. Failures and delays are set up with `mockNextResponse`
 * before the action that triggers the request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { getAddressScoreInfo } from '../../../shared/application/address/getAddressScoreInfo';
import { renderScreen } from '../../../ui/testing/renderScreen';
import AddressSelect from './AddressSelect';
import { goOnFromAddress } from './goOnFromAddress';
import ReChangeAddressNew from './ReChangeAddressNew';

/**
 * Routes that the pages under test can open. The tests recognize an opened route by its name on
 * the screen.
 */
const pages = ['FDSelection', 'ErrorScreen', 'ReChangeAddressNew', 'OfferLoading', 'AddressSelect'];
const button = (name: string) => screen.getByRole('button', { name });

// The tests for a new address install a fake clock. Without this reset it would carry over into
// later tests, where real timeouts would no longer fire by themselves.
afterEach(() => jest.useRealTimers());

test.each([
  ['QV', 'FED', 'StatusScreen'],
  ['QVL', 'SIB', 'FDSelection'],
  ['QVL', 'SBM', 'StatusScreen'],
])(
  'after the delivery address is confirmed, an applicant for the card %s of the bank %s continues on %s',
  (product, bankCode, route) => {
    Object.assign(GLOBAL_DATA, { product, bankCode });
    const navigate = jest.fn();
    goOnFromAddress({ navigate });
    // Compares the whole list of calls, so a second navigation or an extra argument would also
    // fail the test.
    expect(navigate.mock.calls).toEqual([[route]]);
    expect(GLOBAL_DATA.isInFlow).toBe(false);
  },
);

describe('delivery address that the bank already has', () => {
  // Without an address the body is undefined, which differs from a body that holds an address with
  // empty lines.
  const known = (status: number, address?: object) =>
    mockNextResponse({
      key: 'customerConfirmedAddress',
      status,
      body: address && { customerConfirmedAddress: address },
    });
  const open = async () => {
    await signInAs('rohan');
    GLOBAL_DATA.product = 'QVL';
  };

  test('the applicant can confirm the delivery address that the bank already has', async () => {
    await open();
    renderScreen(AddressSelect, undefined, pages);
    // A press on the text selects the card, which turns "Add New Address" off and makes "Confirm
    // Address" usable.
    fireEvent.press(await screen.findByText(/^1 MG Road/));
    expect(button('Add New Address')).toBeDisabled();
    fireEvent.press(button('Confirm Address'));
    await screen.findByText('FDSelection');
    expect(requests('changeAddress')[0].body).toEqual({ addressConfirmed: true });
  });

  test('if the delivery address was saved while the applicant was on another page, they continue with the next step when they return', async () => {
    await open();
    const { navigation } = renderScreen(AddressSelect, undefined, pages);
    fireEvent.press(await screen.findByText(/^1 MG Road/));
    mockNextResponse({ key: 'changeAddress', delayMs: 20 });
    fireEvent.press(button('Confirm Address'));
    act(() => navigation.push('ErrorScreen'));
    // Waits 100 ms, well beyond the delay of 20 ms, so the address is saved while `ErrorScreen` is
    // in front. That page must still be there afterwards.
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    screen.getByText('ErrorScreen');
    act(() => navigation.pop());
    screen.getByText('FDSelection');
  });

  test.each([
    [204, undefined, 'FDSelection'],
    [200, { line1: '', line2: null, city: 'Pune' }, 'Add New Address'],
    [200, { line1: 'Post Ara', pinCode: 802301 }, /802301, -, -/],
    [200, undefined, 'Add New Address'],
    [500, undefined, 'ErrorScreen'],
  ])(
    'if the request for the current delivery address returns %i %j, the page shows "%s"',
    async (status, address, text) => {
      // Signing in comes first, so that the prepared response is set up right before the page
      // requests the address.
      await open();
      known(status, address);
      renderScreen(AddressSelect, undefined, pages);
      await screen.findByText(text);
    },
  );
});

describe('entering a new delivery address', () => {
  const fill = (values: Record<string, string>) => {
    for (const [label, text] of Object.entries(values))
      fireEvent.changeText(screen.getByLabelText(new RegExp(label)), text);
  };
  const whole = { 'House No': 'Flat 5B', Area: 'Lake View', Landmark: 'Near Metro', Pincode: '560038' };

  async function open() {
    await signInAs('rohan');
    renderScreen(ReChangeAddressNew, undefined, pages);
    // The fake clock starts after signing in and rendering. The functions listed here stay real,
    // so that promises and the sandbox can still make progress while the timers stand still.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  }
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

  test('the quality score of a new delivery address changes only after the applicant has stopped typing', async () => {
    await open();
    fill(whole);
    wait(900);
    // Restarts the waiting time. Without a restart, the score would already be updated 100 ms
    // after this change, and the check for "LOW" at 900 ms would fail. At 1100 ms the new score
    // must be visible.
    fill({ Pincode: '560039' });
    wait(900);
    screen.getByText('LOW');
    wait(200);
    screen.getByText('GOOD');
    fireEvent.press(button('Confirm'));
    await screen.findByText('OfferLoading');
    const addressDetails = { line1: 'Flat 5B', line2: 'Lake View', line3: 'Near Metro', pinCode: '560039' };
    expect(requests('changeAddress')[0].body).toEqual({ addressDetails });
    expect(personNamed('rohan').address).toMatchObject(addressDetails);
  });

  test('an implausible delivery address is never sent, even if the applicant presses "Confirm" several times', async () => {
    await open();
    fill({ ...whole, 'House No': 'aaaa', Area: 'aaaa', Landmark: 'aaaa' });
    wait(1000);
    // "Maybe Later" must be absent before each of the four presses. It appears after the fourth,
    // where the next step presses it.
    for (let times = 1; times <= 4; times++) {
      expect(screen.queryByText('Maybe Later')).toBeNull();
      fireEvent.press(button('Confirm'));
    }
    fireEvent.press(button('Maybe Later'));
    expect(requests('changeAddress')).toHaveLength(0);
  });

  test.each([
    ['560', 'Please enter valid pincode', 0],
    ['000000', 'Invalid Pincode', 1],
  ])('a new delivery address with the pincode %s shows the error "%s"', async (pinCode, message, sent) => {
    await open();
    fill({ ...whole, Pincode: pinCode });
    wait(1000);
    fireEvent.press(button('Confirm'));
    await screen.findByText(message);
    // The pincode 560 is stopped in the form, so no request is sent. The pincode 000000 has six
    // digits and passes, so its error comes from the backend after one request.
    expect(requests('changeAddress')).toHaveLength(sent);
  });

  test('if the app can’t tell whether a new delivery address was saved, it shows the address that the bank has', async () => {
    await open();
    fill(whole);
    wait(1000);
    // With a lost response the result of sending is unknown, and neither success nor failure may
    // be shown.
    mockNextResponse({ key: 'changeAddress', isLost: true });
    fireEvent.press(button('Confirm'));
    await screen.findByText('AddressSelect');
  });
});

// The bands meet at whole numbers: 59 is "LOW" and 60 is "MEDIUM". A score of 59.5 lies between
// them and gets no band.
test.each([
  [-1, 'LOW'],
  [59, 'LOW'],
  [60, 'MEDIUM'],
  [69, 'MEDIUM'],
  [70, 'GOOD'],
  [59.5, undefined],
])('the address score %p is shown as %s', (score, band) =>
  expect(getAddressScoreInfo(score)?.scoreType).toBe(band),
);
