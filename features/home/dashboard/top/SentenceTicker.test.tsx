/*
 * Tests the ticker with fake timers and a mocked focus state: that it keeps counting while its
 * page is hidden, and that it renders nothing for an empty list.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { displayInfo } from '../../../../platform/displayInfo';
import { SentenceTicker } from './SentenceTicker';

// Replaces only `useIsFocused` and keeps the rest of the module real. This lets a test switch
// focus without a navigation container.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));

beforeEach(() => {
  // Turns off the native driver, because native animations finish immediately in tests.
  jest.replaceProperty(displayInfo, 'nativeDriver', false);
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
  // Also puts back the `nativeDriver` value replaced above.
  jest.restoreAllMocks();
});

/**
 * `act` applies the state updates caused by the timers before the next expectation runs.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const ticker = (...texts: string[]) => (
  <SentenceTicker speed={400} sentences={texts.map((text) => ({ type: 'TEXT', text }))} />
);

test('the text ticker on the home tab moves on to the next sentence even while another page is open', () => {
  const { rerender } = render(ticker('one', 'two', 'three'));
  screen.getByText('one');
  // One cycle takes 400 + 1800 + 400 = 2600 ms, so a wait of 2700 ms completes exactly one.
  wait(2700);
  screen.getByText('two');

  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(ticker('one', 'two', 'three'));
  expect(screen.queryByText('two')).toBeNull();
  wait(2700);
  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(ticker('one', 'two', 'three'));
  // The second cycle ended while the text was hidden, so "two" is skipped. After the third cycle
  // the turn is 3, and 3 % 3 = 0 leads back to "one".
  screen.getByText('three');
  wait(2700);
  screen.getByText('one');
});

test('the text ticker on the home tab renders nothing if there are no sentences', () => {
  render(ticker());
  wait(5000);
  expect(screen.toJSON()).toBeNull();
});
