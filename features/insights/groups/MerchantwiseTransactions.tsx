/*
 * Sets up `GroupedSpends` to list a month's spends by merchant. A merchant group has no category
 * of its own, so each row borrows the category and the logo from one of its transactions. That
 * category then decides the icon, the badge and whether reward points may appear.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { categoryGlyphs } from '../../../ui/categories/categoryGlyphs';
import { categoryLook } from '../../../ui/categories/categoryLook';
import { GroupedSpends, type GroupsOfMonth } from './GroupedSpends';
import { GroupRow } from './GroupRow';

export const MerchantwiseTransactions = (given: GroupsOfMonth) => (
  <GroupedSpends
    {...given}
    by="merchant"
    screen="MerchantwiseTransactions"
    event={{ action: 'MerchantListClicked', pageName: 'MerchantWiseTransactions' }}
    none="Your monthly spends based on merchants will be shown here"
    renderRow={(group, open) => {
      // The first transaction exists because `groupSpends` creates a group only together with a
      // transaction. If a merchant's spends have different categories, the first one in the
      // month's data decides for the whole row.
      const [{ category, merchantLogo }] = group.transactions;
      return (
        <GroupRow
          group={group}
          category={category}
          icon={<CategoryIcon category={category} merchantLogo={merchantLogo} imageSizeType="big" />}
          badge={<CategoryBadge category={category} />}
          onPress={open}
        />
      );
    }}
  />
);

function CategoryBadge({ category }: { category?: string }) {
  // The glyph paths are drawn on a grid of 24 units and scaled to 13 points, so the stroke of 2
  // appears about 1.1 points wide.
  const { glyph, colour, tint } = categoryLook(category);
  return (
    <View style={[styles.badge, { backgroundColor: tint }]}>
      <Svg width={13} height={13} viewBox="0 0 24 24" fill="none">
        <Path d={categoryGlyphs[glyph]} stroke={colour} strokeWidth={2} strokeLinecap="round" />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 35, height: 20, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
});
