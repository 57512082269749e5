/*
 * Tests the deposit list, the details page and the metal card order against a sandbox backend. A
 * test signs in as a named person whose records fit the case, can change how the next response
 * behaves, then renders a page and acts on it as a customer would. The results are checked in two
 * ways: by the texts on the screen and by the number of requests that were sent. The second shows
 * that a list isn't fetched needlessly and that a card isn't ordered twice.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { confirmLate, mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { deposits, type FdAccount } from '../../../shared/fd/deposits';
import { renderScreen } from '../../../ui/testing/renderScreen';
import MetalUpgrade from './MetalUpgrade';
import MyFDPage from './MyFDPage';
import YourFDDetailsScreen from './YourFDDetailsScreen';

/**
 * Screens that the tested pages can navigate to. A test recognises that one of them has opened by
 * finding its name as text.
 */
const others = ['LimitIncreaseLandingPage', 'YourFDDetailsScreen', 'FDStatusScreen', 'PrimaryControls'];

// Restores toast.show, which several tests replace, so that no test sees the calls of another.
afterEach(() => jest.restoreAllMocks());

test('the list of fixed deposits is refetched as long as one of the deposits is pending', async () => {
  await signInAs('padma');
  renderScreen(MyFDPage, undefined, others);
  await screen.findByText('Processing Your FD');
  // The label "FD Amount" appears on the cards of open deposits but not on the banners, so this
  // counts the open ones.
  expect(screen.getAllByText('FD Amount')).toHaveLength(2);
  screen.getByText('Renewed');
  await screen.findByText('Increase Credit Limit');
  // A banner for a pending deposit has no press handler, so the status page must not open.
  fireEvent.press(screen.getByText('Processing Your FD'));
  expect(screen.queryByText('FDStatusScreen')).toBeNull();

  // Changes the record in the sandbox, not the list that the app already holds. The app can learn
  // of it only through another request.
  personNamed('padma').fixedDeposits[2].status = 'SUCCESS';
  fireEvent.press(screen.getByText('FD creation failed'));
  await screen.findByText('FDStatusScreen');
  // The list held by the app still contains a pending deposit, so this call fetches again and
  // brings the count from 1 to 2.
  await deposits.ensureData();
  expect(requests('fdDetails')).toHaveLength(2);
  // The FDs aren't fetched a third time, because none of them is pending any more.
  await deposits.ensureData();
  expect(requests('fdDetails')).toHaveLength(2);
});

test('a customer who is switching to another card can’t add money to the old card’s FD', async () => {
  await signInAs('tehmina');
  renderScreen(MyFDPage, undefined, others);
  await screen.findByText('FD Amount');
  // The row is also missing before the answer arrives, so checking at once would prove nothing.
  // The test waits for the request and then another 50 ms, which gives the answer time to take
  // effect.
  await waitFor(() => expect(requests('creditLimitIncEligibility')).toHaveLength(1));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(screen.queryByText('Increase Credit Limit')).toBeNull();
});

test('if the FDs can’t be loaded, the customer can try again', async () => {
  await signInAs('omar');
  // Applies to the next request only, so the one sent by Retry succeeds.
  mockNextResponse({ key: 'fdDetails', status: 500 });
  renderScreen(MyFDPage, undefined, others);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('FD ID: FD-1');
});

// Each case lists a name, the deposit, the texts that must appear and the texts that must not. In
// the first case, "50000.75" loses its fraction and shows as "₹  50000". In the second, "soon"
// isn't a number, so the row "Current Deposit" is missing, as are the rows whose values aren't
// given at all.
test.each<[string, FdAccount | undefined, string[], string[]]>([
  [
    'all values',
    {
      initialDepositAmount: '50000.75',
      currentDepositAmount: 52_000,
      maturityAmount: '53464.00',
      netInterestRate: 6.5,
      maturityDate: { year: 2027, monthValue: 3, dayOfMonth: 5 },
    },
    ['₹  50000', '₹  52000', '6.5%', 'Maturity date March 5, 2027'],
    [],
  ],
  [
    'some unknown values',
    {
      accountNo: 'F1',
      currentDepositAmount: 'soon',
      maturityDate: { year: 2027, monthValue: 2, dayOfMonth: 31 },
    },
    ['FD ID: F1'],
    ['Current Deposit', 'Maturity Amount', 'FD Interest'],
  ],
  ['no data', undefined, [], ['Initial Deposit']],
])('the page with an FD’s details leaves out unknown values (FD with %s)', async (_, data, shown, absent) => {
  // The note about closing the deposit is expected in all three cases, which shows that the page
  // renders even without data.
  await signInAs('omar');
  renderScreen(YourFDDetailsScreen, { data }, others);
  for (const text of shown) screen.getByText(text);
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
  screen.getByText(/^Closure of your FD/);
});

