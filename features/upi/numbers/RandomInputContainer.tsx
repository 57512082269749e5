/*
 * Takes the digits of a preferred UPI number and passes them to the useUPINumberActivation store,
 * which holds the value and its error. The field is controlled: what it shows is what the store
 * kept. The rules below are there to read and go away once the number is found to be available.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useUPINumberActivation } from '../../../shared/upi/useUPINumberActivation';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Lets the customer type a UPI number of their choice. */
export function RandomInputContainer() {
  // Everything but digits is removed before the store sees the text, so "98 76-5" becomes "98765",
  // even when it is pasted or the keyboard offers other signs. The field is locked during a check,
  // which keeps the number on screen the same as the one being checked.
  const { number, isChecking, isAvailable, setNumber } = useUPINumberActivation();
  return (
    <View style={styles.column}>
      <VynText size="xxs" textAlign="left">
        Please enter your preferred UPI Number
      </VynText>
      <TextInput
        accessibilityLabel="Preferred UPI Number"
        aria-invalid={number.isError}
        autoFocus
        keyboardType="numeric"
        maxLength={9}
        value={number.value}
        onChangeText={(text) => setNumber(text.replace(/\D/g, ''))}
        editable={!isChecking}
        style={[styles.field, number.isError && styles.wrong]}
      />
      {number.errMsg ? (
        <AnnouncedText size="xxs" color="error" textAlign="left">
          {number.errMsg}
        </AnnouncedText>
      ) : null}
      {!isAvailable && <UPINumberRules />}
    </View>
  );
}

/**
 * Text for the customer; nothing here tests a number against it, so a changed rule must be changed
 * in the check as well. Each sentence is also its row's key and must be unique.
 */
const rules = [
  'Should not start with a zero',
  'Should not have all same digits',
  'Should not end with same three digits',
  'Must be 8-9 digits',
  'Should not have serial ascending or descending order. For example: 12345678, 987654321 etc',
];

/**
 * Starts open. The choice to fold it is local, so it is forgotten when the rules are taken away
 * and they come back open.
 */
function UPINumberRules() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <View style={styles.column}>
      <Touchable state={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <VynText size="xxs" fontStyle="semiBold">
          UPI Number Rules
        </VynText>
        <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} size={16} />
      </Touchable>
      {isOpen &&
        rules.map((rule) => (
          <VynText key={rule} size="xxs" color="inactive" textAlign="left">
            - {rule}
          </VynText>
        ))}
    </View>
  );
}

/**
 * `wrong` is put after `field` in the style list, so its border and background replace the normal
 * ones.
 */
const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.xs },
  field: {
    height: 44,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_semibold,
    fontSize: THEME.text_size_m,
    letterSpacing: 1,
  },
  wrong: { borderColor: THEME.text_error, backgroundColor: THEME.light_pink },
  header: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
