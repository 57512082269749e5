import { StyleSheet } from 'react-native';
import { SupportDialog } from '../../../ui/errorPages/SupportDialog';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Tells applicants how to contact support if they can't continue the KYC in the app. */
export const KycErrorModal = ({ close }: { close: () => void }) => (
  <SupportDialog
    isVisible
    // `StatusScreen` renders this dialog and then opens the error page above itself, so the dialog must cover all pages.
    covers="everyPage"
    onClose={close}
    entrance="fade"
    swipe="any"
    label="KYC Error"
    mailLabel="Email: "
    onDone={close}
  >
    <VynText size="l" fontStyle="bold" accessibilityRole="header">
      KYC Error
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {'Looks like there is an error.\nPlease write to us &\nwe will get back to you soon.'}
    </VynText>
  </SupportDialog>
);

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