/**
 * Has no reference number on purpose. Tests that order a card add one made from the customer
 * number, and the last test uses the object as it is to trigger the redirect.
 */
const upgrade = { type: 'FD_METAL_UPGRADE', isMetalUpgrade: true, deficitAmount: 0 };

test('if the response to a metal card order is lost, the app checks the order’s status instead of ordering a second card', async () => {
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { customerNo } = await signInAs('ishita');
  const refData = { ...upgrade, refNum: `R-${customerNo}` };
  // The order reaches the backend, but the app gets no response. The confirmation must therefore
  // come from a status check, and the count of 1 proves that the order wasn't sent again.
  mockNextResponse({ key: 'postReissuance', isLost: true });
  renderScreen(MetalUpgrade, { refData }, others);
  fireEvent.press(await screen.findByText('Get my metal card'));
  await screen.findByText('Your metal card is on its way');
  expect(requests('postReissuance')).toHaveLength(1);
});

test('if the customer orders a metal card again before the first order is confirmed, only one card is ordered', async () => {
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { customerNo } = await signInAs('ishita');
  // Opens the page and presses the button. It is called twice to imitate a customer who leaves and
  // comes back.
  const order = async () => {
    renderScreen(MetalUpgrade, { refData: { ...upgrade, refNum: `R-${customerNo}` } }, others);
    fireEvent.press(await screen.findByText('Get my metal card'));
  };
  // Keeps the first order unconfirmed while the page is closed and opened again. The second press
  // then has to lead to the confirmation without another order request.
  confirmLate('postReissuance');
  await order();
  screen.unmount();
  await order();
  await screen.findByText('Your metal card is on its way');
  expect(requests('postReissuance')).toHaveLength(1);
});

// The second text joins the title and the text of the page for a lapsed offer, because a toast has
// just one text.
test.each([
  [false, 'Your metal card is on its way'],
  [true, 'This metal card can’t be ordered any more. If you have already ordered it, it’s on its way.'],
])(
  'if the customer leaves the page while their metal card is being ordered, a toast shows the result (order sent twice: %s)',
  async (isRepeated, text) => {
    const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
    const { customerNo } = await signInAs('ishita');
    // The delay of 30 ms leaves time to press Back before the response arrives. The result then
    // has no page to appear on and must be shown as a toast.
    mockNextResponse({ key: 'postReissuance', delayMs: 30, isRepeated });
    renderScreen(MetalUpgrade, { refData: { ...upgrade, refNum: `R-${customerNo}` } }, others);
    fireEvent.press(await screen.findByText('Get my metal card'));
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    await waitFor(() => expect(show).toHaveBeenCalledWith(text, 'long'));
  },
);

// The two cases differ in whether the customer is still waiting for a metal card, but the page
// must show the same message for both.
test.each([
  ['the metal card is no longer offered', false],
  ['the phone has sent the order twice', true],
])(
  'if the backend refuses an order because %s, the page says that an earlier order is on its way',
  async (_, isRepeated) => {
    const person = await signInAs('ishita');
    renderScreen(MetalUpgrade, { refData: { ...upgrade, refNum: `R-${person.customerNo}` } }, others);
    await screen.findByText('Get my metal card');
    // Changed only after the page has loaded, so that the refusal meets the order itself and not
    // the loading of the address.
    person.awaitsMetalCard = isRepeated;
    mockNextResponse({ key: 'postReissuance', isRepeated });
    fireEvent.press(screen.getByText('Get my metal card'));
    await screen.findByText('This metal card can’t be ordered any more');
    screen.getByText('If you have already ordered it, it’s on its way.');
    // A refusal must not look like a fresh confirmation, although the page mentions an earlier
    // order.
    expect(screen.queryByText('Your metal card is on its way')).toBeNull();
  },
);

test('if ordering a metal card fails, the customer can order the card again', async () => {
  const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
  const { customerNo } = await signInAs('ishita');
  // This failure doesn't mean that the offer has lapsed, so the form stays open. The test expects
  // a toast and then waits until the button can be pressed again.
  mockNextResponse({ key: 'postReissuance', status: 400 });
  renderScreen(MetalUpgrade, { refData: { ...upgrade, refNum: `R-${customerNo}` } }, others);
  fireEvent.press(await screen.findByText('Get my metal card'));
  await waitFor(() => expect(show).toHaveBeenCalledWith('Something went wrong!', 'long'));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Get my metal card' })).toBeEnabled());
  screen.unmount();

  // Opens the page without a reference number. It can't offer an order then and must lead back to
  // the card tab.
  renderScreen(MetalUpgrade, { refData: upgrade }, others);
  await act(async () => {});
  await screen.findByText('PrimaryControls');
});
