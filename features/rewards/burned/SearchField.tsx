/*
 * Draws a controlled search bar: the parent owns the text, receives each edit through `onChange`
 * and starts the search in `onSearch`. The keyboard's search key and the button go through the
 * same check for blank text.
 */
import { StyleSheet, View } from 'react-native';
import { TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';

interface SearchFieldProps {
  value: string;
  onChange: (text: string) => void;
  /**
   * Gets no text, so the parent searches for the value it holds, which may still have spaces
   * around it.
   */
  onSearch: () => void;
}

export const SearchField = ({ value, onChange, onSearch }: SearchFieldProps) => {
  // The button is disabled for blank text, but the keyboard's search key isn't, so the check is
  // needed here too. A value of two spaces trims to an empty text and starts nothing.
  const search = () => value.trim() !== '' && onSearch();
  return (
    <View style={styles.bar}>
      <TextInput
        accessibilityLabel="Find Burned Transactions"
        placeholder="Find Burned Transactions"
        placeholderTextColor={THEME.text_gray}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={search}
        returnKeyType="search"
        style={styles.field}
      />
      <Touchable label="Search" disabled={value.trim() === ''} onPress={search} style={styles.button}>
        <Icon name="search" color={value.trim() === '' ? THEME.text_gray : THEME.text_blue} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: DIMENSIONS.SPACING.r,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  field: {
    flex: 1,
    height: 48,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
    color: THEME.text_black,
  },
  button: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
