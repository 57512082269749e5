/*
 * Tests `WebVewModal` with a mock in place of the native web view. The mock keeps the props of the
 * latest render, so `visit` and `say` can call its handlers as a real web page would. `open` must
 * run first: it prepares the bank, the closing URLs and the link, and returns the list in which
 * the ends are collected.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { phone } from '../../../sandbox/testing';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { renderScreen } from '../../../ui/testing/renderScreen';
import type { CardMode } from './cards';
import { WebVewModal } from './WebVewModal';

type Props = import('react-native-webview').WebViewProps;
/**
 * Jest moves `jest.mock` above the imports and lets its factory use only outer variables whose
 * names start with `mock`, so the prefix must stay.
 */
let mockView: Props = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    mockView = props;
    return null;
  },
}));

function open(bankCode: string, session: CardMode) {
  GLOBAL_DATA.bankCode = bankCode;
  kyc.createVkycClosingUrls();
  kyc.setData({ Link: 'https://pages.example/start?token=secret' });
  // The caller gets this same array, so ends that arrive later show up in it.
  const ends: unknown[] = [];
  renderScreen(() => (
    <WebVewModal session={session} closeModal={(end) => ends.push(end)} onLeave={() => ends.push('left')} />
  ));
  return ends;
}
const visit = (url: string) => act(() => mockView.onNavigationStateChange?.({ url } as never));
const say = (eventType: string) =>
  act(() => mockView.onMessage?.({ nativeEvent: { data: JSON.stringify({ eventType }), url: '' } } as never));
/**
 * Replaces the last three parts of the closing URL. For SIB and 'timeout', an address that ends in
 * `/x/vkyc/close` becomes one that ends in `/sib/vkyc/timeout?_id=7`.
 */
const place = (bankCode: string, end: string) =>
  `${kyc.getData(['VkycClosingUrl']).VkycClosingUrl?.CLOSE?.replace(/\/\w+\/vkyc\/close$/, '')}/${bankCode.toLowerCase()}/vkyc/${end}?_id=7`;

test.each([
  ['SIB', true, false],
  ['SBM', true, false],
  ['ZARA', true, false],
  ['CSB', true, false],
  ['IDIB', true, false],
  ['FED', false, true],
  ['BOB', true, true],
])(
  'the KYC video call of the bank %s ends after a redirect: %s, after a message from the web page: %s',
  (bankCode, byAddress, byMessage) => {
    const atAddress = open(bankCode, 'VIDEO_KYC');
    visit(place(bankCode, 'timeout'));
    expect(atAddress).toEqual(byAddress ? ['timeout'] : []);
    const atMessage = open(bankCode, 'VIDEO_KYC');
    // The message comes before the redirect. BOB accepts both, so its row also checks that the
    // redirect adds no second end.
    say('CALL_ENDED');
    visit(place(bankCode, 'timeout'));
    expect(atMessage).toEqual(byMessage ? ['close'] : ['timeout']);
  },
);

test.each([
  ['CSB', 'GET', true],
  ['IDIB', 'POST', false],
  ['SIB', 'POST', true],
])(
  'the Aadhaar page of the bank %s is requested with the HTTP method %s, and is scaled to the screen: %s',
  (bankCode, method, scalesPageToFit) => {
    const ends = open(bankCode, 'AADHAAR_EKYC_WEB');
    expect(mockView).toMatchObject({ source: { method }, scalesPageToFit });
    // The callback URL doesn't count while it is only a parameter of another address, whether
    // encoded or not. A message doesn't end an Aadhaar page either.
    visit('https://pages.example/?back=http%3A%2F%2Flocalhost%3A8081%2Fsandbox%2Fsite');
    visit('https://pages.example/?back=http://localhost:8081/sandbox/site/');
    say('CALL_ENDED');
    expect(ends).toEqual([]);
    visit('http://localhost:8081/sandbox/site/?transid=1');
    expect(ends).toEqual([{ address: 'http://localhost:8081/sandbox/site/?transid=1' }]);
  },
);

test('a KYC video call closes only after a second press on "Close"', () => {
  const ends = open('SIB', 'VIDEO_KYC');
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  close();
  expect(ends).toEqual([]);
  close();
  expect(ends).toEqual(['left']);
});

test('a KYC web page that fails to load is closed, and no error report contains its URL', () => {
  const ends = open('SIB', 'VIDEO_KYC');
  act(() => mockView.onError?.({ nativeEvent: { description: 'net::ERR_FAILED' } } as never));
  expect(ends).toEqual(['close']);
  expect(JSON.stringify(phone.reports)).not.toContain('secret');
});
