/*
 * Shows the remaining time until a new OTP can be requested, beside the button that requests it.
 * The caller has to count down and update `canResend`, because `timer` is only displayed here.
 */
import { StyleSheet, View } from 'react-native';
import { timeLeft } from '../../../core/helpers/dates';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ResendCodeProps {
  /** Seconds until the applicant can request a new OTP. */
  timer: number;
  canResend: boolean;
  /**
   * Blocks presses during a request without changing the button's colour or bringing back the
   * time.
   */
  isBusy: boolean;
  onResend: () => void;
}

export const ResendCode = ({ timer, canResend, isBusy, onResend }: ResendCodeProps) => (
  <View style={styles.row}>
    {!canResend && <VynText color={THEME.text_body_main}>{timeLeft(timer)}</VynText>}
    <UnderlineButton
      text="Resend OTP"
      fontStyle="medium"
      color={canResend ? 'primary' : 'inactive'}
      disabled={!canResend || isBusy}
      onPress={onResend}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
});
