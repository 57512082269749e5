/*
 * Tests the in-app browser without a native web view. A mock records the props of each web view,
 * and the tests then play the part of the web page: they call the recorded callbacks and run the
 * injected script in a separate JavaScript context. `open` must run before `view`, because only
 * rendering fills the map of recorded props.
 */
import { runInNewContext } from 'node:vm';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { links } from '../../platform/links';
import { phone } from '../../sandbox/testing';
import { WEB_REDIRECTION_DATA } from '../../shared/links/WEB_REDIRECTION_DATA';
import { renderScreen } from '../../ui/testing/renderScreen';
import ExternalLink from './ExternalLink';

type Props = import('react-native-webview').WebViewProps;
/**
 * Props of the last render for each URL, so that tests call current callbacks. Jest moves
 * `jest.mock` above the imports and lets its factory use outer variables only if their names start
 * with "mock".
 */
const mockViews = new Map<string, Props>();
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    mockViews.set((props.source as { uri: string }).uri, props);
    return null;
  },
}));

const OURS = 'https://help.quorvel.example/session/';
/**
 * The token contains characters that can end a script or a string literal early. The tests expect
 * it to arrive unchanged.
 */
const record = { authentication_info: 'token </script> " \u2028', calledFrom: 'APP' };

/**
 * Fills the shared object before rendering, because the page reads it during its first render.
 */
const open = (url: string | null, calledFrom?: string) => {
  Object.assign(WEB_REDIRECTION_DATA, { url, headerName: 'Demog Change', data: record });
  return renderScreen(ExternalLink, { calledFrom }, ['Profile']);
};
const view = (url = OURS) => {
  const props = mockViews.get(url);
  if (!props) throw new Error(`No view shows ${url}`);
  return props;
};
/**
 * Runs the script that the app injects into web pages, on a page of the website `origin`. Returns the messages that the
 * script sends to the web page.
 */
function messagesTo(origin: string, script = view().injectedJavaScript): unknown[] {
  const heard: unknown[] = [];
  // The script sees only `postMessage` and the origin. The target is recorded too, because a
  // browser delivers a message only to a window of that origin.
  const window = { postMessage: (text: string, target: string) => heard.push([JSON.parse(text), target]) };
  if (script) runInNewContext(script, { window, location: { origin } });
  return heard;
}
/** Returns true if the web view loads the URL itself, instead of passing it to another app. */
const loads = (url: string, isTopFrame = true) =>
  // This cast is safe, because the web view reads only these two fields of the request.
  view().onShouldStartLoadWithRequest?.({ url, isTopFrame } as never);
const sendFromPage = (message: unknown, url: string) =>
  act(() => view().onMessage?.({ nativeEvent: { data: JSON.stringify(message), url } } as never));

beforeEach(() => {
  mockViews.clear();
  // Each link counts as openable, so the phone isn't the reason if one stays closed.
  jest.spyOn(links, 'canOpen').mockResolvedValue(true);
});

test('the in-app browser passes customer data to the website that the app has opened, but not to other websites', () => {
  open(OURS, 'DemogChanges');
  expect(messagesTo('https://help.quorvel.example')).toEqual([[record, 'https://help.quorvel.example']]);
  expect(messagesTo('https://evil.example')).toEqual([]);
  // The page has deleted the shared copy after reading it, so the next web page can't receive it.
  expect(WEB_REDIRECTION_DATA.data).toBeUndefined();
});

test('a web page that the profile page opens gets no customer data', () => {
  const { navigation } = open(OURS, 'Profile');
  expect(messagesTo('https://help.quorvel.example')).toEqual([]);
  expect(screen.getByRole('header', { name: 'Demog Change' })).toBeTruthy();

  // Opens the next web page while the first one is still visible.
  act(() => {
    WEB_REDIRECTION_DATA.url = 'https://shop.example/a';
    navigation.navigate('StatusScreen');
  });
  // The title "Demog Change" was deleted after the first page had read it, so the header falls
  // back to the domain.
  expect(screen.getByRole('header', { name: 'shop.example' })).toBeTruthy();
  expect(view('https://shop.example/a')).toBeTruthy();
});

test('the in-app browser opens `tel:` and `upi:` links in other apps, but blocks `javascript:` and `file:` links', async () => {
  open(OURS);
  expect([loads('https://a.example'), loads('http://a.example'), loads('about:blank')]).toEqual([
    true,
    true,
    true,
  ]);
  const others = ['tel:123', 'upi://pay?pa=x', 'javascript:alert(1)', 'file:///data', 'data:text/html,x'];
  expect(others.map((url) => loads(url))).toEqual(others.map(() => false));
  // A frame inside the web page can't start a call: "tel:456" is also missing from the opened
  // links below.
  expect(loads('tel:456', false)).toBe(false);
  // Links open asynchronously. The wait also gives a blocked link time to show up by mistake.
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(phone.openedLinks).toEqual(['tel:123', 'upi://pay?pa=x']);
});

test('only Quorvel’s own web pages can open screens of the app', () => {
  open(OURS);
  const toProfile = { redirectionType: 'SCREEN', redirectionValue: 'Profile' };
  sendFromPage(toProfile, 'https://evil.example/');
  // The host is right, but the page came over plain HTTP, so its message is ignored as well.
  sendFromPage(toProfile, 'http://help.quorvel.example/');
  sendFromPage('no redirection', OURS);
  expect(screen.queryByText('Profile')).toBeNull();
  sendFromPage(toProfile, OURS);
  expect(screen.getByText('Profile')).toBeTruthy();
});

test('the in-app browser closes if its URL isn’t a web page, for example a phone number (`tel:`)', async () => {
  open('tel:123');
  expect(await screen.findByText('home')).toBeTruthy();
  expect(mockViews.size).toBe(0);
});

test('in the in-app browser, the back button returns to the previous web page', () => {
  const { pressBack } = open(OURS);
  act(() => view().onNavigationStateChange?.({ url: OURS, title: '', canGoBack: true } as never));
  expect(pressBack()).toBe(true);
  // After an error the web view is gone, so the page no longer handles the back button, although
  // `canGoBack` was true.
  act(() => view().onError?.({ nativeEvent: {} } as never));
  // Without this, the last check would find the old props even if "Try again" did nothing.
  mockViews.clear();
  expect(pressBack()).toBe(false);
  fireEvent.press(screen.getByText('Try again'));
  expect(view()).toBeTruthy();
});

test('a web page that another web page has opened stays open after a tap beside it, so that typed text isn’t lost', async () => {
  open(OURS);
  act(() => view().onOpenWindow?.({ nativeEvent: { targetUrl: 'https://shop.example/form' } } as never));
  fireEvent(screen.getByTestId('backdrop'), 'responderRelease');
  // Waits until the closing animation would be over.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
});
