/*
 * Shows the bank account and one row for each entry of `simSelectionData`, of which one can be
 * chosen. The choice lives with the owner: a press on a row goes out through `onSelect`, and the
 * row only looks chosen once `selectedPinSetMethod` comes back with its `id`. A separate button
 * then calls `onProceedPress`.
 */
import { StyleSheet, View } from 'react-native';
import type { UpiAccount } from '../../../shared/paymentSdk/sdkMessages';
import { type PinSetMethod, simSelectionData } from '../../../shared/upi/bridge/upiEnums';
import { CHOICE_GROUND } from '../../../shared/upi/choiceGround';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface MethodSelectorContainerProps {
  account: UpiAccount;
  /**
   * As long as this is null, it equals no `id`, so no row is checked and the button has its
   * inactive type.
   */
  selectedPinSetMethod: PinSetMethod | null;
  onSelect: (method: PinSetMethod) => void;
  /**
   * The chosen method isn't passed along here, so the owner must have kept it from `onSelect`.
   */
  onProceedPress: () => void;
}

/** Lets the customer choose how to verify their bank account before they set the UPI PIN. */
export const MethodSelectorContainer = ({
  account: { bankName, maskedAccountNumber },
  selectedPinSetMethod,
  onSelect,
  onProceedPress,
}: MethodSelectorContainerProps) => (
  <View style={styles.column}>
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Verify Bank Account
    </VynText>
    <View>
      <VynText fontStyle="medium">{bankName}</VynText>
      <VynText fontStyle="medium">{maskedAccountNumber}</VynText>
    </View>
    {Object.values(simSelectionData).map(({ id, title, subTitle }) => (
      <MethodSelector
        key={id}
        header={title}
        subHeader={subTitle}
        isSelected={id === selectedPinSetMethod}
        onPress={() => onSelect(id)}
      />
    ))}
    <VynButton
      text="Proceed"
      type={selectedPinSetMethod ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
      width={VynButtonWidthSize.LARGE}
      onPress={onProceedPress}
    />
  </View>
);

/**
 * A row gets only texts, a flag and a callback. Which method it stands for is known to the parent
 * alone, through the `id` in its closure.
 */
interface MethodSelectorProps {
  header: string;
  subHeader: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The whole row is the button, and the check box inside only mirrors `isSelected`. The radio role
 * and the checked state tell a screen reader what sighted customers see from the border and the
 * tick.
 */
const MethodSelector = ({ header, subHeader, isSelected, onPress }: MethodSelectorProps) => (
  <Touchable
    role="radio"
    state={{ checked: isSelected }}
    onPress={onPress}
    style={[styles.method, isSelected && styles.selected]}
  >
    <View style={styles.texts}>
      <VynText fontStyle="bold" textAlign="left">
        {header}
      </VynText>
      <VynText size="xxs" textAlign="left">
        {subHeader}
      </VynText>
    </View>
    <CheckBox isChecked={isSelected} checkType={CHECK_TYPES.CHECK} hasBorder />
  </Touchable>
);

/**
 * Rows have a border in both states, in the colour of their own background until they are
 * selected. Only the colour changes, so selecting a row doesn't move its content by the width of a
 * border.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.r },
  method: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.2,
    borderColor: CHOICE_GROUND,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: CHOICE_GROUND,
  },
  selected: { borderColor: THEME.waitlist_blue },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
