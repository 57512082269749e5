/*
 * Draws a search field with an icon for bank names and keeps no text itself.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/icons/Icon';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface SearchBarProps {
  searchedKey: string;
  onSearch: (text: string) => void;
}

/**
 * The input is controlled: `onSearch` has to lead to a new `searchedKey`, or the typed text is
 * reset to the old value. Autocorrection is off so that it can't rewrite a bank name.
 */
export const SearchBar = ({ searchedKey, onSearch }: SearchBarProps) => (
  <View style={styles.bar}>
    <Icon name="search" size={20} color={THEME.text_gray} />
    <TextInput
      accessibilityLabel="Search Banks"
      placeholder="Search Banks"
      placeholderTextColor={THEME.text_gray}
      value={searchedKey}
      onChangeText={onSearch}
      autoCorrect={false}
      returnKeyType="search"
      style={styles.field}
    />
  </View>
);

/**
 * The field fills the bar's height and the width beside the icon, which gives a large area to tap.
 */
const styles = StyleSheet.create({
  bar: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 48,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_item,
  },
  field: {
    flex: 1,
    height: '100%',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_xs,
  },
});
