/*
 * Draws a pressable bar in the style of the shared search field, with the scrolling brand names
 * where typed text would be.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { searchBar } from '../../../ui/forms/SearchField';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TextScroller } from './TextScroller';

/** Looks like a search field, but is a button that opens the gift card search. */
export function VynStoreSearchBar() {
  const navigation = useNavigation();
  // The return screen is read from the navigation at the moment of the press, so the bar isn't
  // tied to one page.
  return (
    <Touchable
      onPress={() => navigation.navigate('VynStoreSearch', { returnScreen: navigation.currentRouteName })}
      style={[searchBar, styles.bar]}
    >
      <VynText color={THEME.text_gray}>Search for</VynText>
      <TextScroller />
      <Icon name="search" size={20} color={THEME.text_gray} />
    </Touchable>
  );
}

/**
 * The negative margin takes back part of the gap that the surrounding column puts above the bar.
 */
const styles = StyleSheet.create({ bar: { marginTop: -DIMENSIONS.SPACING.s } });
