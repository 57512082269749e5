/*
 * Draws a header with a back arrow, two tabs and a bar that slides to the selected tab. The parent
 * owns the selection: a press calls `setSelected`, and the changed `isEmiSelected` starts the
 * animation. Each tab stores its position once it is laid out, and `slide`, which runs from 0 for
 * "emi" to 1 for "offers", blends the two positions into that of the bar.
 */
import { useEffect, useState } from 'react';
import { Animated, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface EmiTabsHeaderProps {
  isEmiSelected: boolean;
  setSelected: (tab: 'emi' | 'offers') => void;
  onBackPress: () => void;
}

/**
 * A width of 0 marks a tab that has not been measured yet.
 */
const nowhere = { x: 0, width: 0 };

export function EmiTabsHeader({ isEmiSelected, setSelected, onBackPress }: EmiTabsHeaderProps) {
  const [emiMeasures, setEmiMeasures] = useState<Pick<LayoutRectangle, 'x' | 'width'>>(nowhere);
  const [offersMeasures, setOffersMeasures] = useState<typeof emiMeasures>(nowhere);
  // Created once and kept for the life of the header. It starts at the selected tab, so the bar
  // doesn't slide when the header first appears.
  const [slide] = useState(() => new Animated.Value(isEmiSelected ? 0 : 1));
  // The cleanup stops a running slide before the next begins, so after a quick change of tabs the
  // bar turns round from where it is. The native driver must stay off, because it can't animate
  // `left` and `width`.
  useEffect(() => {
    const sliding = Animated.timing(slide, {
      toValue: isEmiSelected ? 0 : 1,
      duration: 300,
      useNativeDriver: false,
    });
    sliding.start();
    return () => sliding.stop();
  }, [slide, isEmiSelected]);

  // With tabs at 60 and 200, for example, the bar is at 130 when `slide` is 0.5.
  const between = (from: number, to: number) =>
    slide.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // Called as a plain function, not used as a component, because a component defined here would be
  // a new type on each render and remount the tabs.
  const tab = (text: string, name: 'emi' | 'offers', isSelected: boolean, measure: typeof setEmiMeasures) => (
    <Touchable
      role="tab"
      state={{ selected: isSelected }}
      onPress={() => setSelected(name)}
      onLayout={({ nativeEvent }) => measure(nativeEvent.layout)}
      style={{ opacity: isSelected ? 1 : 0.5 }}
    >
      <VynText size="r" fontStyle="bold" color="white">
        {text}
      </VynText>
    </Touchable>
  );

  // The bar stays inside the row because `onLayout` reports positions relative to the parent, and
  // `left` must use the same origin.
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <BackArrow icon="arrow-back" color={THEME.text_white} onPress={onBackPress} />
        {tab('My EMI', 'emi', isEmiSelected, setEmiMeasures)}
        {tab('Offers', 'offers', !isEmiSelected, setOffersMeasures)}
        {(emiMeasures.width > 0 || offersMeasures.width > 0) && (
          <Animated.View
            style={[
              styles.indicator,
              {
                left: between(emiMeasures.x, offersMeasures.x),
                width: between(emiMeasures.width, offersMeasures.width),
              },
            ]}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: SCREEN_WIDTH,
    height: 100,
    justifyContent: 'center',
    paddingHorizontal: '10%',
    backgroundColor: THEME.tabs_top_primary,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '70%' },
  indicator: {
    position: 'absolute',
    bottom: -10,
    height: 4,
    borderRadius: 2,
    backgroundColor: THEME.waitlist_blue,
  },
});
