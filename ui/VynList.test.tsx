/*
 * Tests that `VynList` mounts a small part of a long list.
 */
import { render, screen } from '@testing-library/react-native';
import { VynList } from './VynList';
import { VynText } from './VynText';

test('a list of ten thousand rows renders only the rows near the screen', () => {
  const rows = Array.from({ length: 10000 }, (_, index) => `Row ${index}`);
  render(<VynList data={rows} rowHeight={80} renderItem={({ item }) => <VynText>{item}</VynText>} />);
  expect(screen.getByText('Row 0')).toBeOnTheScreen();
  // Every row's text matches this pattern, so the count covers mounted rows, visible or not.
  expect(screen.getAllByText(/^Row/).length).toBeLessThan(40);
});
