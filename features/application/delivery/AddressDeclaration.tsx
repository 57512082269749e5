import { StyleSheet, View } from 'react-native';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const ADDRESS_DECLARATION_DATA = {
  addressDeclaration: [
    { label: 'Yes', value: true },
    { label: 'No', value: false },
  ],
} as const;

const { addressDeclaration } = ADDRESS_DECLARATION_DATA;
const question = 'Is your current address your permanent address?';

interface AddressDeclarationProps {
  /** True if the current address is also the permanent address. Null if the applicant hasn't answered yet. */
  caSameAsPa: boolean | null;
  onChange: (caSameAsPa: boolean) => void;
}

/**
 * Asks whether the current address is also the permanent address. The bank requires this declaration before it sends a
 * card.
 */
export const AddressDeclaration = ({ caSameAsPa, onChange }: AddressDeclarationProps) => (
  <View style={styles.group}>
    <VynText size="s" fontStyle="bold" textAlign="left">
      {question}
    </VynText>
    <RadioRows
      label={question}
      options={addressDeclaration.map(({ label }) => label)}
      chosen={addressDeclaration.findIndex(({ value }) => value === caSameAsPa)}
      onChoose={(index) => onChange(addressDeclaration[index].value)}
    />
  </View>
);

const styles = StyleSheet.create({
  group: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
});
