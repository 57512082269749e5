import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainApostrophes } from '../../core/helpers/plainApostrophes';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { TextInput } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';

interface SearchFieldProps extends Omit<ComponentProps<typeof TextInput>, 'style' | 'onChangeText'> {
  /** Placeholder and accessibility label of the field. */
  label: string;
  value: string;
  onChangeText: (text: string) => void;
  /**
   * Called when the customer submits the search text. Leave `onSearch` out if the page searches while the customer
   * types.
   */
  onSearch?: () => void;
  /** Called when the customer taps the clear button. The button is only visible if the field contains text. */
  onClear?: () => void;
}

export function SearchField({ label, value, onChangeText, onSearch, onClear, ...input }: SearchFieldProps) {
  const isEmpty = value.trim() === '';
  return (
    <View style={[searchBar, styles.bar, onClear && value !== '' && styles.active]}>
      {!onSearch && <Icon name="search" size={20} color={THEME.text_gray} />}
      <TextInput
        accessibilityLabel={label}
        placeholder={label}
        value={value}
        onChangeText={(text) => onChangeText(plainApostrophes(text))}
        onSubmitEditing={() => !isEmpty && onSearch?.()}
        returnKeyType="search"
        {...input}
        autoCorrect={false}
        style={styles.field}
      />
      {onClear && value !== '' && (
        <Touchable label="Clear" onPress={onClear} style={styles.button}>
          <Icon name="close" size={18} color={THEME.text_gray} />
        </Touchable>
      )}
      {onSearch && (
        <Touchable label="Search" disabled={isEmpty} onPress={onSearch} style={styles.button}>
          <Icon name="search" color={isEmpty ? THEME.text_gray : THEME.text_blue} />
        </Touchable>
      )}
    </View>
  );
}

/** Style of a search field. Also for buttons that look like a search field and open a search page. */
export const searchBar = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'center',
  gap: DIMENSIONS.SPACING.s,
  width: DIMENSIONS.CONTAINER_WIDTH,
  // Limits the field to the width of its parent, which is narrower if there is a button beside the field.
  maxWidth: '100%',
  height: 50,
  paddingHorizontal: DIMENSIONS.SPACING.sm,
  borderWidth: 1,
  borderColor: THEME.borderColor,
  borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  backgroundColor: THEME.bg_white,
} as const;

const styles = StyleSheet.create({
  bar: { marginVertical: DIMENSIONS.SPACING.r },
  active: { borderColor: THEME.bg_button, backgroundColor: THEME.bg_blue_tint },
  field: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
    color: THEME.text_black,
  },
  // The button is larger than its icon. The negative margin moves the icon to the edge of the field.
  button: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginRight: -DIMENSIONS.SPACING.sm,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
