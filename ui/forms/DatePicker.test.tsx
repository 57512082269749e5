/*
 * Renders `DatePicker` on both of its paths and checks which callback runs. The first test sets
 * the answer of the simulated phone. The second replaces `hasDialog` and `Wheel`, so that the
 * sheet appears and a press on a text takes the place of turning the wheel.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';
import { Text } from 'react-native';
import { type DateWheelProps, datePicker } from '../../platform/datePicker';
import { phone } from '../../sandbox/testing';
import { DatePicker } from './DatePicker';

const question = {
  title: 'Date of birth',
  start: new Date(2000, 0, 1),
  earliest: new Date(1900, 0, 1),
  latest: new Date(2008, 0, 1),
};

test.each([
  ['`onChoose` with the chosen day', new Date(1994, 7, 14)],
  ['`onCancel` if the customer has chosen no day', null],
])('when the system’s date dialog closes, `DatePicker` calls %s', async (_, date) => {
  phone.chosenDate = date;
  const [onChoose, onCancel] = [jest.fn(), jest.fn()];
  render(<DatePicker {...question} isVisible onChoose={onChoose} onCancel={onCancel} />);
  // The dialog answers through a promise, so the callback comes after `render` has returned. A sum
  // of 1 also rules out that both callbacks ran.
  await waitFor(() => expect(onChoose.mock.calls.length + onCancel.mock.calls.length).toBe(1));
  // For null, the empty list means that the one call counted above was `onCancel`.
  expect(onChoose.mock.calls).toEqual(date ? [[date]] : []);
});

test('on platforms without a date dialog, `DatePicker` shows a sheet in which the customer confirms the date', () => {
  jest.spyOn(datePicker, 'hasDialog').mockReturnValue(false);
  const wheel = jest.spyOn(datePicker as { Wheel: FunctionComponent<DateWheelProps> }, 'Wheel');
  wheel.mockImplementation(({ onChange }) => (
    <Text onPress={() => onChange(new Date(1994, 7, 14))}>Turn</Text>
  ));
  const onChoose = jest.fn();
  render(<DatePicker {...question} isVisible onChoose={onChoose} onCancel={() => {}} />);
  fireEvent.press(screen.getByText('Turn'));
  fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
  expect(onChoose).toHaveBeenCalledWith(new Date(1994, 7, 14));
  // Puts back the real `hasDialog` and `Wheel`, which would otherwise stay replaced in later
  // tests.
  jest.restoreAllMocks();
});
