/*
 * Checks how the tenure selection behaves when its parent owns the selected index. `draw` renders
 * it with a mock `changeTenure` and returns `select`, which rerenders it with another index, as a
 * parent would after the callback.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { EmiValueAndTenureSelection } from './EmiValueAndTenureSelection';

const draw = (tenureArray: number[], selectedInstalmentIndex: number, tenureUnit = 'M') => {
  const changeTenure = jest.fn();
  const choice = { tenureArray, tenureUnit, selectedInstalmentIndex, changeTenure };
  const { rerender } = render(<EmiValueAndTenureSelection {...choice} />);
  const select = (index: number) =>
    rerender(<EmiValueAndTenureSelection {...choice} selectedInstalmentIndex={index} />);
  return { changeTenure, select };
};
const marked = () => screen.getAllByRole('radio', { checked: true });

test('if only one EMI tenure is available for a purchase, the customer doesn’t have to select a tenure', () => {
  draw([12], 0);
  screen.getByText('Available Tenure');
  screen.getByText('12 m');
  // `queryByRole` returns null if nothing matches, whereas `getByRole` would throw.
  expect(screen.queryByRole('radio')).toBeNull();
});

test.each([
  [[1, 2], 'Y', '2 years', '2 year(s)'],
  [[3, 6, 9, 12], 'M', '6 months', '6 m'],
])(
  'for the EMI tenures %p (unit %s), pressing a tenure calls `changeTenure`, but the tenure is selected only when the prop changes',
  (tenures, unit, name, heading) => {
    const { changeTenure, select } = draw(tenures, 0, unit);
    fireEvent.press(screen.getByRole('radio', { name }));
    // The callback gets the position in `tenureArray`, not the tenure: 6 months is at index 1 of
    // [3, 6, 9, 12].
    expect(changeTenure).toHaveBeenCalledWith(1);
    // Pressing an option only calls `changeTenure`. The option is selected when the caller updates the prop.
    expect(screen.getByRole('radio', { name })).not.toBeChecked();
    select(1);
    expect(screen.getByRole('radio', { name })).toBeChecked();
    screen.getByText(heading);
    select(0);
    // Going back to index 0 must move the mark, not add a second one.
    expect(marked()).toHaveLength(1);
    expect(screen.getByRole('radio', { name })).not.toBeChecked();
  },
);
