/*
 * Checks how `TypeSelector` reacts to presses on available and unavailable segments, and that it
 * tolerates data that isn't a list. Fake timers control the highlight animation.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { toast } from '../../platform/toast';
import { TypeSelector } from './TypeSelector';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The ids 0 and 1 are enabled; "Credit line" with id 2 isn't.
 */
const segments = ['Savings', 'Current', 'Credit line'].map((name, id) => ({ id, name, enabled: id < 2 }));

test('pressing an unavailable tab in `TypeSelector` doesn’t call `onIndexChange`', () => {
  const change = jest.fn();
  const show = jest.spyOn(toast, 'show');
  render(<TypeSelector typeData={segments} onIndexChange={change} />);

  fireEvent.press(screen.getByText('Credit line'));
  expect(show).toHaveBeenCalledWith('Currently, Credit line is not available', 'long');
  expect(screen.getByRole('tab', { name: 'Savings' })).toBeSelected();

  fireEvent.press(screen.getByText('Current'));
  expect(screen.getByRole('tab', { name: 'Current' })).toBeSelected();
  // The tab is already selected, but the callback waits for the animation, which takes 250 ms.
  expect(change).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(300));
  expect(change.mock.calls).toEqual([[segments[1]]]);
});

test('`TypeSelector` renders nothing if `typeData` isn’t a list', () => {
  render(<TypeSelector typeData={{} as never} />);
  expect(screen.toJSON()).toBeNull();
});
