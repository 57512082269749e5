import type { Ref } from 'react';
import { type FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Strip } from '../../../ui/Strip';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { type CardData, CardFactory, type CardType, type PressAction } from './CardFactory';

interface VynCarouselProps<Type extends CardType> {
  data: readonly CardData<Type>[];
  cardType: Type;
  pressAction?: PressAction<Type>;
  /** True to show the scroll indicator. A carousel with one card never shows it. */
  showScrollIndicator?: boolean;
  isHorizontal?: boolean;
  /** True to align the first card with the page's content, and to leave space after the last card. */
  requireMargin?: boolean;
  gap?: number;
  flatListRef?: Ref<FlatList>;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Scrollable list of cards, such as banners or offers. `cardType` selects the component that renders each card. */
export const VynCarousel = <Type extends CardType>({
  data,
  cardType,
  pressAction,
  showScrollIndicator = true,
  isHorizontal,
  requireMargin = true,
  gap,
  flatListRef,
  containerStyles,
}: VynCarouselProps<Type>) => (
  <Strip
    data={data}
    renderItem={(item, index) => (
      <CardFactory cardType={cardType} data={item} index={index} pressAction={pressAction} />
    )}
    isHorizontal={isHorizontal}
    gap={gap}
    indicatorFrom={showScrollIndicator ? undefined : Number.POSITIVE_INFINITY}
    listRef={flatListRef}
    contentStyle={[requireMargin && styles.margins, containerStyles]}
  />
);

const styles = StyleSheet.create({
  margins: { paddingLeft: SCREEN_WIDTH * 0.075, paddingRight: SCREEN_WIDTH * 0.15 },
});
