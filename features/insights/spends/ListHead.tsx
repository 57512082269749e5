/*
 * Draws the controls above the card transactions: a search field, a filter button and, if a month
 * is given, its chart. The search text is local state and leaves this component only as a
 * parameter of the `TransactionSearch` page. The filter lives in the `useSpendFilter` store
 * instead, so the button only opens it and shows whether one is applied.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SearchField } from '../../../ui/forms/SearchField';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { SpendsGraph } from '../chart/SpendsGraph';
import { useSpendFilter } from '../filter/useSpendFilter';
import type { SpendMonth } from './cardSpends';

interface ListHeadProps {
  /**
   * Without a month, only the chart is left out. Search and filter stay usable.
   */
  month?: SpendMonth;
  /** Content between the chart and the list. */
  children?: ReactNode;
}

/** Chart, search field and filter button above the transactions. */
export function ListHead({ month, children }: ListHeadProps) {
  const navigation = useNavigation();
  const [searchText, setSearchText] = useState('');
  const open = useSpendFilter((state) => state.open);
  // One active criterion is enough. With `back` 0, no members and no payment type this is false;
  // with `back` 1 alone it is true, which changes the button's label, colors the icon blue and
  // adds the dot.
  const isFiltered = useSpendFilter(
    ({ applied }) => applied.back > 0 || applied.members.length > 0 || applied.paymentType !== undefined,
  );
  // Clearing the field doesn't lose the text, because `searchText` is a constant of the current
  // render. After typing "tea", the field is emptied, but the search page still receives "tea".
  const search = () => {
    Keyboard.dismiss();
    setSearchText('');
    navigation.navigate('TransactionSearch', { searchText });
  };
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <View style={styles.search}>
          <SearchField
            label="Find Transactions"
            value={searchText}
            onChangeText={setSearchText}
            onSearch={search}
          />
        </View>
        <Touchable label={isFiltered ? 'Filter is on' : 'Filter'} onPress={open} style={styles.filter}>
          <Icon name="filter-list" color={isFiltered ? THEME.text_blue : THEME.text_black} />
          {isFiltered && <View style={styles.dot} />}
        </Touchable>
      </View>
      {month && <SpendsGraph month={month} />}
      {children}
    </View>
  );
}

/**
 * The dot is positioned absolutely, so it overlaps the button without moving the icon.
 */
const styles = StyleSheet.create({
  head: { gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.sm },
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  search: { flex: 1 },
  filter: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  dot: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: THEME.text_blue,
  },
});
