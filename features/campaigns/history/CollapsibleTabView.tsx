import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Animated, type FlatList, type FlatListProps, ScrollView, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../../platform/displayInfo';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { StampWin } from '../prizes/campaignWinnings';

interface Tab {
  title: string;
  /** Props of the `FlatList` in this tab. `ListHeaderComponent` is shown below the header that all tabs share. */
  list: Omit<FlatListProps<StampWin>, 'onScroll' | 'ListHeaderComponent'> & {
    ListHeaderComponent?: ReactElement;
  };
}

interface CollapsibleTabViewProps {
  tabs: readonly Tab[];
  startIndex: number;
  /** Header above the tab bar. The header scrolls away with the list, but the tab bar stays visible. */
  header?: ReactElement;
  headerHeight: number;
}

const TAB_BAR = 48;

/** Shows several lists as tabs. All tabs share one header, which collapses when the customer scrolls. */
export function CollapsibleTabView({ tabs, startIndex, header, headerHeight }: CollapsibleTabViewProps) {
  const [selected, setSelected] = useState(startIndex);
  const [height, setHeight] = useState(0);
  const pager = useRef<ScrollView>(null);
  const lists = useRef<(Pick<FlatList, 'scrollToOffset'> | null)[]>([]);
  const offsets = useRef<number[]>([]);
  const [scrollY] = useState(() => new Animated.Value(0));

  /**
   * While the header collapses or expands, scrolls the lists of the other tabs to the same position. Otherwise, the
   * header would jump when the customer changes the tab.
   */
  const follow = (y: number) => {
    offsets.current[selected] = y;
    lists.current.forEach((list, other) => {
      const isAway = (offsets.current[other] ?? 0) >= headerHeight;
      if (other === selected || (y >= headerHeight && isAway)) return;
      offsets.current[other] = Math.min(y, headerHeight);
      list?.scrollToOffset({ offset: offsets.current[other], animated: false });
    });
  };
  const newest = useRef(follow);
  useEffect(() => {
    newest.current = follow;
  });
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: displayInfo.nativeDriver,
      listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
        newest.current(nativeEvent.contentOffset.y),
    }),
  );

  const show = (index: number, animated = !displayInfo.reducesMotion()) =>
    pager.current?.scrollTo({ x: index * SCREEN_WIDTH, animated });
  const barTop = scrollY.interpolate({
    inputRange: [0, Math.max(1, headerHeight)],
    outputRange: [headerHeight, 0],
    extrapolateRight: 'clamp',
  });
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > 0 && (
        <ScrollView
          ref={pager}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onLayout={() => show(selected, false)}
          onScroll={({ nativeEvent }) => setSelected(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH))}
        >
          {tabs.map(({ title, list }, index) => (
            <View key={title} aria-hidden={index !== selected} style={{ width: SCREEN_WIDTH, height }}>
              <Animated.FlatList
                {...list}
                ref={(made) => {
                  lists.current[index] = made;
                }}
                scrollEventThrottle={16}
                // Only the list of the selected tab moves the header. The lists of the other tabs also send scroll
                // events, because the function `follow` scrolls them along.
                onScroll={index === selected ? onScroll : undefined}
                ListHeaderComponent={
                  <>
                    <View style={{ height: headerHeight + TAB_BAR }}>{header}</View>
                    {list.ListHeaderComponent}
                  </>
                }
                contentContainerStyle={[list.contentContainerStyle, { minHeight: height + headerHeight }]}
              />
            </View>
          ))}
        </ScrollView>
      )}
      <Animated.View
        accessibilityRole="tablist"
        style={[styles.bar, { transform: [{ translateY: barTop }] }]}
      >
        {tabs.map(({ title }, index) => (
          <Touchable
            key={title}
            role="tab"
            state={{ selected: index === selected }}
            onPress={() => show(index)}
            style={[styles.tab, index === selected && styles.selected]}
          >
            <VynText size="s" fontStyle="semiBold" color={index === selected ? 'primary' : THEME.text_gray}>
              {title}
            </VynText>
          </Touchable>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  bar: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: TAB_BAR,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: THEME.bg_grey,
    backgroundColor: THEME.bg_white,
  },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderColor: 'transparent',
  },
  selected: { borderColor: THEME.bg_button },
});
