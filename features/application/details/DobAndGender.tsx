import { useEffect } from 'react';
import { showToast } from '../../../core/logging/showToast';
import { useParams } from '../../../core/navigation/useParams';
import { dobValidator } from '../../../core/validators/basicDetails';
import { analytics } from '../../../platform/analytics';
import { useDetailsUpdate } from '../../../shared/application/details/useDetailsUpdate';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { useStepDone } from '../../../shared/application/useStepDone';
import { DobSelector } from '../../../ui/forms/DobSelector';
import { useForm } from '../../../ui/forms/useForm';
import { GenderSelector } from '../kit/GenderSelector';
import { answers } from './answers';
import { DetailsPage } from './DetailsPage';

/**
 * Last of three forms for missing personal details: asks for the date of birth and the gender, and sends the details
 * from all three forms.
 */
export default function DobAndGender() {
  const { cardHolderDelta = {}, ...collected } = useParams('DobAndGender') ?? {};
  const { isUpdating, cardHolderDeltaUpdate } = useDetailsUpdate('DobAndGender', {
    onTaken: answers.markSent,
  });
  const finishStep = useStepDone();
  const { dob, gender } = answers.get();
  const { form, setValue } = useForm({ dob, gender }, { dob: ({ dob: typed }) => dobValidator(typed) });
  // Only a valid date is stored. An invalid date would appear without its error message when the applicant comes back.
  const goodDob = form.dobError ? '' : form.dob;
  useEffect(() => answers.keep({ dob: goodDob, gender: form.gender }), [goodDob, form.gender]);
  const asksDob = cardHolderDelta.dob === false;
  const asksGender = cardHolderDelta.gender === false;

  const goOn = () => {
    analytics.event('Action_PersonalInfo_3');
    if (asksDob && !form.dob) return showToast(asksGender ? 'Please fill all fields' : 'Please select DoB');
    // A push notification can open this page although neither of the two details is missing.
    if (!asksDob && !asksGender) return finishStep();
    if (form.dobError) return;
    cardHolderDeltaUpdate({
      ...collected,
      ...(asksDob && { dob: form.dob }),
      // `gender` is "male" by default, so it is only sent if this page has asked for it.
      ...(asksGender && { gender: form.gender.toUpperCase() }),
    });
  };

  return (
    <DetailsPage
      page="PersonalInfo_3"
      icon="calendar-today"
      title="Almost done"
      subTitle="The bank needs a few more details."
      hasBack={'nationality' in collected || 'occupationType' in collected}
      isLoading={isUpdating}
      onConfirmPress={goOn}
    >
      {asksDob && <DobSelector {...fieldOf(form, 'dob')} label="Date Of Birth" setValue={setValue} />}
      {asksGender && <GenderSelector gender={form.gender} setValue={setValue} />}
    </DetailsPage>
  );
}
