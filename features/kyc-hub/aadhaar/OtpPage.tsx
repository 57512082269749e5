/*
 * Renders the form for the OTP. As on the page for the number, the parent owns the values: the
 * code, the countdown and the error flag are props, and typing, resending, confirming and going
 * back are reported through callbacks. The confirm button needs a full code and `isComplete`; it
 * doesn't check whether the code is right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { ResendCode } from '../../../shared/application/kit/ResendCode';
import { CodeInput } from '../../../ui/forms/CodeInput';
import { ErrorLine, FormCard } from '../../../ui/forms/FormCard';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { useInterruptionBlock } from '../../../ui/interruptionBlock';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface OtpPageProps {
  /**
   * The parent must store what `onOtp` reports and pass it back here, because the field shows this
   * value.
   */
  otp: string;
  onOtp: (otp: string) => void;
  /**
   * Only shows the error line. It neither clears the code nor disables the button, so the parent
   * decides when to empty `otp` and when to set this back to false.
   */
  isWrong: boolean;
  /** Seconds until the applicant can request a new OTP. */
  timer: number;
  /**
   * Passed on together with `timer`. This page doesn't count down or derive one from the other, so
   * the parent must keep the two consistent.
   */
  canResend: boolean;
  onResend: () => void;
  /** False disables the button, for example because a field in `children` is empty. */
  isComplete?: boolean;
  /**
   * Disables the code field and marks the resend control as busy, so the code can't be edited
   * while a request runs.
   */
  isLoading: boolean;
  onConfirm: () => void;
  /** Opens the page where the applicant can change the Aadhaar number. */
  onBack: () => void;
  /**
   * Shown below the card with the code. Fields in here must handle `isLoading` themselves.
   */
  children?: ReactNode;
}

/**
 * Sets the length of the input and the length at which the button becomes active. With 5 digits
 * the button stays inactive.
 */
const DIGITS = 6;

export function OtpPage(props: OtpPageProps) {
  const { otp, isWrong, timer, canResend, isComplete = true, isLoading } = props;
  useInterruptionBlock('code');
  return (
    <ConfirmComp
      navigation={useNavigation()}
      title="Enter OTP"
      subTitle="We’ve sent the OTP to the mobile number linked to your Aadhaar."
      headerSvgComp={<RoundIcon name="chat" size={56} />}
      justifyContent="flex-start"
      confirmText="Verify"
      isConfirmActive={otp.length === DIGITS && isComplete}
      inActiveMsg={null}
      isLoading={isLoading}
      onConfirmPress={props.onConfirm}
      onBackPress={props.onBack}
    >
      <View style={styles.column}>
        <FormCard style={styles.card}>
          <CodeInput
            label="OTP"
            value={otp}
            codeLength={DIGITS}
            onChange={props.onOtp}
            disabled={isLoading}
            textContentType="oneTimeCode"
            autoFocus
          />
          {isWrong && <ErrorLine text="Wrong OTP. Please enter the OTP from the latest SMS." />}
          <ResendCode timer={timer} canResend={canResend} isBusy={isLoading} onResend={props.onResend} />
        </FormCard>
        {props.children}
      </View>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, marginTop: DIMENSIONS.SPACING.r, gap: DIMENSIONS.SPACING.s },
  card: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
});
