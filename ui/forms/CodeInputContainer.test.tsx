import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CodeInputContainer } from './CodeInputContainer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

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

test('takes digits only, as many as there are cells, and reports the whole code once', () => {
  open();
  enter('12');
  enter('12a');
  expect(changes.mock.calls).toEqual([['12', 'otp']]);
  expect(fulfill).not.toHaveBeenCalled();

  enter('Your code: 123 4567');
  enter('123456');
  expect(changes).toHaveBeenLastCalledWith('123456', 'otp');
  expect(fulfill.mock.calls).toEqual([['123456']]);
});

test('an autofill that reports twice before the screen has answered fulfils once', () => {
  open();
  act(() => {
    const { onChangeText } = screen.getByLabelText('Enter OTP').props;
    onChangeText('123456');
    onChangeText('123456');
  });
  expect(fulfill).toHaveBeenCalledTimes(1);
});

test('a new code pasted behind a full one takes its place', () => {
  open();
  enter('111111');
  enter('111111987654');
  expect(fulfill).toHaveBeenLastCalledWith('987654');
});

test('counts down, offers one resend and rests at 00:00 after it', () => {
  open({ timer: 40 });
  expect(screen.getByText('00:40')).toBeOnTheScreen();
  seconds(40);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.queryByText('Resend OTP')).toBeNull();

  seconds(1);
  expect(screen.queryByText('00:00')).toBeNull();
  fireEvent.press(screen.getByText('Resend OTP'));
  expect(resend).toHaveBeenCalledTimes(1);
  expect(screen.getByText('00:40')).toBeOnTheScreen();

  seconds(41);
  expect(screen.getByText('00:00')).toBeOnTheScreen();
  expect(screen.queryByText('Resend OTP')).toBeNull();
});
