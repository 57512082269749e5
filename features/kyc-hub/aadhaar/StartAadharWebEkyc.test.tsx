import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settings } from '../../../core/settings';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import StartAadharWebEkyc from './StartAadharWebEkyc';

type Props = import('react-native-webview').WebViewProps;
/**
 * The name must start with `mock`: Jest moves `jest.mock` above the imports and rejects other
 * outside variables in its factory.
 */
let mockView: Props = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    mockView = props;
    return null;
  },
}));

/**
 * Pages to which a status can lead. The tests recognize an open page by its name on the screen.
 */
const pages = ['AadharEkycOtpComplete', 'AadharKycPending', 'EmptyScreen', 'OfferRewind'];
let said: string[] = [];
beforeEach(async () => {
  await signInAs('farid');
  said = [];
  mockView = {};
  jest.spyOn(toast, 'show').mockImplementation((text) => void said.push(text));
});

/**
 * Returns only once the web view has a source, because `visit` would have no callback to call
 * before that.
 */
async function startSession() {
  const page = renderScreen(StartAadharWebEkyc, undefined, pages);
  fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  await waitFor(() => expect(mockView.source).toBeDefined());
  return page;
}
const visit = (url: string) => act(() => mockView.onNavigationStateChange?.({ url } as never));

// Each row holds the HTTP status, the response body and the expected page name or toast. The
// second row shows that a 200 response alone doesn't count as success.
test.each<[number, object, string]>([
  [200, { success: true }, 'AadharEkycOtpComplete'],
  [200, { success: false }, 'Something went wrong. Please try again!'],
  [226, {}, 'AadharEkycOtpComplete'],
  [409, {}, 'AadharKycPending'],
  [412, {}, 'OfferRewind'],
  [417, {}, 'EmptyScreen'],
  [500, {}, 'EmptyScreen'],
  [0, {}, 'Something went wrong. Please try again!'],
])(
  'after the Aadhaar provider’s web page has closed, the status response %i %j opens the page or shows the message "%s"',
  async (status, body, text) => {
    await startSession();
    mockNextResponse({ key: 'aadharWebStatus', status, body });
    const end = `${settings.sessionEndUrl}/?transid=t-1&errorMessage=null&errorCode=null`;
    visit(end);
    // Reports the same address a second time. The result must still be requested only once, as
    // checked below.
    visit(end);
    await waitFor(() => {
      // The expected text is either a toast, which is only collected in `said`, or the name of a
      // page on the screen.
      if (!said.includes(text)) expect(screen.getByText(text)).toBeTruthy();
    });
    expect(requests('aadharWebStatus').map((request) => request.body)).toEqual([{ transactionId: 't-1' }]);
  },
);

test('the first time the customer presses Back during the Aadhaar verification, a warning appears and the verification stays open', async () => {
  const { pressBack } = await startSession();
  pressBack();
  expect(said).toEqual(['Please press back again to exit Aadhaar KYC']);
  expect(screen.queryByRole('button', { name: 'Start' })).toBeNull();
  pressBack();
  fireEvent.press(screen.getByRole('button', { name: 'Start' }));
  await screen.findByRole('button', { name: 'Close' });
  // One press is enough in the second session, because the warning is given only once while the
  // screen stays mounted.
  pressBack();
  expect(screen.getByRole('button', { name: 'Start' })).toBeTruthy();
});
