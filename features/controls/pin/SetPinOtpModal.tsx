/*
 * Asks for the OTP and reports to the parent when it has been verified. The state of the
 * verification lives in the outer component, because the drawer needs it to block closing, while
 * the content sends the OTP when it mounts. A typed code, a code from an SMS and the "Confirm"
 * button all lead to `verify`, which either calls `onVerified` or empties the input.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { useSmsCode } from '../../../shared/launch/setup/useSmsCode';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CodeInput } from '../../../ui/forms/CodeInput';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useCountdown } from '../../../ui/useCountdown';
import { VynText } from '../../../ui/VynText';
import { CodeIllustration } from './CodeIllustration';
import { useSetOtpPin } from './useSetOtpPin';

const CODE_LENGTH = 6;
const RESEND_SECONDS = 40;

interface SetPinOtpModalProps {
  isVisible: boolean;
  /** Closes the sheet without changing the PIN. */
  closeModal: () => void;
  /**
   * Called after the OTP was accepted. The sheet doesn't close itself then, so the parent has to
   * hide it.
   */
  onVerified: () => void;
}

/** Sheet for the OTP that verifies a PIN change. A new OTP is sent each time the sheet opens. */
export function SetPinOtpModal({ isVisible, closeModal, onVerified }: SetPinOtpModalProps) {
  const verification = useSetOtpPin();
  // The sheet can't be closed while the OTP is being verified.
  const isBusy = verification.isPinChangeLoading;
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={isBusy ? () => {} : closeModal}
      isSwipeable={!isBusy}
      label="Enter OTP"
    >
      <DrawerMarker />
      <Content verification={verification} onVerified={onVerified} />
    </Drawer>
  );
}

interface ContentProps {
  verification: ReturnType<typeof useSetOtpPin>;
  onVerified: () => void;
}

function Content({ verification, onVerified }: ContentProps) {
  const { errorMessage, isPinChangeLoading, disableOtpVerification, ...operations } = verification;
  // The process id is null from the start of a PIN change until the backend has answered. It
  // therefore tells whether an OTP was requested successfully, and the component renders again
  // when it changes.
  const isSent = useSession((data) => data.processId) !== null;
  const { left, isOver, restart } = useCountdown(RESEND_SECONDS);
  const [code, setCode] = useState('');

  const { sendOtp } = operations;
  // Keeps the function from the first render, so the effect can do without dependencies and runs
  // once per mount. If it ran after later renders, each run would start another PIN change and
  // request another OTP.
  const first = useRef(sendOtp);
  useEffect(() => first.current(), []);

  // A rejected code is removed so that the customer can type six new digits, which start the next
  // attempt without a press on "Confirm".
  const verify = async (typed: string) => {
    if (await operations.validateOTP(typed)) onVerified();
    else setCode('');
  };
  // Passes the received code on directly, because `code` still has its old value until the next
  // render.
  useSmsCode((received) => {
    setCode(received);
    verify(received);
  }, CODE_LENGTH);

  const isReady = isSent && code.length === CODE_LENGTH && !disableOtpVerification;
  // A new OTP can be requested when the 40 seconds are over, or at once if sending failed: then
  // there is no process id but an error message. While the first request is still running, the
  // message is empty and the button stays hidden. Once verification is disabled, neither case
  // applies.
  const canResend = !disableOtpVerification && (isOver || (!isSent && errorMessage !== ''));
  const buttonType = isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  return (
    <View style={styles.column}>
      <CodeIllustration width={140} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Enter OTP
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {isSent
          ? 'Enter the 6-digit OTP sent to your registered mobile number.'
          : 'We’ll send an OTP to your registered mobile number to confirm that it’s you.'}
      </VynText>
      <CodeInput
        label="OTP from the SMS"
        value={code}
        codeLength={CODE_LENGTH}
        onChange={setCode}
        onFulfill={verify}
        disabled={disableOtpVerification || isPinChangeLoading}
        textContentType="oneTimeCode"
        autoFocus
      />
      {errorMessage !== '' && (
        <AnnouncedText size="xxs" fontStyle="bold" color="error">
          {errorMessage}
        </AnnouncedText>
      )}
      {canResend && (
        <UnderlineButton
          text="Resend OTP"
          fontStyle="medium"
          onPress={() => {
            // Sets the countdown back first, so that after an OTP has been sent the button gives
            // way to the remaining seconds and can't be pressed repeatedly.
            restart();
            operations.resendOtp();
          }}
        />
      )}
      {!canResend && !disableOtpVerification && (
        <VynText size="xxs" color={THEME.text_processing}>
          {isSent ? `Resend OTP in ${left} s` : 'Sending OTP …'}
        </VynText>
      )}
      <VynButton
        text="Confirm"
        type={isPinChangeLoading ? VynButtonTypes.LOADING : buttonType}
        width={VynButtonWidthSize.LARGE}
        onPress={() => verify(code)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
