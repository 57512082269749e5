/*
 * Checks that a checkbox takes its accessible name from nested text and reports its new state when
 * pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { VynText } from '../VynText';
import { CheckBoxContainer } from './CheckBoxContainer';

test('screen readers read the whole text of a checkbox, including links', () => {
  const check = jest.fn();
  const text = (
    <>
      I agree to the <VynText underline>terms</VynText>
    </>
  );
  // `isChecked` isn't passed, so the box starts unchecked and the press reports true.
  render(<CheckBoxContainer text={text} onChecked={check} />);
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree to the terms' }));
  expect(check).toHaveBeenCalledWith(true);
});
