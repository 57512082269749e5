import { fireEvent, render, screen } from '@testing-library/react-native';
import { VynSwitch } from './VynSwitch';

test('tells of a press and shows nothing but its value', () => {
  const toggle = jest.fn();
  render(<VynSwitch label="Online payments" onToggle={toggle} />);
  const control = screen.getByRole('switch', { name: 'Online payments' });
  fireEvent.press(control);
  expect(toggle).toHaveBeenCalledTimes(1);
  expect(control).not.toBeChecked();
});

test.each([{ isLoading: true }, { disabled: true }])('takes no press with %p', (props) => {
  const toggle = jest.fn();
  render(<VynSwitch label="Online payments" value onToggle={toggle} {...props} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(toggle).not.toHaveBeenCalled();
  expect(screen.getByRole('switch')).toBeChecked();
});
