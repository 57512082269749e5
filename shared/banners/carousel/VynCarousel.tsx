import type { Ref } from 'react';
import { type FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Strip } from '../../../ui/Strip';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { type CardData, CardFactory, type CardType, type PressAction } from './CardFactory';

interface VynCarouselProps<Type extends CardType> {
  data: readonly CardData<Type>[];
  /** The same for every item. */
  cardType: Type;
  pressAction?: PressAction<Type>;
  /** Only drawn for more than one item. */
  showScrollIndicator?: boolean;
  isHorizontal?: boolean;
  /** Lines the first card up with the page's content and lets the last one scroll clear. */
  requireMargin?: boolean;
  gap?: number;
  /** Through it the host scrolls the strip. */
  flatListRef?: Ref<FlatList>;
  containerStyles?: StyleProp<ViewStyle>;
}

/** A strip of cards. */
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
