/*
 * Shows one account found at a bank as a row that works as a checkbox. The row holds no state: the
 * parent passes in whether it is selected and changes that in `onSelect`.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Bank } from '../aggregatorRequests';
import { sentenceCase } from '../finvu/consentTexts';
import type { DiscoveredAccount } from '../finvu/ResponsePayload';
import { BankPicture } from './BankPicture';

interface DiscoveredAccountRowProps {
  accDetails: DiscoveredAccount;
  bankDetails: Bank;
  isSelected: boolean;
  disabled: boolean;
  onSelect: () => void;
}

/**
 * The press handler sits on the whole row, and the `CheckBox` only mirrors `isSelected`. Account
 * fields are read through `stringAt` with fallbacks: a missing masked number shows "A/C: –", and
 * if the type gives an empty text, `trim` removes the leading space and leaves "Account".
 */
export const DiscoveredAccountRow = ({
  accDetails,
  bankDetails,
  isSelected,
  disabled,
  onSelect,
}: DiscoveredAccountRowProps) => (
  <Touchable
    role="checkbox"
    state={{ checked: isSelected }}
    disabled={disabled}
    onPress={onSelect}
    style={[styles.row, isSelected && styles.selected]}
  >
    <BankPicture logo={bankDetails.entityLogoUri} size={36} />
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {`${sentenceCase(stringAt('accType', accDetails))} Account`.trim()}
      </VynText>
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
        {`A/C: ${stringAt('maskedAccNumber', accDetails) ?? '–'}`}
      </VynText>
    </View>
    <CheckBox isChecked={isSelected} checkType="CHECK" hasBorder />
  </Touchable>
);

/**
 * The transparent border takes up its 1.5 from the start, so selecting a row only changes the
 * colour. Adding the border on selection would shift the contents.
 */
const styles = StyleSheet.create({
  row: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: 'transparent',
  },
  selected: { borderColor: THEME.waitlist_blue },
  texts: { flex: 1, gap: 2 },
});
