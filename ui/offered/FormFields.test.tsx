/*
 * Renders a small form and checks which values its fields report through the shared `setValue`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FormFields } from './FormFields';

test('`FormFields` renders each field by its `uiType`, and skips unknown types', () => {
  const setValue = jest.fn();
  // The label and the reported value differ on purpose: "Married" is displayed, but "MARRIED" is
  // its `enum`.
  const selectorData = ['Single', 'Married'].map((label) => ({ label, enum: label.toUpperCase() }));
  const fields = [
    { id: 1, type: 'fName', label: 'First name', uiType: 'input' },
    { id: 2, type: 'marital', label: 'Marital status', uiType: 'radioSelector', selectorData },
    { id: 3, type: 'other', label: 'From another time', uiType: 'hologram' },
  ];
  render(<FormFields fields={fields} setValue={setValue} />);
  fireEvent.changeText(screen.getByLabelText('First name'), 'Asha');
  fireEvent.press(screen.getByRole('radio', { name: 'Married' }));
  // Each call has the value first and then the `type` of the field, not its `id`.
  expect(setValue.mock.calls).toEqual([
    ['Asha', 'fName'],
    ['MARRIED', 'marital'],
  ]);
  // An unknown `uiType` renders nothing, not even the label, and the other fields still work.
  expect(screen.queryByText('From another time')).toBeNull();
});
