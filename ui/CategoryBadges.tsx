/*
 * Renders a tab for each category and keeps the selected one in sight. Each badge stores its
 * horizontal middle when it is laid out, and the scroll position is worked out from that. The
 * parent owns the selection: a press only calls `onPress`, and the row moves once a new `code`
 * comes back.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from './buttons/Touchable';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynText } from './VynText';

interface CategoryBadgesProps<Category extends { code: string }> {
  categories: readonly Category[];
  titleOf: (category: Category) => string;
  code: string;
  onPress: (category: Category) => void;
}

/** Shows a scrollable row of categories that filter a list. */
export function CategoryBadges<Category extends { code: string }>({
  categories,
  titleOf,
  code,
  onPress,
}: CategoryBadgesProps<Category>) {
  const row = useRef<ScrollView>(null);
  // Middle of each badge by category code. It is a ref, because storing a measurement must not
  // render the row again.
  const middles = useRef<Record<string, number>>({});
  // Scrolls to the selected category, because it may be outside the visible part of the row.
  const bringIntoSight = (chosen: string) => {
    const middle = middles.current[chosen];
    // A badge without a layout yet has no entry, and its `onLayout` scrolls later instead. On a
    // screen 400 wide, a middle of 500 scrolls to 300, which centres the badge; a middle of 100
    // would give -100, so it becomes 0.
    if (middle !== undefined)
      row.current?.scrollTo({ x: Math.max(0, middle - DIMENSIONS.SCREEN_WIDTH / 2), animated: true });
  };
  // Depends on `code` alone, so that other renders don't pull the row back after the customer has
  // scrolled it.
  useEffect(() => bringIntoSight(code), [code]);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      contentContainerStyle={styles.row}
    >
      {categories.map((category) => {
        const isSelected = category.code === code;
        return (
          <Touchable
            key={category.code}
            role="tab"
            state={{ selected: isSelected }}
            onPress={() => onPress(category)}
            onLayout={({ nativeEvent: { layout } }) => {
              middles.current[category.code] = layout.x + layout.width / 2;
              if (isSelected) bringIntoSight(category.code);
            }}
            pressedOpacity={1}
            style={[styles.badge, isSelected && styles.selected]}
          >
            <VynText size="xxs" fontStyle="semiBold" color={isSelected ? 'primary' : THEME.text_gray}>
              {titleOf(category)}
            </VynText>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
    paddingTop: DIMENSIONS.SPACING.r,
  },
  badge: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: 22,
    backgroundColor: THEME.bg_white,
  },
  selected: { backgroundColor: THEME.bg_blue_emi },
});
