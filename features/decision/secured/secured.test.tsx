/*
 * Tests the way to the bank's website in two halves: the page before it, with its permissions,
 * location and token, and the page that shows the website. The native web view is replaced by a
 * mock that draws nothing and keeps its latest props in `mockView`, so a test plays the website's
 * part by calling those props. The sandbox supplies the rest: `phone` holds the state of the
 * device and records links and reports, and `requests` lists the calls to the backend.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import PostofferWebview from './PostofferWebview';
import SecuredOfferJourneyToBank from './SecuredOfferJourneyToBank';
import { signOnPage } from './signOnPage';

type Props = import('react-native-webview').WebViewProps;
/**
 * The name has to start with "mock", because Jest moves `jest.mock` to the top of the file and
 * lets its factory refer only to outer variables with that prefix.
 */
let mockView: Props = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    mockView = props;
    return null;
  },
}));

// Returns the promise of the sign-in, so Jest waits for it before each test.
beforeEach(() => signInAs('farid'));

describe('page that opens the bank’s website', () => {
  // Renders the page and presses its button at once. The permissions and location of `phone` have
  // to be set before this call.
  const start = () => {
    renderScreen(SecuredOfferJourneyToBank, { fdInterestRate: 6.75, multiplier: 1.1 }, ['PostofferWebview']);
    fireEvent.press(screen.getByRole('button', { name: 'Complete Your Application' }));
  };

  // The same denied camera leads to "Grant Permission" on Android but to "Settings" on iOS. On
  // Android, a single blocked permission is enough for "Settings".
  test.each([
    ['android', { CAMERA: 'denied', MICROPHONE: 'blocked' }, 'Settings'],
    ['android', { CAMERA: 'denied' }, 'Grant Permission'],
    ['ios', { CAMERA: 'denied' }, 'Settings'],
  ] as const)(
    'on %s with the permissions %j, a dialog with the button "%s" appears before the bank’s website opens',
    async (system, answers, button) => {
      os.name = system;
      // Later sources win, so each case starts with everything granted and overrides only what it
      // lists. In the second case the microphone stays granted.
      Object.assign(
        phone.permissions,
        { CAMERA: 'granted', MICROPHONE: 'granted', LOCATION: 'granted' },
        answers,
      );
      // If the app asks the system again, the answer is a refusal too, so the dialog has to
      // appear.
      phone.permissionAnswer = 'denied';
      start();
      fireEvent.press(await screen.findByRole('button', { name: button }));
      await waitFor(() => expect(phone.openedLinks).toEqual(['settings:']));
      // No login token may be requested before the permissions are granted.
      expect(requests('fetchVendersUrl')).toEqual([]);
    },
  );

  test('if the app can only get the approximate location, it explains how to allow the precise location', async () => {
    phone.permissions.LOCATION = 'limited';
    start();
    await screen.findByText('In your phone’s settings, turn on ‘Use precise location’ for Quorvel');
    expect(screen.getByRole('button', { name: 'Settings' })).toBeTruthy();
  });

  test('on Android, the app turns on location services before it opens the bank’s website', async () => {
    phone.isPlaceOn = false;
    start();
    await screen.findByText('PostofferWebview');
    expect(phone.isPlaceOn).toBe(true);
  });

  test('if Location Services are off on an applicant’s iPhone, the app explains where to turn them on', async () => {
    os.name = 'ios';
    phone.isPlaceOn = false;
    // The permission is blocked as well, yet the dialog has to name Location Services, so the
    // switched-off service takes precedence as the explanation.
    phone.permissions.LOCATION = 'blocked';
    start();
    await screen.findByText('Turn on Location Services in Settings › Privacy & Security');
  });

  // Only the first case meets both conditions, the bank SBM and no card token. The other two each
  // break one of them.
  test.each([
    ['an applicant of SBM', null, 'SBM', true],
    ['a card holder', 'ct-1', 'SBM', false],
    ['an applicant of another bank', null, 'FED', false],
  ])(
    'on the page before the bank’s website, the back button is hidden only for applicants of the bank SBM (here: %s)',
    (_, cardToken, bankCode, isHeld) => {
      Object.assign(GLOBAL_DATA, { cardToken, bankCode });
      const { pressBack } = renderScreen(SecuredOfferJourneyToBank);
      // `pressBack` returns true if the page holds the back action, which has to agree with the
      // missing arrow in the next check.
      expect(pressBack()).toBe(isHeld);
      expect(screen.queryAllByRole('button', { name: 'Back' })).toHaveLength(isHeld ? 0 : 1);
    },
  );

  test('if the bank’s website can’t open because the login token is missing, the applicant can try again', async () => {
    const show = jest.spyOn(toast, 'show');
    // Only the next answer lacks the token, so the second press gets the sandbox's usual one and
    // succeeds.
    mockNextResponse({ key: 'fetchVendersUrl', status: 200, body: {} });
    start();
    await waitFor(() => expect(show).toHaveBeenCalledWith('Something Went Wrong!', 'short'));
    fireEvent.press(screen.getByRole('button', { name: 'Complete Your Application' }));
    await screen.findByText('PostofferWebview');
  });
});

describe('page with the bank’s website', () => {
  // Pretends that the website has moved to `url`. `act` lets React finish the resulting updates
  // before the test goes on.
  const visit = (url: string) => act(() => mockView.onNavigationStateChange?.({ url } as never));
  const open = () => renderScreen(PostofferWebview, { token: 'hand-1' }, ['Router']);

  test('`signOnPage` escapes special characters in the token that it inserts into the HTML page', () => {
    expect(signOnPage('"><script>')).toContain('value="&quot;&gt;&lt;script&gt;"');
  });

  test('the app closes the bank’s website only when the website opens the URL that leads back to the app', () => {
    const { pressBack } = open();
    const end = `${settings.sessionEndUrl}/?status=SESSION_TIMEOUT`;
    // Collects the status values of the logged "Status" reports. Other reports map to an empty
    // list, which `flatMap` drops.
    const ends = () =>
      phone.reports.flatMap(({ name, params }) =>
        name === 'Status' ? [(params as { statusValue: string }).statusValue] : [],
      );
    expect(pressBack()).toBe(true);
    // Here the closing URL is only a parameter in the address of another site, which must not end
    // the session.
    visit(`https://sbm.example/?back=${end}`);
    // The right URL must not end the session either as long as the bank isn't SBM.
    GLOBAL_DATA.bankCode = 'FED';
    visit(end);
    expect(ends()).toEqual([]);
    GLOBAL_DATA.bankCode = 'SBM';
    visit(end);
    expect(ends()).toEqual(['SESSION_TIMEOUT']);
  });

  test('if the bank’s website can’t be loaded, the applicant can close the page', () => {
    const show = jest.spyOn(toast, 'show');
    open();
    // Plays a failed page load, after which the page offers the "Close" button.
    act(() => mockView.onError?.({ nativeEvent: { description: 'net::ERR_FAILED' } } as never));
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    expect(screen.getByText('home')).toBeTruthy();
    expect(show).toHaveBeenCalledWith('Something Went Wrong!', 'short');
  });
});
