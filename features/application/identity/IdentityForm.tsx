/*
 * Lets the applicant check and correct their name and date of birth, and sends them to the bank.
 * The fields live in `useForm`, and pressing Confirm runs the checks on them before
 * `confirmIdentity` is called. Its result decides what happens next: a match leads to the status
 * page, a mismatch opens a sheet over the form, and an error goes to `reportFailure`. In the last
 * two cases the page stays open with the entered values, so that the applicant can try again.
 */
import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { dobValidator } from '../../../core/validators/basicDetails';
import { firstNameValidator, lastNameValidator } from '../../../core/validators/names';
import { firstErrorOf } from '../../../core/validators/ValidationResult';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { BasicDobSelector } from '../../../ui/forms/BasicDobSelector';
import { useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { BasicInputContainer } from '../kit/BasicInputContainer';
import { InvalidModal } from '../kit/InvalidModal';
import { PanContainer } from '../kit/PanContainer';
import { confirmIdentity, type Identity, identity } from './identity';
import { reportFailure } from './reportFailure';

/**
 * Each check gets the whole form, because the validators of the two names need both names. The
 * date is converted first, so "1994/08/14" is checked as "1994-08-14".
 */
const checks = {
  fName: ({ fName, lName }: Identity) => firstNameValidator(fName, lName),
  lName: ({ fName, lName }: Identity) => lastNameValidator(fName, lName),
  dob: ({ dob }: Identity) => dobValidator(dob.replaceAll('/', '-'), 'YYYY-MM-DD'),
};
const unknown: Identity = { pan: '', fName: '', lName: '', dob: '' };

interface IdentityFormProps {
  /** Name, PAN and date of birth that the bank has. Undefined while they are loading. */
  known: Identity | undefined;
  /**
   * Passed on to `QueryContent`, whose retry requests the details again.
   */
  hasFailed: boolean;
  onWrongPan: () => void;
}

export function IdentityForm({ known, hasFailed, onWrongPan }: IdentityFormProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { form, setValue, showVerdict } = useForm(known ?? unknown, checks);
  const [isInvalidVisible, setIsInvalidVisible] = useState(false);
  // Depends only on `known`. If the request fails and there are no details, Confirm therefore
  // stays inactive until a retry succeeds.
  const loading = !known;

  // Passes the new `lName` on directly, because `form` still holds the last name from before this
  // change.
  const changeLastName = (lName: string) => {
    setValue(lName, 'lName');
    // Validates the first name again, because it must be different from the last name, which has just changed.
    if (form.fNameError) showVerdict(firstNameValidator(form.fName, lName));
  };

  const confirm = () =>
    run(async () => {
      // Hands over the checks as functions, in the order of the keys in `checks`: first name, last
      // name, date of birth.
      const verdict = firstErrorOf(...Object.values(checks).map((check) => () => check(form)));
      showVerdict(verdict);
      if (verdict.isError) return;
      // Picks the four details, because `form` also has error fields such as `fNameError`, and
      // `confirmIdentity` stores the object that it gets as the new data of `identity`.
      const { pan, fName, lName, dob } = form;
      try {
        if (await confirmIdentity({ pan, fName, lName, dob }))
          return () => navigation.navigate('ApplicationStatus');
        // Reached when the bank answers with status 417, which `confirmIdentity` returns as false
        // instead of throwing an error.
        setIsInvalidVisible(true);
      } catch (error) {
        reportFailure('confirm', error);
      }
    });

  return (
    <ConfirmComp
      navigation={navigation}
      title="Confirm Details"
      subTitle="Confirm PAN, Full Name and DOB as they appear on your PAN Card."
      headerSvgComp={<RoundIcon name="person" size={56} />}
      justifyContent="flex-start"
      onBackPress={navigation.goBack}
      isConfirmActive={!loading}
      isLoading={isBusy}
      onConfirmPress={confirm}
    >
      <QueryContent
        what="your details"
        hasFailed={hasFailed}
        onRetry={() => void identity.fetchIfNeeded()}
        placeholder={null}
      />
      <PanContainer pan={form.pan} loading={loading} onPressHandler={onWrongPan} />
      <BasicInputContainer
        {...fieldOf(form, 'fName')}
        label="First Name"
        loading={loading}
        autoCapitalize="words"
        setValue={setValue}
      />
      <BasicInputContainer
        {...fieldOf(form, 'lName')}
        label="Last Name"
        loading={loading}
        autoCapitalize="words"
        setValue={changeLastName}
      />
      <BasicDobSelector
        dob={form.dob}
        loading={loading}
        isError={form.dobError}
        errMsg={form.dobErrorMsg}
        setValue={setValue}
      />
      <InvalidModal
        isVisible={isInvalidVisible}
        modalType="details"
        closeModal={() => setIsInvalidVisible(false)}
      />
    </ConfirmComp>
  );
}
