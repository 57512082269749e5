/*
 * Collects the parents' names, occupation, marital status and nationality, and sends them as an
 * update of the card holder's details. The cardHolderDelta from the route decides which of them
 * must be filled. Confirm stops with a toast at an empty required field; otherwise it splits the
 * names and passes everything to cardHolderDeltaUpdate. The validators given to useForm supply the
 * error flags and messages that the inputs read from the form state.
 */
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { basicStringValidator, radioBasicValidator } from '../../../core/validators/basics';
import { fullNameValidator } from '../../../core/validators/names';
import { useDetailsUpdate } from '../../../shared/application/details/useDetailsUpdate';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { DropSelector } from '../../../ui/forms/DropSelector';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { RadioSelector } from '../../../ui/forms/RadioSelector';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { VynText } from '../../../ui/VynText';
import { maritalStatusData, nationality as nationalities, selectorData } from './choices';

/**
 * The keys are the names of the form's fields. The start values are all falsy, and the search for
 * missing fields in onConfirmPress relies on that. The cast on occupation lets the form's type
 * accept a ChoiceItem later.
 */
const empty = {
  fName: '',
  mName: '',
  occupation: undefined as ChoiceItem | undefined,
  marital: '',
  nationality: '',
};

/**
 * Fields that are only required if the bank needs them, in the order of the form. Each row contains the field's name in
 * `cardHolderDelta`, its name in the form, and the message if the field is empty.
 */
const asked = [
  ['fatherName', 'fName', 'Please select Father’s Name'],
  ['motherName', 'mName', 'Please select Mother’s Name'],
  ['occupationType', 'occupation', 'Please select Occupation Type'],
  ['maritalStatus', 'marital', 'Please select Marital Status'],
  ['nationality', 'nationality', 'Please select Nationality'],
] as const;

/** Splits a name at the first space: "Asha Devi Rao" → "Asha", "Devi Rao". */
function split(name: string): [first: string, last: string] {
  // Without a space, indexOf gives -1. That case needs its own branch, because slice(0, -1) would
  // cut "Asha" to "Ash"; instead the whole name becomes the first name and the last name is empty.
  const blank = name.indexOf(' ');
  return blank < 0 ? [name, ''] : [name.slice(0, blank), name.slice(blank + 1)];
}

export default function FamilyBasicDetails() {
  const navigation = useNavigation();
  // Both defaults are needed, because the params and the cardHolderDelta in them can each be
  // missing. No detail is then false, so no field is required.
  const { cardHolderDelta = {} } = useParams('FamilyBasicDetails') ?? {};
  const { isUpdating, cardHolderDeltaUpdate } = useDetailsUpdate('FamilyBasicDetails');
  const { form, setValue } = useForm(empty, {
    fName: ({ fName }) => fullNameValidator(fName, 'fName'),
    mName: ({ mName }) => fullNameValidator(mName, 'mName'),
    // The chosen occupation is an object, so its enum is what gets checked; it is undefined while
    // nothing is chosen.
    occupation: ({ occupation }) => basicStringValidator({ val: occupation?.enum, type: 'occupation' }),
    marital: ({ marital }) => radioBasicValidator({ val: marital, type: 'marital' }),
    nationality: ({ nationality }) => radioBasicValidator({ val: nationality, type: 'nationality' }),
  });

  const onConfirmPress = () => {
    // Only an explicit false makes a field required; true or a missing entry leaves it optional.
    // For example, { fatherName: true, occupationType: false } requires just the occupation.
    const wanted = asked.filter(([detail]) => cardHolderDelta[detail] === false);
    // The search keeps the order of the rows, so it finds the topmost required field that is
    // empty.
    const missing = wanted.find(([, field]) => !form[field]);
    // If all five fields are required, the toast is general, whichever of them is empty. With
    // fewer, it names the first empty one: if only occupation and marital status are required and
    // both are empty, it says "Please select Occupation Type".
    if (missing) return showToast(wanted.length === asked.length ? 'Please fill all fields' : missing[2]);
    const [fatherFName, fatherLName] = split(form.fName);
    const [motherFName, motherLName] = split(form.mName);
    // Fields that weren't required are sent too. Left untouched, the names, marital status and
    // nationality go as empty strings and occupationType as undefined.
    cardHolderDeltaUpdate({
      ...{ motherFName, motherLName, fatherFName, fatherLName },
      occupationType: form.occupation?.enum,
      maritalStatus: form.marital,
      nationality: form.nationality,
    });
  };

  // Bundles what the selectors need to show an error and to report a choice. The keys follow the
  // naming of the form state: for "marital" it reads maritalError and maritalErrorMsg. The two
  // name inputs get their props from fieldOf instead.
  const verdictOf = (field: 'occupation' | 'marital' | 'nationality') => ({
    type: field,
    isError: form[`${field}Error`],
    errMsg: form[`${field}ErrorMsg`],
    setValue,
  });
  return (
    <ConfirmComp
      navigation={navigation}
      title="Confirm Details"
      subTitle="Confirm your Full Name as it appears on your PAN Card."
      headerSvgComp={<RoundIcon name="person" size={56} />}
      justifyContent="flex-start"
      isLoading={isUpdating}
      onConfirmPress={onConfirmPress}
    >
      <InputContainer
        {...fieldOf(form, 'fName')}
        label="Father’s Full Name*"
        autoCapitalize="words"
        setValue={setValue}
      />
      <InputContainer
        {...fieldOf(form, 'mName')}
        label="Mother’s Full Name*"
        autoCapitalize="words"
        setValue={setValue}
      />
      <DropSelector
        {...verdictOf('occupation')}
        label="Occupation*"
        selectorData={selectorData}
        value={form.occupation}
      />
      <RadioSelector
        {...verdictOf('marital')}
        id="marital"
        label="Marital Status*"
        selectorData={maritalStatusData}
      />
      <RadioSelector
        {...verdictOf('nationality')}
        id="nationality"
        label="Nationality*"
        selectorData={nationalities}
      />
      <VynText size="xxs">*marked fields are mandatory</VynText>
    </ConfirmComp>
  );
}
