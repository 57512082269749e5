/*
 * Tests `WebSession` without a real web view. The mock keeps the props of the web view in
 * `mockView`, and `visit`, `say` and `fail` call its handlers as a web page would. `open` renders
 * the session and collects the results, error reasons and closings in `told`, so one array shows
 * both their number and their order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { renderScreen } from '../testing/renderScreen';
import { WebSession } from './WebSession';

type Props = import('react-native-webview').WebViewProps;
let mockView: Props = {};
/**
 * Jest moves `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
const mockUseEffect = useEffect;
jest.mock('react-native-webview', () => ({
  WebView: (props: Props) => {
    // Replaced at each render, so the tests call the newest handlers.
    mockView = props;
    mockUseEffect(
      () => () => {
        // After the web view has unmounted, `source` is undefined, which lets a test check that it
        // is gone.
        mockView = {};
      },
      [],
    );
    return null;
  },
}));

const visit = (url: string) => act(() => mockView.onNavigationStateChange?.({ url } as never));
const say = (data: string) => act(() => mockView.onMessage?.({ nativeEvent: { data, url: '' } } as never));
const fail = () => act(() => mockView.onError?.({ nativeEvent: { description: 'No network' } } as never));

/**
 * `props` come last and replace the defaults. The two end functions return different words, so
 * `told` shows whether a URL or a message ended the session.
 */
function open(props: Partial<Parameters<typeof WebSession<string>>[0]> = {}) {
  const told: unknown[] = [];
  const page = renderScreen(() => (
    <WebSession<string>
      page={{ url: 'https://bank.example/call', method: 'POST' }}
      title="Video call"
      endAt={(address) => (address === 'https://end.example/' ? 'address' : null)}
      endOn={(message) => (message === 'over' ? 'message' : null)}
      onEnd={(how) => told.push(how)}
      onError={(reason) => told.push(reason)}
      onClose={() => told.push('closed')}
      {...props}
    />
  ));
  return { ...page, told };
}

test('`WebSession` calls `onEnd` only once, even if the web page reports its end several times', () => {
  const { told } = open();
  expect(mockView.source).toEqual({ uri: 'https://bank.example/call', method: 'POST' });
  // Contains the end address only as a parameter. `endAt` gets the whole URL and compares all of
  // it, so the session goes on.
  visit('https://bank.example/?back=https://end.example/');
  say('hello');
  expect(told).toEqual([]);
  visit('https://end.example/');
  // The first end has set `isOver`. Without it, this visit, the message and the error would each
  // add an entry to `told`.
  visit('https://end.example/');
  say('over');
  fail();
  expect(told).toEqual(['address']);
});

// Android reports a stopped process with the first event, iOS with the second.
test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'] as const)(
  'if the phone’s system has stopped the process of a web page (%s), `WebSession` shows an error',
  (event) => {
    const { told } = open();
    act(() => mockView[event]?.({} as never));
    expect(told).toEqual(['The page was closed. Please open it again.']);
    expect(screen.getByText('We couldn’t load this page.')).toBeTruthy();
    expect(mockView.source).toBeUndefined();
  },
);

test('`WebSession` doesn’t remember the web login of the previous customer', () => {
  open();
  expect(mockView.incognito).toBe(true);
});

test('the close button and the back key of a `WebSession` call `onClose`', () => {
  const { told, pressBack } = open();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // True tells React Native that the key press is handled, so it doesn't also leave the screen.
  expect(pressBack()).toBe(true);
  expect(told).toEqual(['closed', 'closed']);
});

test('a `WebSession` with `closes="whenFailed"` can be closed if the web page takes too long to load', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const { told, pressBack } = open({ closes: 'whenFailed' });
  // 29 seconds are less than the `PATIENCE` of 30, so the back key does nothing yet. Two seconds
  // later, the limit has passed and the session can be closed.
  await act(() => jest.advanceTimersByTimeAsync(29_000));
  pressBack();
  expect(told).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(2000));
  pressBack();
  expect(told).toEqual(['closed']);
  visit('https://bank.example/call');
  act(() => mockView.onLoadEnd?.({} as never));
  // Once the slow page has loaded, the customer can't close the session any more.
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  jest.useRealTimers();
});

test('a `WebSession` with `closes="whenFailed"` has a close button only after an error', () => {
  const { told, pressBack } = open({ closes: 'whenFailed', page: { html: '<form>' } });
  expect(mockView.source).toEqual({ html: '<form>', baseUrl: 'about:blank' });
  // The key press counts as handled although the session stays open: `told` gets no "closed" from
  // it.
  expect(pressBack()).toBe(true);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  fail();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(told).toEqual(['No network', 'closed']);
});
