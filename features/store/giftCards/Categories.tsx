/*
 * Shows the gift card categories as a horizontal strip, one or two tiles high, and reports the
 * code of a pressed tile. The parent owns the selection, while the categories come from the shared
 * `voucherCategories` and are requested again when the screen gets focus. They are cut into
 * columns, and each column is one item of the `FlatList`. The selected code decides which tile is
 * highlighted and which column the list scrolls to.
 */
import { useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { createEmptyArray } from '../../../core/helpers/createEmptyArray';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { ALL_CATEGORIES } from './getVouchers';
import { type Category, voucherCategories } from './voucherCategories';

interface CategoriesProps {
  /**
   * Number of tiles stacked in a column. With 2, the strip is about half as long.
   */
  rows?: 1 | 2;
  /** Code of the selected category. */
  selected?: string;
  /**
   * Also called when the pressed category is already selected.
   */
  onCategoryPress: (code: string) => void;
}

export function Categories({ rows = 1, selected, onCategoryPress }: CategoriesProps) {
  const { data, hasFailed } = voucherCategories.useData();
  // Marks the categories as outdated before asking for them, so that returning to the screen can
  // bring newer ones.
  useFocusEffect(() => {
    voucherCategories.invalidate();
    void voucherCategories.fetchIfNeeded();
  });
  // Fills the columns one after another: five categories in 2 rows give three columns with 2, 2
  // and 1 tiles. This needs `createEmptyArray` to yield the indexes from 0. Rounding up leaves no
  // column empty, so `keyExtractor` can rely on a first category.
  const columns = useMemo(() => {
    const categories = data ?? [];
    return createEmptyArray(Math.ceil(categories.length / rows)).map((column) =>
      categories.slice(column * rows, (column + 1) * rows),
    );
  }, [data, rows]);

  const list = useRef<FlatList<Category[]>>(null);
  // Is -1 while there's no data, when nothing is selected, or when the code isn't among the
  // categories.
  const column = columns.findIndex((categories) => categories.some(({ code }) => code === selected));
  // Scrolls to the selected category, because it may be outside the visible part of the list.
  useEffect(() => {
    // Stops one column early, so that the previous column stays visible as a hint that the list
    // goes on to the left: column 3 gives an offset of 2 × (72 + `GAP`). For -1 and 0 the list
    // stays where it is.
    if (column > 0) list.current?.scrollToOffset({ offset: (column - 1) * (WIDTH + GAP), animated: false });
  }, [column]);

  return (
    <View style={styles.section}>
      <VynText
        size="m"
        fontStyle="bold"
        textAlign="left"
        accessibilityRole="header"
        style={{ marginLeft: EDGE }}
      >
        Gift Card Categories
      </VynText>
      <QueryContent
        what="the categories"
        // Categories from an earlier request stay visible if refetching fails.
        hasFailed={hasFailed && !data}
        onRetry={voucherCategories.fetchIfNeeded}
        placeholder={<CategoryLoader rows={rows} />}
      >
        {data && (
          <FlatList<Category[]>
            ref={list}
            horizontal
            data={columns}
            keyExtractor={([first]) => first.code}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={{ paddingHorizontal: EDGE, gap: GAP }}
            renderItem={({ item }) => (
              <View style={styles.column}>
                {item.map((category) => (
                  <CategoryTile
                    key={category.code}
                    category={category}
                    isSelected={category.code === selected}
                    onPress={() => onCategoryPress(category.code)}
                  />
                ))}
              </View>
            )}
          />
        )}
      </QueryContent>
    </View>
  );
}

interface CategoryTileProps {
  category: Category;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * The tile for all categories has a built-in icon instead of an image from `iconUrl`. Selecting a
 * tile only colours its border, which is transparent but equally wide otherwise, so the content
 * doesn't move.
 */
const CategoryTile = ({ category, isSelected, onPress }: CategoryTileProps) => (
  <Touchable state={{ selected: isSelected }} onPress={onPress} style={styles.tile}>
    <View style={[styles.ground, { backgroundColor: category.activeColor }, isSelected && styles.selected]}>
      {category.code === ALL_CATEGORIES ? (
        <RoundIcon name="redeem" size={44} />
      ) : (
        <VynStoreImage uri={category.iconUrl} containerStyle={styles.icon} />
      )}
    </View>
    <VynText size="xxxs" fontStyle={isSelected ? 'bold' : 'medium'} numberOfLines={2}>
      {category.name}
    </VynText>
  </Touchable>
);

/** Placeholder with the same height as the loaded categories. */
const CategoryLoader = ({ rows }: { rows: number }) => (
  <View role="status" aria-busy aria-label="Loading" style={styles.loader}>
    {createEmptyArray(4 * rows).map((index) => (
      <View key={index} style={styles.tile}>
        <Skeleton style={styles.ground} />
        <Skeleton style={styles.line} />
      </View>
    ))}
  </View>
);

/**
 * Width of a tile and therefore of a column. The scroll offset is calculated from `WIDTH` and
 * `GAP`, so the styles must use the same two values, or the list would stop at the wrong place.
 */
const WIDTH = 72;
/**
 * Lines up the title with the first tile: on a screen 400 wide, both start at 30.
 */
const EDGE = SCREEN_WIDTH * 0.075;
const GAP = DIMENSIONS.SPACING.sm;
/**
 * Tiles have a fixed height of 72 + 36 = 108, whether the name takes one line or two. This keeps
 * the rows aligned and lets the placeholder match the loaded strip.
 */
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.r },
  column: { gap: DIMENSIONS.SPACING.r },
  tile: { width: WIDTH, height: WIDTH + 36, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  ground: {
    width: WIDTH,
    height: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  selected: { borderColor: THEME.waitlist_blue },
  icon: { width: 40, height: 40 },
  line: { width: WIDTH * 0.7, height: 10 },
  loader: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DIMENSIONS.SPACING.r,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
  },
});
