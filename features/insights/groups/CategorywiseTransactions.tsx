/*
 * Sets up `GroupedSpends` to list a month's spends by category. The grouping, the logging and the
 * sheet with transactions live there, while this code supplies the texts and the look of a row.
 * The group's name is the category itself, so it also picks the icon and the colours.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { categoryLook } from '../../../ui/categories/categoryLook';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { GroupedSpends, type GroupsOfMonth } from './GroupedSpends';
import { GroupRow } from './GroupRow';

export const CategorywiseTransactions = (given: GroupsOfMonth) => (
  <GroupedSpends
    {...given}
    by="category"
    screen="CategorywiseTransactions"
    event={{ action: 'CategoryListClicked', pageName: 'CategorywiseTransactions' }}
    none="Your monthly spends based on categories like food, shopping, groceries, travel etc will be shown here"
    renderRow={(group, open) => (
      <GroupRow
        group={group}
        category={group.name}
        icon={<CategoryIcon category={group.name} imageSizeType="big" />}
        badge={<Share category={group.name} percent={group.percentageOfTotal} />}
        onPress={open}
      />
    )}
  />
);

/**
 * `percent` arrives already rounded to one decimal. A category with 500 of 1,500 rupees shows
 * "33.3%", and one with a quarter shows "25%".
 */
function Share({ category, percent }: { category: string; percent: number }) {
  const { colour, tint } = categoryLook(category);
  return (
    <View style={[styles.share, { backgroundColor: tint }]}>
      <VynText size="xxs" fontStyle="bold" color={colour}>
        {`${percent}%`}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  share: { paddingHorizontal: DIMENSIONS.SPACING.s, paddingVertical: 2, borderRadius: 10 },
});
