/*
 * Fills a `VynList` with generated rows, to see how it performs at length. The data are plain
 * numbers, from which each row derives its key, title, category and amount while rendering.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryIcon } from '../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../ui/money/MoneyComp';
import { THEME } from '../../ui/theme/THEME';
import { VynList } from '../../ui/VynList';
import { VynText } from '../../ui/VynText';

const categories = ['Food & Dining', 'Travel', 'Groceries', 'Fuel', 'Shopping', 'Other'];
/**
 * The numbers start at 1 and are unique, so they can serve as keys. Row 6 has remainder 0 and
 * shows "Food & Dining"; row 1 shows "Travel".
 */
const rows = Array.from({ length: 10000 }, (_, index) => index + 1);

/** Shows ten thousand transactions, to test the performance of `VynList`. */
export function LongList() {
  return (
    <VynList
      data={rows}
      rowHeight={76}
      keyExtractor={String}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <CategoryIcon category={categories[item % categories.length]} imageSizeType="big" />
          <View style={styles.texts}>
            <VynText fontStyle="semiBold" textAlign="left">
              {`Transaction ${item}`}
            </VynText>
            <VynText size="xxs" color="inactive" textAlign="left">
              {categories[item % categories.length]}
            </VynText>
          </View>
          <MoneyComp amount={item * 137.35} />
        </View>
      )}
    />
  );
}

/**
 * The height of `row` must stay equal to the `rowHeight` given to `VynList`.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 76,
    paddingHorizontal: 24,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 1 },
});
