/*
 * Renders the form for the Aadhaar number but keeps no state of its own: the number and the
 * consent come in as props, and changes go back through callbacks. The confirm button becomes
 * active only with a full number, the consent and `isComplete`. A parent can add its own fields
 * through `children` and report through `isComplete` whether they are filled in.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ConfirmComp } from '../../../shared/application/kit/ConfirmComp';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { InputField } from '../../../ui/forms/InputField';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface NumberPageProps {
  aadharNumber: string;
  /**
   * Receives the cleaned text: non-digits are removed first, then the rest is cut to 12. A pasted
   * "1234 5678 9012" arrives as "123456789012"; cutting first would lose the last two digits.
   */
  onNumber: (digits: string) => void;
  conditionsAccepted: boolean;
  onConsent: (isGiven: boolean) => void;
  /** False disables the button, for example because a field in `children` is empty. */
  isComplete?: boolean;
  /**
   * Also locks the number field and the checkbox. Fields in `children` aren't covered, so the
   * parent must disable them itself.
   */
  isLoading: boolean;
  onConfirm: () => void;
  /**
   * Shown between the number field and the consent checkbox.
   */
  children?: ReactNode;
}

/**
 * Used both to cut the input and to activate the button, so the two limits can't drift apart.
 */
const DIGITS = 12;

/** Asks for the Aadhaar number and the applicant's consent. The back button does nothing. */
export function NumberPage(props: NumberPageProps) {
  // `isComplete` defaults to true, so a parent without extra fields can omit it.
  const { aadharNumber, onNumber, conditionsAccepted, onConsent, isComplete = true } = props;
  return (
    <ConfirmComp
      navigation={useNavigation()}
      title="Enter Aadhaar Number"
      subTitle="You’ll get an OTP on the mobile number linked to your Aadhaar."
      headerSvgComp={<RoundIcon name="fingerprint" size={56} />}
      justifyContent="flex-start"
      confirmText="Get OTP"
      isConfirmActive={aadharNumber.length === DIGITS && conditionsAccepted && isComplete}
      inActiveMsg={null}
      isLoading={props.isLoading}
      onConfirmPress={props.onConfirm}
    >
      <View style={styles.column}>
        <InputField
          label="Enter Your Aadhaar Number"
          placeholder="Aadhaar Number"
          value={aadharNumber}
          setValue={(text) => onNumber(text.replace(/\D/g, '').slice(0, DIGITS))}
          keyboardType="number-pad"
          disabled={props.isLoading}
          letterSpacing={2}
        />
        {props.children}
        <CheckBoxContainer
          text="I provide consent for collection of my information."
          width="100%"
          isChecked={conditionsAccepted}
          onChecked={onConsent}
          disabled={props.isLoading}
        />
      </View>
    </ConfirmComp>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, marginTop: DIMENSIONS.SPACING.r, gap: DIMENSIONS.SPACING.r },
});
