/*
 * Shows the entered details once more and asks for two consents before the application goes to the
 * loader page, which does the sending. The details come from the kept form data and are read again
 * on each focus, so corrections made on earlier pages appear. "Submit application" only opens the
 * next page when both boxes are ticked; otherwise the row of a missing consent shakes.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { FormCard } from '../../../ui/forms/FormCard';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { assignDirectDataToState } from '../kit/formData';
import { PrivacyModal, TermsAndConditionModal } from '../kit/legalTextModals';
import { ConsentRow } from './ConsentRow';

const pageName = 'Page_DetailConfirmation';

/**
 * Serves both the first render and each later focus, so both read the same set of details.
 */
const readDetails = () => assignDirectDataToState(['pan', 'fName', 'lName', 'dob', 'pinCode']);

interface DetailProps {
  icon: ComponentProps<typeof RoundIcon>['name'];
  label: string;
  value?: string;
}

const Detail = ({ icon, label, value }: DetailProps) => (
  <View style={styles.detail}>
    <RoundIcon name={icon} size={44} />
    <View style={styles.texts}>
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
        {label}
      </VynText>
      <VynText size="m" fontStyle="bold" textAlign="left">
        {value}
      </VynText>
    </View>
  </View>
);

/** Shows the card application for a last check before it is sent. */
export default function DirectConfirmDetails() {
  const navigation = useNavigation();
  // Passing the function itself, not its result, makes React read the details only for the first
  // render.
  const [{ pan, fName, lName, dob, pinCode }, setDetails] = useState(readDetails);
  // The KYC consent starts ticked, while the one for the terms needs a deliberate tap. Both are
  // required to continue.
  const [isChecked, setIsChecked] = useState(true);
  const [isCheckedTwo, setIsCheckedTwo] = useState(false);
  // Counters instead of flags: a second failed attempt changes 1 to 2, so the row shakes again,
  // whereas a flag would already be true.
  const [reminders, setReminders] = useState({ first: 0, second: 0 });
  // One value for both dialogs means that at most one is visible; undefined closes both.
  const [modalType, setModalType] = useState<'terms' | 'privacy'>();
  const closeModal = () => setModalType(undefined);

  useFocusEffect(() => {
    // The page may stay mounted while the applicant corrects something elsewhere, and the initial
    // state alone would then show the old details.
    setDetails(readDetails());
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'DetailConfirmation' });
  });

  const onConfirmBtnPress = () => {
    // The terms are checked first, and only one row shakes per tap. With both boxes empty, the
    // first tap gives `{ first: 0, second: 1 }`; after the terms are ticked, the next tap gives `{
    // first: 1, second: 1 }`.
    if (!isCheckedTwo) return setReminders({ ...reminders, second: reminders.second + 1 });
    if (!isChecked) return setReminders({ ...reminders, first: reminders.first + 1 });
    const action = 'Action_ConfirmApplicationDetails';
    analytics.event(action);
    postHogCapture.tocuhEvent({ action, pageName });
    // `isChecked` is true whenever this line is reached. `DirectLoader` sends nothing without this
    // parameter, so opening that page by another way doesn't submit an application.
    navigation.navigate('DirectLoader', { ckycSearchDownloadConsent: isChecked });
  };

  return (
    <ConfirmComp
      navigation={navigation}
      title="Are your details correct?"
      subTitle="You can go back and change your details."
      headerSvgComp={<RoundIcon name="check" size={56} />}
      justifyContent="flex-start"
      onBackPress={navigation.goBack}
      confirmText="Submit application"
      onConfirmPress={onConfirmBtnPress}
    >
      <FormCard style={styles.card}>
        <Detail icon="credit-card" label="PAN Number" value={pan} />
        <Detail icon="person" label="Your Name" value={`${fName} ${lName}`} />
        <Detail icon="calendar-today" label="Your Date Of Birth" value={dob} />
        <Detail icon="location-on" label="Your current pincode" value={pinCode} />
      </FormCard>
      <View style={styles.consents}>
        <ConsentRow isChecked={isChecked} onChecked={setIsChecked} reminders={reminders.first}>
          I allow the bank to find and download my KYC details from the central KYC records (CKYC).
        </ConsentRow>
        <ConsentRow isChecked={isCheckedTwo} onChecked={setIsCheckedTwo} reminders={reminders.second}>
          {'I agree to the '}
          <VynText
            size="xxs"
            color="primary"
            underline
            accessibilityRole="link"
            onPress={() => setModalType('terms')}
          >
            Terms & Conditions
          </VynText>
          {' and the '}
          <VynText
            size="xxs"
            color="primary"
            underline
            accessibilityRole="link"
            onPress={() => setModalType('privacy')}
          >
            Privacy Policy
          </VynText>
          {', and I allow the bank to get my credit report from the credit bureaus.'}
        </ConsentRow>
      </View>
      <TermsAndConditionModal isVisible={modalType === 'terms'} closeModal={closeModal} />
      <PrivacyModal isVisible={modalType === 'privacy'} closeModal={closeModal} />
    </ConfirmComp>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the icon, so a long name wraps within the row.
 */
const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.r, marginTop: DIMENSIONS.SPACING.s, paddingBottom: DIMENSIONS.SPACING.r },
  detail: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, minWidth: 0, gap: DIMENSIONS.SPACING.xxs },
  consents: { gap: DIMENSIONS.SPACING.r, marginTop: DIMENSIONS.SPACING.l },
});
