/*
 * Collects an OTP in a bottom sheet and passes it to the caller, which does the verifying and
 * decides when the sheet closes. The sheet keeps only the typed text. While `isBtnLoading` is set,
 * each way of closing it that is wired up here is blocked, so the caller's request can finish with
 * the sheet still open.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CodeInputContainer } from '../../../ui/forms/CodeInputContainer';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BankOtpModalProps {
  isVisible: boolean;
  close: () => void;
  onConfirmPress: (otp: string) => void;
  headerText?: string;
  /** "Text" accepts an OTP of any length, because some banks send longer OTPs than others. */
  codeInputType?: 'Text' | 'Code';
  isBtnLoading?: boolean;
}

/**
 * Asks for an OTP from a bank or the account aggregator. The customer can't close the sheet while the OTP is being
 * verified.
 */
export function BankOtpModal({
  isVisible,
  close,
  onConfirmPress,
  headerText = 'Please enter OTP sent by your bank',
  codeInputType = 'Text',
  isBtnLoading = false,
}: BankOtpModalProps) {
  const [otp, setOtp] = useState('');
  // Any non-empty text activates the button. The length isn't checked here, because it can differ
  // between banks.
  const type = otp ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  // Closing has to be blocked in four places: tapping beside the sheet, swiping, the back action
  // and the "Close" button. The empty `onBack` function replaces the default, whereas undefined
  // keeps it. The OTP is cleared in `onHidden`, so a sheet that is opened again starts empty,
  // however it was closed.
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={close}
      closesBeside={!isBtnLoading}
      isSwipeable={!isBtnLoading}
      onBack={isBtnLoading ? () => {} : undefined}
      onHidden={() => setOtp('')}
      label={headerText}
    >
      <DrawerMarker />
      <View style={styles.column}>
        <VynText fontStyle="semiBold" style={styles.header}>
          {headerText}
        </VynText>
        <CodeInputContainer
          id="AAVerifyBankOTP"
          type="otp"
          label="Enter OTP"
          value={otp}
          setValue={setOtp}
          timer={300}
          codeInputType={codeInputType}
          disabled={isBtnLoading}
          autoFocus={false}
          onFulfill={Keyboard.dismiss}
          textContentType="oneTimeCode"
        />
        <VynButton
          text="Confirm"
          type={isBtnLoading ? VynButtonTypes.LOADING : type}
          onPress={() => onConfirmPress(otp)}
        />
        <UnderlineButton text="Close" hide={isBtnLoading} onPress={close} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  header: { width: DIMENSIONS.CONTAINER_WIDTH },
});
