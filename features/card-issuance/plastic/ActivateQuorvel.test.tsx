/*
 * Runs the page against the sandbox backend and a simulated phone: a test signs in, opens the
 * page, sends codes as the camera would, and waits for the name of the next page to appear. Beyond
 * the screen, the tests count the activation requests and read the session and the list of cards,
 * because a successful scan must change both. Several cases disturb the timing with late, lost or
 * failing responses. These must be set up before the scan or the render that triggers the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { timeScale } from '../../../core/requests/timing';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import {
  confirmLate,
  mockNextResponse,
  personNamed,
  phone,
  requests,
  signInAs,
} from '../../../sandbox/testing';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { cardChanges } from '../../../shared/card/details/cardChanges';
import { renderScreen } from '../../../ui/testing/renderScreen';
import ActivateQuorvel from './ActivateQuorvel';

const CODE = 'KIT-7890';
const scan = (text: string) => act(() => phone.send('code', text));
const sent = () =>
  requests('activate_card').map(({ body }) => (body as { activationData: string }).activationData);

async function openScanner() {
  await signInAs('sunil');
  await listedCards.fetch();
  const page = renderScreen(ActivateQuorvel, undefined, ['QuorvelActivated', 'DashBoardHome']);
  // The field is there only while the camera view is mounted. Before that, a code couldn't reach
  // the page.
  await screen.findByLabelText('Or type the code here');
  return page;
}

test('after scanning a wrong QR code, the customer can still scan the right one to activate their physical card', async () => {
  const changed = jest.fn();
  const stop = cardChanges.addListener('activated', changed);
  await openScanner();
  await scan('KIT-1111');
  fireEvent.press(await screen.findByRole('button', { name: 'Scan again' }));
  // The page trims this to KIT-7890 before sending it. The same code on the next line is dropped
  // because the scanner pauses after each code, so two requests remain in total.
  await scan(` ${CODE}\n`);
  await scan(CODE);
  await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
  expect(sent()).toEqual(['KIT-1111', CODE]);
  expect([GLOBAL_DATA.virtual[0], new CardDetailsList().getPrimaryCardDetails()?.virtual]).toEqual([
    false,
    false,
  ]);
  expect(changed).toHaveBeenCalledWith('VISA');
  stop();
});

test('if the bank replaces the card after the login, the customer can activate the new card', async () => {
  await openScanner();
  Object.assign(personNamed('sunil').cards[0], { cardToken: 'ct-new', number: '4111111111115555' });
  await act(() => listedCards.fetch());
  await scan('KIT-5555');
  await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
});

test.each([
  ['arrives during the scan', 1, ['KIT-5555']],
  // The first request contains the token of the replaced card, so the app sends the code again.
  ['takes longer than five seconds', 100, ['KIT-5555', 'KIT-5555']],
])(
  'if the bank has replaced the card since the login, the first scan activates the new card, even if the list of cards %s',
  async (_, speed, requested) => {
    // At speed 100, the wait for the list in `activatePhysicalCard` ends before the list arrives,
    // so the old token goes out first, is refused, and the code is sent again with ct-new.
    timeScale.speed = speed;
    const { cards } = await signInAs('sunil');
    cards[0].virtual = false;
    await listedCards.fetch();
    Object.assign(cards[0], { cardToken: 'ct-new', number: '4111111111115555', virtual: true });
    // The customer scans the QR code before the new list of cards arrives.
    mockNextResponse({ key: 'cardStatus', delayMs: 300 });
    // Opening the page requests the list of cards, so the delayed response has to be queued before
    // this line.
    renderScreen(ActivateQuorvel, undefined, ['QuorvelActivated']);
    await screen.findByLabelText('Or type the code here');
    await scan('KIT-5555');
    await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
    expect(sent()).toEqual(requested);
  },
);

test('if a deep link opens the card’s QR code scanner and the camera isn’t allowed, the page explains where to allow it', async () => {
  phone.permissionAnswer = 'blocked';
  await signInAs('sunil');
  renderScreen(ActivateQuorvel);
  await screen.findByText('To scan the QR code, allow Quorvel to use the camera in your phone’s settings.');
  expect(screen.queryByLabelText('Or type the code here')).toBeNull();
});

test('a physical card counts as activated even if the response to the activation request is lost', async () => {
  await openScanner();
  // The outcome then rests on the list of cards: the activation counts if the card there is no
  // longer virtual.
  mockNextResponse({ key: 'activate_card', isLost: true });
  await scan(CODE);
  await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
});

test.each([
  ['stays on the page', false],
  ['opens the page again', true],
])(
  'the success page opens for a customer who %s, even if the backend confirms the activation of the physical card late',
  async (_, isNewVisit) => {
    await openScanner();
    confirmLate('activate_card');
    await scan(CODE);
    await screen.findByText(/start the scan again/);
    if (isNewVisit) {
      // The new visit must start before the confirmation. A page that opens with a card that is
      // already physical treats this as the normal state and doesn't open the success page by
      // itself.
      screen.unmount();
      renderScreen(ActivateQuorvel, undefined, ['QuorvelActivated']);
    }
    await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
    expect(sent()).toHaveLength(1);
  },
);

test('if the customer opens another page while the physical card is being activated, the success page opens when they return', async () => {
  const { navigation } = await openScanner();
  mockNextResponse({ key: 'activate_card', delayMs: 50 });
  await scan(CODE);
  act(() => navigation.push('DashBoardHome'));
  await waitFor(() => expect(GLOBAL_DATA.virtual[0]).toBe(false));
  expect(screen.queryByLabelText('Or type the code here')).toBeNull();
  act(() => navigation.goBack());
  await screen.findByText('QuorvelActivated', {}, { timeout: 4000 });
});

test.each([
  ['the backend returns an error', CODE, 1],
  ['the QR code is empty', ' ', 0],
])(
  'if %s, the card’s QR code scanner explains how to scan again and sends no further request',
  async (_, code, requested) => {
    const { pressBack } = await openScanner();
    mockNextResponse({ key: 'activate_card', status: 500 });
    await scan(code);
    await screen.findByText(/start the scan again/);
    await scan(CODE);
    // The code " " is empty after trimming, so it causes no request at all. In the other case,
    // only the scan that failed has sent one.
    expect(sent()).toHaveLength(requested);
    pressBack();
    await waitFor(() => expect(screen.getByText('DashBoardHome')).toBeTruthy());
  },
);
