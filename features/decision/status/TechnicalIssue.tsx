/*
 * Tells the applicant to come back in 24 hours. The sheet keeps no state: the caller decides
 * through `isVisible` when it appears, and both the sheet and its button receive the same
 * `closeModal`. The status page shows it while `retryModal` is true.
 */
import { StyleSheet } from 'react-native';
import { IconSheet } from '../../../shared/application/kit/IconSheet';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Sheet that says that the credit bureau accepts no more requests today. */
export const TechnicalIssue = (sheet: { isVisible: boolean; closeModal: () => void }) => (
  <IconSheet {...sheet} label="Please retry after 24 Hours">
    <StatusMark isGood={null} />
    <VynText size="m" fontStyle="bold" style={styles.text}>
      Please retry after 24 Hours
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      Bureaus can often experience technical issues in processing our request.
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      Please try again in 24 hours
    </VynText>
    <OnboardingButton text="Got It" onPress={sheet.closeModal} />
  </IconSheet>
);

/**
 * Calculated once, when the module loads: on a screen 400 wide, the texts are 280 wide.
 */
const styles = StyleSheet.create({ text: { width: SCREEN_WIDTH * 0.7 } });
