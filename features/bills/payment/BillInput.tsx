/*
 * Draws the amount of a bill either as fixed money text or as a rupee field with an edit icon. The
 * parent owns the amount: typed text goes through `typedAmount`, and only an accepted, different
 * text is logged and handed up. The component itself keeps just the focus state, which hides the
 * icon while the customer types, and a ref through which the icon focuses the field.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { TextInput, type TextInputHandle } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { typedAmount } from './amountRules';

interface BillInputProps {
  /**
   * Kept as text, because a number couldn't hold states in the middle of typing, such as "" or
   * "500.".
   */
  currentAmount: string;
  setCurrentAmount: (amount: string) => void;
  isEditable: boolean;
  /** Error message for an invalid amount. */
  fault: string | undefined;
}

/** Shows the bill amount, as a text field if the biller accepts other amounts. */
export function BillInput({ currentAmount, setCurrentAmount, isEditable, fault }: BillInputProps) {
  const field = useRef<TextInputHandle>(null);
  const [isFocused, setIsFocused] = useState(false);
  // Must stay below the hooks. React needs the same hooks on each render, even if `isEditable`
  // changes.
  if (!isEditable)
    return <MoneyComp amount={currentAmount} size="xxxl" adjustsFontSizeToFit numberOfLines={1} />;

  const change = (text: string) => {
    const newAmount = typedAmount(text, currentAmount);
    // `typedAmount` returns the old text for input that it rejects: "5" changed to "5,000" gives
    // "5". Such a keystroke ends here, without an event or an update.
    if (newAmount === currentAmount) return;
    EventLogger.actionEvent({ action: 'Bill_Amount_Changed', pageName: 'BBPSPayment', newAmount });
    setCurrentAmount(newAmount);
  };
  const startAnew = () => {
    // Goes straight to the parent and not through `change`, so clearing the amount with the icon
    // logs no event.
    setCurrentAmount('');
    field.current?.focus();
  };
  // The field grows with its text: an empty one is 20 + 1 * 20 = 40 wide, "500" gives 80, and nine
  // characters give 200, still below the style's `maxWidth` of 240.
  return (
    <>
      <View style={[styles.row, fault !== undefined && styles.wrong]}>
        <VynText size="xl" fontStyle="medium">
          ₹
        </VynText>
        <TextInput
          ref={field}
          accessibilityLabel="Amount"
          aria-invalid={fault !== undefined}
          value={currentAmount}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          placeholder="0"
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={9}
          style={[styles.field, { width: 20 + Math.max(1, currentAmount.length) * 20 }]}
        />
        {!isFocused && (
          <Touchable label="Change amount" onPress={startAnew} hitSlop={14}>
            <Icon name="edit" size={16} color={THEME.bg_button} />
          </Touchable>
        )}
      </View>
      {fault !== undefined && (
        <View style={styles.fault}>
          <ErrorLine text={fault} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    maxWidth: '100%',
    gap: DIMENSIONS.SPACING.xs,
    borderBottomWidth: 2,
    borderBottomColor: THEME.bg_button,
  },
  wrong: { borderBottomColor: THEME.text_error },
  field: {
    flexShrink: 1,
    minWidth: 40,
    maxWidth: 240,
    height: 52,
    // Removes Android's default padding, which would cut off the digits.
    padding: 0,
    textAlign: 'center',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_semibold,
    fontSize: THEME.text_size_xxxl,
  },
  fault: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.light_pink,
  },
});
