/*
 * Collects the name, date of birth and gender that begin a card application, and opens the PAN
 * page once they pass validation. Earlier entries fill the form at the start, and `useKeptData`
 * receives the current ones under the same keys. Single fields are checked through `checks`, the
 * whole form only on "Continue". An application that is still unsent takes the applicant past this
 * page to the confirmation.
 */
import { LayoutAnimation } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { checkBasicDetailsValidations, dobValidator } from '../../../core/validators/basicDetails';
import { firstNameValidator, lastNameValidator } from '../../../core/validators/names';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { fieldOf } from '../../../shared/application/kit/fieldOf';
import { DobSelector } from '../../../ui/forms/DobSelector';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { type Checks, useForm } from '../../../ui/forms/useForm';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { assignDirectDataToState, takeUnsent, useKeptData } from '../kit/formData';
import { GenderSelector } from '../kit/GenderSelector';

const pageName = 'Page_BasicDetails';
/**
 * The same list defines the type, the values read at the start and the values kept, so these can't
 * drift apart.
 */
const keys = ['fName', 'lName', 'gender', 'dob'] as const;
type Details = Record<(typeof keys)[number], string>;

/**
 * Each name validator gets both names, since one is judged in relation to the other. The gender's
 * check never fails: an error there can only come from `confirm`, and choosing a gender yields a
 * verdict without one.
 */
const checks: Checks<Details> = {
  fName: ({ fName, lName }) => firstNameValidator(fName, lName),
  lName: ({ fName, lName }) => lastNameValidator(fName, lName),
  dob: ({ dob }) => dobValidator(dob),
  gender: () => ({ errType: 'genderError', isError: false, errMsg: null }),
};

/**
 * Returns the details that the applicant has entered before. An invalid date of birth is left out, for example the
 * default value, which is today's date.
 */
function knownDetails(): Details {
  // The empty strings come first so that kept values replace them and a detail without a kept
  // value remains an empty string.
  const known = { fName: '', lName: '', gender: '', dob: '', ...assignDirectDataToState(keys) };
  return { ...known, dob: dobValidator(known.dob).isError ? '' : known.dob };
}

/**
 * First page of the card application: asks for the applicant's name, date of birth and gender. Nothing is sent before
 * the applicant has confirmed all details.
 */
export default function BasicDetails() {
  const navigation = useNavigation();
  const { form, setValue, showVerdict } = useForm(knownDetails(), checks);
  useKeptData(keys, form);

  useFocusEffect(() => {
    // The early return also keeps this short stop from being logged as a view of the page.
    if (takeUnsent()) {
      toast.show('The bank has not received your application. Please send it again.', 'long');
      return navigation.navigate('DirectConfirmDetails');
    }
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'BasicDetails' });
  });

  // Hands the new last name to the validator directly, because `form` still belongs to the render
  // before the change. The first name is only checked again if it already shows an error, so
  // typing a last name doesn't raise a new one there.
  const changeLastName = (lName: string) => {
    setValue(lName, 'lName');
    // Validates the first name again, because it must be different from the last name, which has just changed.
    if (form.fNameError) showVerdict(firstNameValidator(form.fName, lName));
  };

  const confirm = () => {
    const verdict = checkBasicDetailsValidations(form);
    if (verdict.isError) {
      // Has to run before `showVerdict`, because it animates the next layout change, which is the
      // error message appearing.
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      return showVerdict(verdict);
    }
    const action = 'Action_ConfirmBasicDetails';
    analytics.event(action);
    postHogCapture.tocuhEvent({ action, pageName });
    navigation.navigate('PanDetails');
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Tell us about yourself"
      subTitle="Please enter your details exactly as on your PAN card."
      headerSvgComp={<RoundIcon name="person" size={56} />}
      justifyContent="flex-start"
      onBackPress={navigation.goBack}
      confirmText="Continue"
      onConfirmPress={confirm}
    >
      <InputContainer
        {...fieldOf(form, 'fName')}
        label="First Name"
        autoCapitalize="words"
        setValue={setValue}
      />
      <InputContainer
        {...fieldOf(form, 'lName')}
        label="Last Name"
        autoCapitalize="words"
        setValue={changeLastName}
      />
      <DobSelector {...fieldOf(form, 'dob')} label="Date Of Birth" setValue={setValue} />
      <GenderSelector
        gender={form.gender}
        isError={form.genderError}
        errMsg={form.genderErrorMsg}
        setValue={setValue}
      />
    </ConfirmComp>
  );
}
