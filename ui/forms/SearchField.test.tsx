/*
 * Checks that `SearchField` hands the caller text with straight apostrophes, even if the keyboard
 * typed a curly one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchField } from './SearchField';

test('a search field replaces curly apostrophes with straight apostrophes', () => {
  const onChangeText = jest.fn();
  render(<SearchField label="Store" value="" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Store'), 'Domino’s');
  expect(onChangeText).toHaveBeenCalledWith("Domino's");
});
