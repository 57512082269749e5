import { type Ref, useRef, useState } from 'react';
import { Animated, type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { graphics } from '../../../platform/graphics';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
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
export function VynCarousel<Type extends CardType>({
  data,
  cardType,
  pressAction,
  showScrollIndicator = true,
  isHorizontal = true,
  requireMargin = true,
  gap = 20,
  flatListRef,
  containerStyles,
}: VynCarouselProps<Type>) {
  const offset = useRef(new Animated.Value(0)).current;
  const [contentWidth, setContentWidth] = useState(1);
  const [visibleWidth, setVisibleWidth] = useState(0);
  const onScroll = useRef(
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: graphics.nativeDriver,
    }),
  ).current;

  return (
    <View>
      <Animated.FlatList
        ref={flatListRef}
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <CardFactory cardType={cardType} data={item} index={index} pressAction={pressAction} />
        )}
        horizontal={isHorizontal}
        // Cards without a gap are pages, of which one is seen at a time.
        pagingEnabled={isHorizontal && gap === 0}
        bounces={false}
        overScrollMode="never"
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setVisibleWidth(nativeEvent.layout.width)}
        style={styles.list}
        contentContainerStyle={[styles.cards, { gap }, requireMargin && styles.margins, containerStyles]}
      />
      {showScrollIndicator && isHorizontal && data.length > 1 && (
        <ScrollIndicator offset={offset} hiddenWidth={contentWidth - visibleWidth} />
      )}
    </View>
  );
}

interface ScrollIndicatorProps {
  offset: Animated.Value;
  /** How far the strip scrolls; not above 0 where everything fits. */
  hiddenWidth: number;
}

function ScrollIndicator({ offset, hiddenWidth }: ScrollIndicatorProps) {
  const translateX = offset.interpolate({
    inputRange: [0, Math.max(hiddenWidth, 1)],
    outputRange: [0, TRACK - THUMB],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.thumb, { transform: [{ translateX }] }]} />
    </View>
  );
}

const TRACK = 75;
const THUMB = TRACK / 2;
/** Room for the cards' shadows, which a list would cut off. */
const SHADOW_ROOM = 10;
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginVertical: -SHADOW_ROOM },
  cards: { paddingVertical: SHADOW_ROOM },
  margins: { paddingLeft: SCREEN_WIDTH * 0.075, paddingRight: SCREEN_WIDTH * 0.15 },
  track: {
    width: TRACK,
    height: 4,
    marginTop: '4%',
    alignSelf: 'center',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: THEME.bg_grey,
  },
  thumb: { width: THUMB, height: 4, borderRadius: 8, backgroundColor: THEME.bg_button },
});
