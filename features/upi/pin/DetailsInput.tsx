/*
 * Draws one labelled numeric input and hands every edit up together with the `type` of its field,
 * so that one `setValue` can serve a whole list of such inputs. It keeps no state: what it shows
 * comes from `details`.
 */
import { StyleSheet, View } from 'react-native';
import type { PinField, PinInput } from '../../../shared/upi/pin/pinDetails';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * `details` is spread into the input first, so props written after it, such as `id` and
 * `setValue`, win over entries of the same name.
 */
interface DetailsInputProps {
  details: PinInput;
  setValue: (text: string, type: PinField) => void;
}

/** Asks for one of the details that verify the bank account, such as the card number. */
export const DetailsInput = ({ details, setValue }: DetailsInputProps) => (
  <View style={styles.column}>
    <VynText fontStyle="medium" textAlign="left">
      {details.label}
    </VynText>
    <InputContainer
      {...details}
      id={details.type}
      setValue={(text) => setValue(text, details.type)}
      keyboardType="numeric"
      autoCapitalize="none"
      letterSpacing={1}
      showLabel={false}
      noShadow
      noMargin
      paddingTop={0}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
});
