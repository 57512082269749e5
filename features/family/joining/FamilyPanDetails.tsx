/*
 * Takes the PAN twice and sends it once both entries agree. The inputs store their text in upper
 * case, the checks given to useForm supply the errors, and Confirm becomes active when the PAN is
 * whole and the repeat is equal. A press runs the full check again before cardHolderDeltaUpdate.
 * If the update reports a duplicate, both fields are emptied and a message asks for another PAN.
 */
import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { checkPanValidations, isValidPan } from '../../../core/validators/pan';
import { resultOf } from '../../../core/validators/ValidationResult';
import { useDetailsUpdate } from '../../../shared/application/details/useDetailsUpdate';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';

const empty = { pan: '', rePan: '' };
/**
 * Drives both the inputs and the clearing in onDuplicate, so a field added here is covered in both
 * places.
 */
const fields = [
  ['pan', 'PAN Number'],
  ['rePan', 'Confirm PAN Number'],
] as const;

/**
 * Returns true if the PAN has all characters. The form shows no error until then, because the family member is still
 * typing.
 */
const isWhole = (pan: string) => pan.length >= 10;

export default function FamilyPanDetails() {
  const navigation = useNavigation();
  const [isPanDuplicate, setIsPanDuplicate] = useState(false);
  const { form, setValue, showVerdict } = useForm(empty, {
    // Up to nine characters the result carries null instead of a message, so an unfinished entry
    // such as "ABCDE" isn't reported as wrong.
    pan: ({ pan }) => (isWhole(pan) ? isValidPan(pan, 'pan') : resultOf('panError', null)),
    // Passes the whole form, because the repeat can only be compared if pan is there too. The
    // length that counts here is that of the repeat.
    rePan: (typed) => (isWhole(typed.rePan) ? checkPanValidations(typed) : resultOf('rePanError', null)),
  });
  const { isUpdating, cardHolderDeltaUpdate } = useDetailsUpdate('FamilyPanDetails', {
    onDuplicate() {
      // The flag stays true from here on. The message also requires an empty pan, so clearing the
      // fields below brings it up, and the first typed character hides it.
      setIsPanDuplicate(true);
      for (const [field] of fields) setValue('', field);
    },
  });
  const { pan, rePan } = form;

  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'FamilyPanDetails' }));

  const confirm = () => {
    // Checked again here, because the button's own condition looks only at length and equality and
    // not at what the validators say.
    const verdict = checkPanValidations({ pan, rePan });
    showVerdict(verdict);
    // Only pan is sent; the repeat has done its work once the two are equal.
    if (!verdict.isError) cardHolderDeltaUpdate({ pan });
  };
  // The limit of ten characters in the inputs fits isWhole, so a typed PAN is whole exactly when
  // the field is full. The text is put in upper case before it is stored, so "abc" in one field
  // and "ABC" in the other count as equal.
  return (
    <ConfirmComp
      navigation={navigation}
      title="Confirm Details"
      subTitle="Confirm your PAN"
      headerSvgComp={<RoundIcon name="credit-card" size={56} />}
      justifyContent="flex-start"
      inActiveMsg={null}
      isConfirmActive={isWhole(pan) && pan === rePan}
      isLoading={isUpdating}
      onConfirmPress={confirm}
    >
      {fields.map(([type, label]) => (
        <InputContainer
          key={type}
          {...fieldOf(form, type)}
          label={label}
          maxLength={10}
          autoCapitalize="characters"
          setValue={(text) => setValue(text.toUpperCase(), type)}
        />
      ))}
      {isPanDuplicate && pan === '' && (
        <AnnouncedText size="xxs" fontStyle="medium" color="error">
          This PAN belongs to another Quorvel customer. Please enter your own PAN.
        </AnnouncedText>
      )}
    </ConfirmComp>
  );
}
