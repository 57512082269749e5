import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchField } from './SearchField';

test('a search field replaces the curly apostrophe that iPhones type with a straight apostrophe', () => {
  const onChangeText = jest.fn();
  render(<SearchField label="Store" value="" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Store'), 'Domino’s');
  expect(onChangeText).toHaveBeenCalledWith("Domino's");
});
