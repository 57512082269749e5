/*
 * Asks for the work, income and family details that the bank reports as missing, and offers an
 * optional referral code. Answers are read from and written to the shared draft, and the visible
 * questions are derived from `cardHolderDelta` and the draft on each render. Confirming merges the
 * answers with those carried over from the previous form, then passes them to the next form or
 * sends them if none is left.
 */
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { useDetailsUpdate } from '../../../shared/application/details/useDetailsUpdate';
import { formAfter } from '../../../shared/launch/router/checkDataToBeAsked';
import { DropSelector } from '../../../ui/forms/DropSelector';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { ChoiceCard } from '../kit/ChoiceCard';
import { answers } from './answers';
import { DetailsPage } from './DetailsPage';
import { NameFields } from './NameFields';
import { checkNameEqual } from './names';
import { OccupationSelector } from './OccupationSelector';
import { useReferralCode } from './useReferralCode';

/**
 * The draft stores these in upper case, for example "MARRIED", so the comparisons below and the
 * lookup of the chosen row use that spelling.
 */
const maritalStatuses = ['Married', 'Unmarried', 'Other'];

/** The bank defines the enum values. Some of them don't match their labels. */
const incomes: ChoiceItem[] = [
  { label: '₹0 to ₹5 Lac', enum: 'One_to_Five_Lakh' },
  { label: '₹5 Lac to ₹10 Lac', enum: 'Five_to_Ten_Lakh' },
  { label: '₹10 Lac to ₹15 Lac', enum: 'Ten_to_fifteen_Lakh' },
  { label: '₹15 Lac to ₹25 Lac', enum: 'Fifteen_to_Twenty_five_Lakh' },
  { label: '₹25 Lac to ₹50 Lac', enum: 'Twenty_Five_Fifty_Lakh' },
  { label: '₹50 Lac & above', enum: 'Fifty_Lakh_And_Above' },
];

/**
 * Second of three forms for missing personal details: asks for the occupation, the income and the marital status, and
 * whether the applicant is a politically exposed person.
 */
export default function OccupationType() {
  const navigation = useNavigation();
  // `collected` holds the answers from the first form. It is empty if the applicant didn't come
  // through that form.
  const { cardHolderDelta = {}, ...collected } = useParams('OccupationType') ?? {};
  const { isUpdating, cardHolderDeltaUpdate } = useDetailsUpdate('OccupationType', {
    onTaken: answers.markSent,
  });
  const referral = useReferralCode();
  const { work, political, maritalStatus, spouse, income, referralCode } = answers.useData();
  const { keep } = answers;

  // A detail counts as missing only if it is explicitly false, not if its key is absent.
  const isMissing = (detail: string) => cardHolderDelta[detail] === false;
  const asksWork = isMissing('occupationType');
  // The bank also reports `spouseName` as missing for unmarried applicants, so the marital status is asked first.
  const asksMarriage = isMissing('maritalStatus') || isMissing('spouseName');
  const asksIncome = isMissing('annualIncome');
  // If the marital status is missing and the applicant chooses "Married", the spouse fields
  // appear, unless the bank reports `spouseName` as true. Choosing another status hides them
  // again.
  const asksSpouse = asksMarriage && maritalStatus === 'MARRIED' && cardHolderDelta.spouseName !== true;
  const firstName = useSession((data) => data.firstName);
  const lastName = useSession((data) => data.lastName);
  // Later spreads win, so names from the first form replace those from the session. Without the
  // spouse fields the result is null, so a hidden name can't block the button.
  const nameError = asksSpouse
    ? checkNameEqual({ firstName, lastName, ...collected, ...spouse }, 'wife')
    : null;

  // A question that isn't shown counts as answered. The work question also needs the political
  // answer, where false is valid. For a spouse the first name is enough, and the last name may
  // stay empty.
  const isComplete =
    (!asksWork || (work.isComplete && political !== null)) &&
    (!asksMarriage || maritalStatus !== null) &&
    (!asksSpouse || Boolean(spouse.spouseFName?.trim())) &&
    (!asksIncome || income !== undefined);

  const goOn = () => {
    analytics.event('Action_PersonalInfo_2');
    if (!isComplete) return showToast('Please fill all fields');
    // Runs after the completeness check, so an incomplete form posts no code. The result isn't
    // used here, and the details go on without it.
    referral.postReferralUserData(referralCode.trim());
    // Spouse names are added only while they are asked for, so names typed before a switch from
    // "Married" to "Unmarried" stay in the draft but aren't sent.
    const details = {
      ...collected,
      ...(asksSpouse && spouse),
      occupationType: work.occupation,
      subOccupationType: work.subCategory,
      political,
      maritalStatus,
      annualIncome: income?.enum,
    };
    // The third form shows its back button if it finds the `nationality` or `occupationType` key
    // in these parameters. `occupationType` is set here even when its value is null.
    const nextForm = formAfter('OccupationType', cardHolderDelta);
    if (nextForm) navigation.navigate(nextForm, { ...details, cardHolderDelta });
    else cardHolderDeltaUpdate(details);
  };

  // The back button depends on `nationality` being present, which the first form adds when it
  // navigates here.
  return (
    <DetailsPage
      page="PersonalInfo_2"
      icon="account-balance"
      title="Your work and family"
      subTitle="These details help the bank decide your credit limit."
      hasBack={'nationality' in collected}
      isLoading={isUpdating}
      isConfirmActive={nameError === null}
      onConfirmPress={goOn}
    >
      {asksWork && <OccupationSelector choice={work} onChoose={(chosen) => keep({ work: chosen })} />}
      {asksIncome && (
        <DropSelector
          type="annualIncome"
          label="Your Annual Income"
          placeholder="Choose Annual Income"
          value={income}
          selectorData={incomes}
          setValue={(chosen) => keep({ income: chosen })}
        />
      )}
      {asksMarriage && (
        <ChoiceCard
          label="Marital status"
          options={maritalStatuses}
          chosen={maritalStatuses.findIndex((each) => each.toUpperCase() === maritalStatus)}
          onChoose={(index) => keep({ maritalStatus: maritalStatuses[index].toUpperCase() })}
        />
      )}
      {asksSpouse && (
        <NameFields
          whose="Spouse’s"
          first="spouseFName"
          last="spouseLName"
          names={spouse}
          setName={(text, key) => keep({ spouse: { ...spouse, [key]: text } })}
          error={nameError?.message}
        />
      )}
      {asksWork && (
        <ChoiceCard
          label="Do you have a high post in government or politics?"
          note="Also choose “Yes” if a close relative or friend has a high post in government or politics. Banks call this a politically exposed person (PEP)."
          options={['Yes', 'No']}
          chosen={political === null ? undefined : Number(!political)}
          onChoose={(index) => keep({ political: index === 0 })}
        />
      )}
      {referral.showReferralCodeContainer && (
        <InputContainer
          type="referralCode"
          label="Referral code (optional)"
          autoCapitalize="characters"
          value={referralCode}
          setValue={(code) => keep({ referralCode: code })}
        />
      )}
    </DetailsPage>
  );
}
