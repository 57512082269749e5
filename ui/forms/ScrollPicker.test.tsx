/*
 * Drives the wheel with simulated drag and scroll events and checks when `ScrollPicker` reports a
 * new item.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ScrollPicker } from './ScrollPicker';

test('a `ScrollPicker` selects an item only after the customer has lifted their finger', () => {
  jest.useFakeTimers();
  const onValueChange = jest.fn();
  render(
    <ScrollPicker
      label="Month"
      dataSource={['May', 'June', 'July']}
      selectedIndex={0}
      itemHeight={40}
      labelOf={(month) => month}
      renderItem={(month) => <Text>{month}</Text>}
      onPress={() => {}}
      onValueChange={onValueChange}
    />,
  );
  const wheel = screen.getByLabelText('Month');
  // Longer than the 100 ms without scroll events after which the wheel counts as stopped.
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  fireEvent(wheel, 'scrollBeginDrag');
  // With rows of 40 points, an offset of 50 is 1.25 rows, which rounds to index 1, "June".
  fireEvent.scroll(wheel, { nativeEvent: { contentOffset: { x: 0, y: 50 } } });
  wait();
  expect(onValueChange).not.toHaveBeenCalled();
  fireEvent(wheel, 'scrollEndDrag');
  wait();
  expect(onValueChange).toHaveBeenCalledWith('June', 1);
  jest.useRealTimers();
});
