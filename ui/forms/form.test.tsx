import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { cardNumberValidator } from '../../core/validators/formats';
import { firstNameValidator } from '../../core/validators/names';
import type { FieldRecord } from './FieldRecord';
import { FormFields } from './FormFields';
import { useForm } from './useForm';

const states = ['Single', 'Married'].map((label, value) => ({ label, value, enum: label.toUpperCase() }));
let form: object;

function Names() {
  const kit = useForm(
    { fName: '', lName: '', card: '', marital: '' },
    {
      fName: ({ fName, lName }) => firstNameValidator(fName, lName),
      card: ({ card }) => cardNumberValidator(card),
    },
  );
  form = kit.form;
  const { fName, lName, card, fNameError, fNameErrorMsg } = kit.form;
  const fields: FieldRecord[] = [
    {
      id: 1,
      type: 'fName',
      label: 'First name',
      uiType: 'input',
      value: fName,
      isError: fNameError,
      errMsg: fNameErrorMsg,
    },
    { id: 2, type: 'lName', label: 'Last name', uiType: 'input', value: lName },
    { id: 3, type: 'card', label: 'Card', uiType: 'input', value: card },
    { id: 4, type: 'marital', label: 'Marital status', uiType: 'radioSelector', selectorData: states },
    { id: 5, type: 'other', label: 'From another time', uiType: 'hologram' },
  ];
  return <FormFields fields={fields} setValue={kit.setValue} />;
}

test('a form keeps all its values, whichever field speaks, and the verdicts beside them', () => {
  render(<Names />);
  expect(screen.queryByText('From another time')).toBeNull();

  act(() => {
    // Autofill fills both before anything is drawn again.
    screen.getByLabelText('First name').props.onChangeText('Asha');
    screen.getByLabelText('Last name').props.onChangeText('Rao');
  });
  fireEvent.press(screen.getByRole('radio', { name: 'Married' }));
  expect(form).toMatchObject({ fName: 'Asha', lName: 'Rao', marital: 'MARRIED', fNameError: false });

  fireEvent.changeText(screen.getByLabelText('First name'), '4sha');
  expect(screen.getByText('Your name cannot contain special characters.')).toBeOnTheScreen();
  expect(form).toMatchObject({ fNameError: true, lName: 'Rao' });

  fireEvent.changeText(screen.getByLabelText('Card'), 'XXXX XXXX XX123456');
  expect(screen.getByLabelText('Card').props.value).toBe('XXXX XXXX XX12 3456');
});

test('a field that skips redraws still reports to the newest form', () => {
  function OldStyle() {
    const [values, setValues] = useState<Record<string, unknown>>({});
    form = values;
    const fields = ['a', 'b'].map((type) => ({
      id: type,
      type,
      label: type,
      uiType: 'input',
      value: values[type],
    }));
    return <FormFields fields={fields} setValue={(value, type) => setValues({ ...values, [type]: value })} />;
  }
  render(<OldStyle />);
  fireEvent.changeText(screen.getByLabelText('a'), '1');
  fireEvent.changeText(screen.getByLabelText('b'), '2');
  expect(form).toEqual({ a: '1', b: '2' });
});
