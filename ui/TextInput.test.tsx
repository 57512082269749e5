/*
 * Tests how `TextInput` rewrites typed digits and separators, mostly together with
 * `formatAmountInput`. The helper field keeps its text in state, so each change passes through
 * both and comes back as the value for the next key. The platform is a shared setting that each
 * test sets before it renders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { formatAmountInput } from '../core/helpers/money';
import { os } from '../platform/os';
import { TextInput, type TextInputProps } from './TextInput';

afterEach(() => {
  os.name = 'android';
});

/** Amount field that adds commas while the customer types, like most amount fields of the app. */
function Amount(props: Pick<TextInputProps, 'keyboardType'>) {
  const [text, setText] = useState('');
  return (
    <TextInput
      accessibilityLabel="Amount"
      value={text}
      onChangeText={(typed) => setText(formatAmountInput(typed, text))}
      {...props}
    />
  );
}

const field = () => screen.getByLabelText('Amount');
const change = (text: string) => fireEvent.changeText(field(), text);
/**
 * Reads the field's value again for each key, because formatting may have added or removed
 * separators since the last one.
 */
const typeIn = (keys: string) => {
  for (const key of keys) change(field().props.value + key);
};

// Typing "20,000" on iOS shows "20." after the comma and "20.00" two digits later. The third digit
// proves that the comma was grouping, so the point is removed and "20000" remains. A typed point,
// as in "20.000", stays.
test.each([
  ['ios', '500,00', '500.00'],
  ['ios', '12500,5', '12,500.5'],
  ['ios', ',5', '.5'],
  // In these texts, commas group the digits instead of starting the decimals.
  ['ios', '20,000', '20000'],
  ['ios', '1,00,000', '1,00,000'],
  ['ios', '1,00,00,000,50', '1,00,00,000.50'],
  ['ios', '20.000', '20.000'],
  // Android's keypad has a decimal point beside the comma, so commas never become decimal points.
  ['android', '1,00,000', '1,00,000'],
  ['android', '१२५०.५', '1,250.5'],
  ['ios', '٥٠٠٫٥٠', '500.50'],
] as const)('in an amount field on %s, typing "%s" shows "%s"', (name, keys, shown) => {
  os.name = name;
  render(<Amount keyboardType="numeric" />);
  typeIn(keys);
  expect(field().props.value).toBe(shown);
});

test('on an iPhone, a comma typed in an amount field becomes a decimal point, even if the customer types very fast', () => {
  os.name = 'ios';
  render(<Amount keyboardType="numeric" />);
  // These texts keep the comma although the value already holds a point: "20,5" arrives while the
  // value is "20.".
  for (const text of ['2', '20', '20,', '20,5', '20,50']) change(text);
  expect(field().props.value).toBe('20.50');
});

test('deleting the last three digits of the amount "12,345" also deletes the comma', () => {
  os.name = 'ios';
  render(<Amount keyboardType="decimal-pad" />);
  typeIn('12345');
  expect(field().props.value).toBe('12,345');
  // The remaining text ends in a comma, as if one had just been typed. It must not turn into
  // "12.".
  change('12,');
  expect(field().props.value).toBe('12');
});

test('a text field that isn’t for amounts keeps typed digits and commas unchanged', () => {
  os.name = 'ios';
  const hear = jest.fn();
  render(<TextInput accessibilityLabel="Amount" value="२ किलो" onChangeText={hear} />);
  change('२ किलो,');
  expect(hear).toHaveBeenCalledWith('२ किलो,');
});
