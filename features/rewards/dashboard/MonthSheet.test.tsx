/*
 * Checks that `MonthSheet` reports a choice just when it differs from the selected month.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { MonthSheet } from './MonthSheet';

test('in the sheet for choosing a month, pressing the selected month changes nothing', () => {
  const choose = jest.fn();
  const months = [monthBack(0), monthBack(1)];
  render(<MonthSheet isVisible close={() => {}} months={months} selected={0} onChoose={choose} />);
  // `disabled: false` matters: if the selected month were disabled, the press would do nothing and
  // the next check would prove little.
  fireEvent.press(screen.getByRole('radio', { name: months[0].title, checked: true, disabled: false }));
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: months[1].title, checked: false }));
  expect(choose).toHaveBeenCalledWith(1);
});
