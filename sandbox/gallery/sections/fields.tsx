/*
 * Builds the gallery section for text fields, from single inputs to a whole form. The interactive
 * specimens keep their text in useForm or useState and pass value and setter down, so typing goes
 * through the setter and returns as a new value. In Form, a list of field records describes the
 * inputs and FormFields draws them. The remaining specimens have fixed props and no setter, which
 * holds them in one look, such as an error or a disabled field.
 */
import { useState } from 'react';
import { nomineeNameValidator } from '../../../core/validators/names';
import { isValidPan } from '../../../core/validators/pan';
import type { FieldRecord } from '../../../ui/forms/FieldRecord';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { MultilineInputContainer } from '../../../ui/forms/MultilineInputContainer';
import { SearchField } from '../../../ui/forms/SearchField';
import { useForm } from '../../../ui/forms/useForm';
import { Icon } from '../../../ui/icons/Icon';
import { ConfirmContainer } from '../../../ui/offered/ConfirmContainer';
import { FormFields } from '../../../ui/offered/FormFields';
import { PhoneNumber } from '../../../ui/offered/PhoneNumber';
import { THEME } from '../../../ui/theme/THEME';
import { Column } from '../Row';
import type { Section } from '../Section';
import { LONG_NAME, LONG_TEXT } from './samples';

/**
 * Turns labels into options for selectors. The value is the position and the enum is the label in
 * upper case, with spaces and hyphens kept: in jobs, "Self-employed" becomes value 1 with enum
 * SELF-EMPLOYED, and "Home maker" value 4 with enum HOME MAKER. Inserting a label shifts the
 * values of those after it.
 */
const choicesOf = (...labels: string[]) =>
  labels.map((label, value) => ({ label, value, enum: label.toUpperCase() }));
const jobs = choicesOf('Salaried', 'Self-employed', 'Student', 'Retired', 'Home maker');

/**
 * Shows FormFields with one field for each uiType used here: input, dropSelector, radioSelector
 * and dob. The hook holds the values and errors, while the records below only pass them on.
 */
function Form() {
  // The first argument sets the names and starting values, the second the checks. A check is filed
  // under the name of its field and receives the whole form, from which it picks its own value.
  // Only nomineeName and pan have one.
  const { form, setValue } = useForm(
    { nomineeName: '', pan: '', job: {}, married: '', dob: '' },
    {
      nomineeName: ({ nomineeName }) => nomineeNameValidator(nomineeName),
      pan: ({ pan }) => isValidPan(pan, 'pan'),
    },
  );
  // The list is made anew on each render, so the records carry the latest values and errors. The
  // type of a record must be the name of its field in useForm, because a single setValue serves
  // all the fields and has to tell them apart. Errors are read under names derived from it: for
  // pan these are panError and panErrorMsg.
  const fields: FieldRecord[] = [
    {
      id: 1,
      type: 'nomineeName',
      label: 'Nominee name',
      uiType: 'input',
      value: form.nomineeName,
      isError: form.nomineeNameError,
      errMsg: form.nomineeNameErrorMsg,
    },
    {
      id: 2,
      type: 'pan',
      label: 'PAN',
      uiType: 'input',
      value: form.pan,
      autoCapitalize: 'characters',
      maxLength: 10,
      showMaxLength: true,
      isError: form.panError,
      errMsg: form.panErrorMsg,
    },
    { id: 3, type: 'job', label: 'Occupation', uiType: 'dropSelector', value: form.job, selectorData: jobs },
    {
      id: 4,
      type: 'married',
      label: 'Marital status',
      uiType: 'radioSelector',
      selectorData: choicesOf('Single', 'Married'),
    },
    { id: 5, type: 'dob', label: 'Date of birth', uiType: 'dob', value: form.dob },
  ];
  return <FormFields fields={fields} setValue={setValue} />;
}

/**
 * Two inputs share one form, and the type of each repeats its key there, card or expiry. A
 * mismatch would store the text under a name that the input doesn't read back. The label is still
 * passed although showLabel hides the caption.
 */
function Bare() {
  const { form, setValue } = useForm({ card: '', expiry: '' });
  return (
    <Column>
      <InputContainer
        showLabel={false}
        label="Last 6 digits"
        type="card"
        value={form.card}
        setValue={setValue}
      />
      <InputContainer
        showLabel={false}
        label="MM / YY"
        type="expiry"
        value={form.expiry}
        setValue={setValue}
      />
    </Column>
  );
}

/**
 * Starts with half a number and a fixed isError, so the message doesn't depend on what is typed.
 * No check is passed to useForm.
 */
function Mobile() {
  const { form, setValue } = useForm({ mobileNumber: '98765' });
  return (
    <MobileInputContainer
      label="Mobile number"
      value={form.mobileNumber}
      setValue={setValue}
      isError
      errMsg="Please enter valid mobile number"
      canPickFromContacts
    />
  );
}

function Address() {
  // The starting text is long on purpose, to show how the field copes with more than a short line.
  // The key line1 is repeated as the type of the field below.
  const { form, setValue } = useForm({ line1: `${LONG_NAME}, 4th floor` });
  return <MultilineInputContainer label="Address" type="line1" value={form.line1} setValue={setValue} />;
}

/**
 * Both search fields share one text, so typing in one also fills the other. The first is given
 * onClear, which empties that shared text; the second is given an onSearch that does nothing, so a
 * press on search has no result here.
 */
function Search() {
  const [text, setText] = useState('');
  return (
    <Column>
      <SearchField
        label="Each letter counts"
        value={text}
        onChangeText={setText}
        onClear={() => setText('')}
      />
      <SearchField label="Begins with a press" value={text} onChangeText={setText} onSearch={() => {}} />
    </Column>
  );
}

/**
 * Specimens that need hooks are named components above; the inline ones are static. PhoneNumber
 * gets handlers that do nothing, so its pressable look can be seen without starting a call.
 */
export const fields: Section = {
  title: 'Fields',
  specimens: [
    ['A form', Form],
    [
      'InputContainer',
      () => (
        <Column>
          <InputContainer label="With an error" value="12" isError errMsg="Please enter valid pincode" />
          <InputContainer label="With an example" exampleText="Example: 4th floor, Park Street" />
          <InputContainer label="With an error that is long" isError errMsg={LONG_TEXT} />
          <InputContainer label="Disabled" value={LONG_NAME} disabled />
        </Column>
      ),
    ],
    ['InputContainer without caption', Bare],
    ['MultilineInputContainer', Address],
    ['MobileInputContainer', Mobile],
    ['SearchField', Search],
    [
      'PhoneNumber',
      () => (
        <Column>
          <PhoneNumber number="98765 43210" label="Mobile" onPress={() => {}} />
          <PhoneNumber number="+91 20 2567 8901" label="Work" onPress={() => {}} />
        </Column>
      ),
    ],
    [
      'ConfirmContainer',
      () => (
        <Column>
          <ConfirmContainer
            id={1}
            label="Name"
            value="asha rao"
            logo={<Icon name="person" color={THEME.text_blue} />}
          />
          <ConfirmContainer
            id={2}
            label="Name"
            value={LONG_NAME}
            logo={<Icon name="person" color={THEME.text_blue} />}
          />
        </Column>
      ),
    ],
  ],
};
