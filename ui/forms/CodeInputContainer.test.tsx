/*
 * Tests the OTP panel with a parent that stores the code, from typed or pasted text to the
 * callbacks, and the countdown that reveals the resend button. The countdown runs on fake timers,
 * so tests move time forward themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CodeInputContainer } from './CodeInputContainer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The mocks are shared by all tests, so `open` clears their calls before it renders.
 */
const changes = jest.fn();
const fulfill = jest.fn();
const resend = jest.fn();

function Screen(props: Partial<Parameters<typeof CodeInputContainer>[0]>) {
  const [code, setCode] = useState('');
  return (
    <CodeInputContainer
      id={1}
      type="otp"
      label="Enter OTP"
      value={code}
      setValue={(value, type) => {
        changes(value, type);
        setCode(value);
      }}
      onFulfill={fulfill}
      onResend={resend}
      resendAvailable
      {...props}
    />
  );
}

const open = (props = {}) => {
  jest.clearAllMocks();
  render(<Screen {...props} />);
  fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
};
const enter = (text: string) => fireEvent.changeText(screen.getByLabelText('Enter OTP'), text);
const seconds = (count: number) => act(() => jest.advanceTimersByTime(count * 1000));

test('an OTP field ignores letters and extra digits', () => {
  open();
  enter('12');
  enter('12a');
  // "12a" is reduced to "12", which has already been reported, so there is no second call.
  expect(changes.mock.calls).toEqual([['12', 'otp']]);
  expect(fulfill).not.toHaveBeenCalled();

  // The digits are 1234567. That is fewer than 2 * 6, so it doesn't count as a pasted replacement,
  // and the first six are kept. The next entry is the same code and is ignored.
  enter('Your code: 123 4567');
  enter('123456');
  expect(changes).toHaveBeenLastCalledWith('123456', 'otp');
  expect(fulfill.mock.calls).toEqual([['123456']]);
});

test('an OTP field calls onFulfill once if autofill reports the code twice before the next render', () => {
  open();
  // Both calls run in one `act`, before `value` is updated, so comparing with `value` alone
  // wouldn't detect the repetition.
  act(() => {
    const { onChangeText } = screen.getByLabelText('Enter OTP').props;
    onChangeText('123456');
    onChangeText('123456');
  });
  expect(fulfill).toHaveBeenCalledTimes(1);
});

test('pasting an OTP into an OTP field that is already full replaces the old OTP', () => {
  open();
  enter('111111');
  // Twelve digits that start with the current code count as a replacement, so the last six are
  // used.
  enter('111111987654');
  expect(fulfill).toHaveBeenLastCalledWith('987654');
});

test('after the customer has pressed "Resend OTP" once, the button stays hidden', () => {
  open({ timer: 40 });
  expect(screen.getByText('00:40')).toBeOnTheScreen();
  seconds(40);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.queryByText('Resend OTP')).toBeNull();

  // The countdown ends one second after zero, so the button appears after 41 seconds, not 40.
  seconds(1);
  expect(screen.queryByText('00:00')).toBeNull();
  fireEvent.press(screen.getByText('Resend OTP'));
  expect(resend).toHaveBeenCalledTimes(1);
  expect(screen.getByText('00:40')).toBeOnTheScreen();

  seconds(41);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.queryByText('Resend OTP')).toBeNull();
});
