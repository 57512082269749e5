/*
 * Collects the parents' names that the bank reports as missing, the nationality and possibly the
 * applicant's own name. Typed values live in the shared draft, while the name error is local state
 * that is recomputed as names change. On confirmation the details either travel to the next form
 * as route parameters or, if no form is left, are sent to the bank directly.
 */
import { useState } from 'react';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import type { Names } from '../../../shared/application/details/PersonalDetails';
import { useDetailsUpdate } from '../../../shared/application/details/useDetailsUpdate';
import { formAfter } from '../../../shared/launch/router/checkDataToBeAsked';
import { ChoiceCard } from '../kit/ChoiceCard';
import { answers } from './answers';
import { DetailsPage } from './DetailsPage';
import { NameFields } from './NameFields';
import { checkNameEqual, type NameError, type NamePattern } from './names';

/**
 * The order matters: `checkIsDisabled` accepts only the first entry, so the button stays inactive
 * for the second one and while nothing is chosen.
 */
const nationalities = ['Indian', 'Foreign National'];

/**
 * `detail` is the key in `cardHolderDelta`, `pattern` selects the name comparison, and `first` and
 * `last` are the keys under which the names are stored and sent.
 */
const relatives = [
  { detail: 'motherName', whose: 'Mother’s', pattern: 'mother', first: 'motherFName', last: 'motherLName' },
  { detail: 'fatherName', whose: 'Father’s', pattern: 'father', first: 'fatherFName', last: 'fatherLName' },
] as const;

/**
 * First of three forms for missing personal details: asks for the parents' names, the nationality and, if the bank
 * doesn't have it, the applicant's own name.
 */
export default function NameAndNationality() {
  const navigation = useNavigation();
  const { cardHolderDelta = {} } = useParams('NameAndNationality') ?? {};
  const { isUpdating, cardHolderDeltaUpdate } = useDetailsUpdate('NameAndNationality', {
    onTaken: answers.markSent,
  });
  // Decided once on mount, so the applicant's own name fields stay in place even if the session
  // gets a first name while the page is open.
  const [isNameless] = useState(() => !GLOBAL_DATA.firstName);
  const { names: typed, nationality } = answers.useData();
  // Typed names come last and therefore override the names from the session.
  const names: Names = { firstName: GLOBAL_DATA.firstName, lastName: GLOBAL_DATA.lastName, ...typed };
  // Only an explicit false means missing. A key that is absent or true adds no fields.
  const asked = relatives.filter(({ detail }) => cardHolderDelta[detail] === false);
  // The draft may already hold equal names when the page opens, so they are compared at once. The
  // first error found is kept.
  const [nameError, setNameError] = useState(() =>
    asked.reduce<NameError | null>((error, { pattern }) => error ?? checkNameEqual(names, pattern), null),
  );

  const setName = (pattern?: NamePattern) => (text: string, key: string) => {
    // `names` still holds the values of the current render, so the comparison needs a copy that
    // includes the new text.
    const changed = { ...names, [key]: text };
    answers.keep({ names: { ...typed, [key]: text } });
    // `nameError` means that two names are equal. If the applicant changes their own name, `pattern` is undefined. The
    // names are then only compared if there is an error, because the change can remove the error.
    const compared = pattern ?? nameError?.type;
    if (compared) setNameError(checkNameEqual(changed, compared));
  };

  const checkIsDisabled = () =>
    nationality !== nationalities[0] || !names.firstName?.trim() || nameError !== null;

  const goOn = () => {
    const action = 'Action_PersonalInfo_1';
    analytics.event(action);
    postHogCapture.tocuhEvent({ action, pageName: 'Page_PersonalInfo_1' });
    // Both names of each requested parent are required, and spaces alone don't count. The button
    // doesn't check this, so the message appears on press.
    if (asked.some(({ first, last }) => !names[first]?.trim() || !names[last]?.trim()))
      return showToast('Enter All Details');

    const details = { ...names, nationality };
    const nextForm = formAfter('NameAndNationality', cardHolderDelta);
    // `cardHolderDelta` travels along because the next form uses it to decide which fields to
    // show.
    if (nextForm) navigation.navigate(nextForm, { ...details, cardHolderDelta });
    else cardHolderDeltaUpdate(details);
  };

  return (
    <DetailsPage
      page="PersonalInfo_1"
      icon="group"
      title="About you and your family"
      subTitle="The bank asks every card holder for these details."
      hasBack={false}
      isLoading={isUpdating}
      isConfirmActive={!checkIsDisabled()}
      onConfirmPress={goOn}
    >
      {isNameless && (
        <NameFields whose="Your" first="firstName" last="lastName" names={names} setName={setName()} />
      )}
      {asked.map(({ detail, pattern, ...fields }) => (
        <NameFields
          key={detail}
          {...fields}
          names={names}
          setName={setName(pattern)}
          error={nameError?.type === pattern ? nameError.message : undefined}
        />
      ))}
      <ChoiceCard
        label="Nationality"
        options={nationalities}
        chosen={nationality === null ? undefined : nationalities.indexOf(nationality)}
        onChoose={(index) => answers.keep({ nationality: nationalities[index] })}
      />
    </DetailsPage>
  );
}
