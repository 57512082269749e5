/*
 * Tests `InputContainer` and `RadioSelector` together with `useForm`, using real validators.
 * `Names` is a small form that exposes its state to the tests, so that they can check stored
 * values as well as the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { cardNumberValidator } from '../../core/validators/formats';
import { firstNameValidator } from '../../core/validators/names';
import { InputContainer } from './InputContainer';
import { RadioSelector } from './RadioSelector';
import { useForm } from './useForm';

const states = ['Single', 'Married'].map((label, value) => ({ label, value, enum: label.toUpperCase() }));
/**
 * Reassigned whenever a test form renders, so it holds the state of the latest render.
 */
let form: object;

function Names() {
  const kit = useForm(
    { fName: '', lName: '', card: '', marital: '' },
    {
      // The check receives the whole form with the new value already in it, so it can compare both
      // names.
      fName: ({ fName, lName }) => firstNameValidator(fName, lName),
      card: ({ card }) => cardNumberValidator(card),
    },
  );
  form = kit.form;
  const { fName, lName, card, fNameError, fNameErrorMsg } = kit.form;
  const { setValue } = kit;
  return (
    <>
      <InputContainer
        type="fName"
        label="First name"
        value={fName}
        isError={fNameError}
        errMsg={fNameErrorMsg}
        setValue={setValue}
      />
      <InputContainer type="lName" label="Last name" value={lName} setValue={setValue} />
      <InputContainer type="card" label="Card" value={card} setValue={setValue} />
      <RadioSelector
        id="marital"
        type="marital"
        label="Marital status"
        selectorData={states}
        setValue={setValue}
      />
    </>
  );
}

test('in a card number field, the cursor always stays at the end of the text', () => {
  render(<InputContainer type="cardNumber" label="Card" value="XXXX XXXX XX12" />);
  // The text has 14 characters including the spaces, so position 14 is its end.
  expect(screen.getByLabelText('Card').props.selection).toEqual({ start: 14, end: 14 });
});

test('`useForm` stores the values and validation results of all fields', () => {
  render(<Names />);
  // Both handlers run in one `act` and thus come from the same render. "Asha" only survives
  // because `useForm` builds each state from the previous one instead of from the rendered form.
  act(() => {
    // Autofill changes both fields before the next render.
    screen.getByLabelText('First name').props.onChangeText('Asha');
    screen.getByLabelText('Last name').props.onChangeText('Rao');
  });
  // `marital` has no check, so `useForm` stores what it receives: the `enum` of the option, not
  // its label or index.
  fireEvent.press(screen.getByRole('radio', { name: 'Married' }));
  expect(form).toMatchObject({ fName: 'Asha', lName: 'Rao', marital: 'MARRIED', fNameError: false });

  fireEvent.changeText(screen.getByLabelText('First name'), '4sha');
  expect(screen.getByText('Your name cannot contain special characters.')).toBeOnTheScreen();
  expect(form).toMatchObject({ fNameError: true, lName: 'Rao' });

  fireEvent.changeText(screen.getByLabelText('Card'), 'XXXX XXXX XX123456');
  // The validator also returns a formatted value, which `useForm` stores in place of the typed
  // text.
  expect(screen.getByLabelText('Card').props.value).toBe('XXXX XXXX XX12 3456');
});

test('a field for an email ID removes the space that keyboards add to a suggestion', () => {
  const setValue = jest.fn();
  render(<InputContainer label="Email ID" keyboardType="email-address" setValue={setValue} />);
  fireEvent.changeText(screen.getByLabelText('Email ID'), 'asha@example.com ');
  // Without a `type` prop, the field passes "input" as the second argument.
  expect(setValue).toHaveBeenCalledWith('asha@example.com', 'input');
});

test('typing in one form field doesn’t delete the values of the other fields', () => {
  function OldStyle() {
    const [values, setValues] = useState<Record<string, unknown>>({});
    form = values;
    return ['a', 'b'].map((type) => (
      <InputContainer
        key={type}
        type={type}
        label={type}
        value={String(values[type] ?? '')}
        setValue={(value) => setValues({ ...values, [type]: value })}
      />
    ));
  }
  render(<OldStyle />);
  fireEvent.changeText(screen.getByLabelText('a'), '1');
  fireEvent.changeText(screen.getByLabelText('b'), '2');
  expect(form).toEqual({ a: '1', b: '2' });
});
