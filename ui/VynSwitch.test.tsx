/*
 * Tests that the switch reports presses but leaves its state to the parent, and that it ignores
 * presses while loading or disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { VynSwitch } from './VynSwitch';

test('`VynSwitch` calls `onToggle` when pressed, but stays off until its `value` changes', () => {
  const toggle = jest.fn();
  render(<VynSwitch label="Online payments" onToggle={toggle} />);
  const control = screen.getByRole('switch', { name: 'Online payments' });
  fireEvent.press(control);
  expect(toggle).toHaveBeenCalledTimes(1);
  // Nothing passes a new `value` here, so the default of `false` still applies.
  expect(control).not.toBeChecked();
});

test.each([{ isLoading: true }, { disabled: true }])(
  'a switch with the props %p can’t be pressed',
  (props) => {
    const toggle = jest.fn();
    // `value` is on, so the last check shows that a blocked switch still reports its state.
    render(<VynSwitch label="Online payments" value onToggle={toggle} {...props} />);
    fireEvent.press(screen.getByRole('switch'));
    expect(toggle).not.toHaveBeenCalled();
    expect(screen.getByRole('switch')).toBeChecked();
  },
);
