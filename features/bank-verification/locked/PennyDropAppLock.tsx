/*
 * Shows the lock page for an account that can't be verified, with a text chosen by the `reason`
 * parameter and a button for writing to support. The `isCardHolder` parameter decides whether
 * there is a way out. Analytics events record each time the page gains focus and each press on the
 * support address.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { writeToSupport } from '../../../ui/errorPages/supportMail';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { LockPage } from './LockPage';

const tooMany = {
  title: 'Too many failed attempts.\nAccess locked.',
  detail: 'Your application has been temporarily locked due to multiple unsuccessful attempts.',
};
/**
 * Used for any other reason and also when none is given, so the text names no definite cause.
 */
const locked = {
  title: 'Access locked.\nYour application has been temporarily locked.',
  detail: 'This could be due to security concerns or multiple failed attempts.',
};

/**
 * Two spellings of the same reason are accepted: "failedAttempts" and "too_many_attempts" both
 * give `tooMany`. The comparison is exact, so other spellings fall back to `locked`.
 */
const getLockMessages = (reason?: string) =>
  reason === 'failedAttempts' || reason === 'too_many_attempts' ? tooMany : locked;

/**
 * Tells the customer that no bank account can be verified for now. Card holders can return to their profile, applicants
 * can't leave the page.
 */
export default function PennyDropAppLock() {
  const navigation = useNavigation();
  // The page may be opened without parameters. It then treats the customer as an applicant, who
  // gets no back arrow.
  const { reason, isCardHolder = false } = useParams('PennyDropAppLock') ?? {};
  const { title, detail } = getLockMessages(reason);

  useFocusEffect(() => {
    // The reason is sent only if there is one, so the event never carries an empty parameter.
    analytics.event('Page_PennyDropAppLock', reason ? { reason } : undefined);
    analytics.event('Onboarding_Status', { page: 'PennyDropAppLock' });
  });
  const write = () => {
    analytics.event('Action_SupportEmailPennyDrop');
    const { firstName, mobileNumber } = GLOBAL_DATA;
    writeToSupport(`App locked - Unable to proceed-${firstName ? mobileNumber : ''}`);
  };

  return (
    <LockPage
      title={title}
      paragraphs={[detail, 'For any questions, please write to us:']}
      onBack={isCardHolder ? () => navigation.navigate('Profile') : undefined}
    >
      <View style={styles.mail}>
        <VynText>Email:</VynText>
        <UnderlineButton text={settings.supportEmail} onPress={write} />
      </View>
    </LockPage>
  );
}

/**
 * The row wraps, so a long address moves below its label on a narrow screen.
 */
const styles = StyleSheet.create({
  mail: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: DIMENSIONS.SPACING.xs },
});
