/*
 * Checks when the keypad closes after a complete mobile number. `Recipient` holds the number in
 * state, as a form would, so each typed text flows back into the field.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { MobileInputContainer } from './MobileInputContainer';

function Recipient() {
  const [number, setNumber] = useState('');
  return <MobileInputContainer label="Recipient" value={number} setValue={setNumber} />;
}
const field = () => screen.getByLabelText('Recipient');

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['no further input', () => {}, true],
  ['another digit', () => fireEvent.changeText(field(), '98765432101'), false],
  ['a tap on another field', () => fireEvent(field(), 'blur'), false],
])(
  'the keypad closes after a mobile number is complete, but only if no other input follows: %s',
  (_, followUp, closes) => {
    jest.useFakeTimers();
    const dismiss = jest.spyOn(Keyboard, 'dismiss');
    render(<Recipient />);
    fireEvent.changeText(field(), '9876543210');
    // Stops inside the delay of 500 ms, so the follow-up input can still cancel the closing. The
    // next 1000 ms then run well past its end.
    act(() => jest.advanceTimersByTime(300));
    followUp();
    act(() => jest.advanceTimersByTime(1000));
    expect(dismiss).toHaveBeenCalledTimes(closes ? 1 : 0);
  },
);
