/*
 * Checks what a masked code field reveals: the characters in its cells, and the `secureTextEntry`
 * prop of the text field that covers them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { CodeInput } from './CodeInput';

/**
 * Stores the code as a real parent would, because the cells only show the `value` that they are
 * given.
 */
function Pin() {
  const [pin, setPin] = useState('');
  return <CodeInput label="PIN" value={pin} codeLength={4} onChange={setPin} isMasked />;
}

test('a masked PIN field shows only the last typed digit, and only for a moment', () => {
  jest.useFakeTimers();
  render(<Pin />);
  // Nothing is laid out in tests, and the cells and the text field only appear once the width of
  // the row is known.
  fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  // The cells are hidden from screen readers, so the query must include hidden elements. The
  // pattern needs one character, which skips empty cells.
  const read = () =>
    screen.getAllByText(/./, { includeHiddenElements: true }).map((cell) => cell.props.children);
  const type = (pin: string) => fireEvent.changeText(screen.getByLabelText('PIN'), pin);

  type('2');
  expect(read()).toEqual(['2']);
  type('25');
  expect(read()).toEqual(['●', '5']);
  act(() => jest.advanceTimersByTime(400));
  expect(read()).toEqual(['●', '●']);
  // Deleting a digit makes the code shorter than the settled one, so the remaining digit stays
  // masked.
  type('2');
  expect(read()).toEqual(['●']);
  jest.useRealTimers();
});

test('on an iPhone, hiding the PIN doesn’t delete the typed digits', () => {
  const pin = (isMasked: boolean) => (
    <CodeInput label="PIN" value="12" codeLength={4} onChange={() => {}} isMasked={isMasked} />
  );
  render(pin(true));
  fireEvent(screen.getByTestId('codeCells'), 'layout', { nativeEvent: { layout: { width: 300 } } });
  for (const isMasked of [true, false, true]) {
    screen.rerender(pin(isMasked));
    expect(screen.getByLabelText('PIN')).toHaveProp('secureTextEntry', true);
  }
});
