/*
 * Shows a sheet that first asks for a report and then thanks for it. The parent holds the state:
 * `submitted` selects the texts and the button. Pressing "Report" doesn't close the sheet, so the
 * applicant sees the thanks in the same place once the parent sets `submitted`. If the report
 * fails, the button is still there for another attempt.
 */
import { StyleSheet } from 'react-native';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface IncorrectPanModalProps {
  isVisible: boolean;
  closeModal: () => void;
  onReportPressHandler: () => void;
  /** True after the applicant has reported the incorrect PAN. The sheet then thanks the applicant. */
  submitted: boolean;
  /**
   * Disables the button while the report is being sent, so that a second press doesn't send it
   * twice.
   */
  isSubmitting: boolean;
}

/**
 * `as const` keeps the icon names as literal types instead of widening them to `string`.
 */
const faces = {
  report: {
    icon: 'credit-card',
    title: 'Incorrect PAN?',
    text: 'Please report this error in case of a discrepancy',
  },
  thanks: {
    icon: 'check',
    title: 'Thanks for reporting an error',
    text: 'We are working to solve this error. We will get back to you in 7 working days.',
  },
} as const;

/** Lets the applicant report that the PAN belongs to another person. */
export function IncorrectPanModal({
  isVisible,
  closeModal,
  onReportPressHandler,
  submitted,
  isSubmitting,
}: IncorrectPanModalProps) {
  const { icon, title, text } = faces[submitted ? 'thanks' : 'report'];
  return (
    <BottomDrawer modalType="modal" isVisible={isVisible} closeModal={closeModal} label={title}>
      <RoundIcon name={icon} size={80} />
      <VynText size="m" fontStyle="bold" style={styles.text}>
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={[styles.text, styles.last]}>
        {text}
      </VynText>
      {submitted ? (
        <OnboardingButton text="Got It" onPress={closeModal} />
      ) : (
        <OnboardingButton
          text="Report"
          loading={isSubmitting}
          disabled={isSubmitting}
          onPress={onReportPressHandler}
        />
      )}
    </BottomDrawer>
  );
}

/**
 * `last` follows `text` in the style array, so its top margin replaces the one of `text`, while
 * the width stays at 85%.
 */
const styles = StyleSheet.create({
  text: { width: '85%', marginTop: DIMENSIONS.SPACING.r },
  last: { marginTop: DIMENSIONS.SPACING.s, marginBottom: DIMENSIONS.SPACING.l },
});
