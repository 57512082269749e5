/*
 * Draws one benefit of a plan as a small tile with logo, title and subtitle, for use in a row of
 * tiles. It holds no state and reports a tap with the index it was given, so the parent can share
 * one handler between the tiles.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { Benefit } from './Plan';

interface BenefitcardProps {
  data: Benefit;
  index: number;
  /**
   * Receives `index` unchanged. It has to be the position in the plan's `benefits`, since the
   * details page uses it to choose the first card.
   */
  pressAction: (index: number) => void;
}

export const Benefitcard = ({ data, index, pressAction }: BenefitcardProps) => (
  <Touchable onPress={() => pressAction(index)} style={styles.tile}>
    <VynStoreImage uri={data.logoURL} width={40} containerStyle={styles.logo} />
    <View style={styles.texts}>
      <VynText size="xxxs" textAlign="left" numberOfLines={1}>
        {data.title}
      </VynText>
      <VynText size="xxxs" fontStyle="bold" textAlign="left" numberOfLines={1}>
        {data.subtitle}
      </VynText>
    </View>
  </Touchable>
);

/**
 * The height is fixed, so both texts are limited to one line; a second line would not fit reliably
 * in 60 points.
 */
const styles = StyleSheet.create({
  tile: {
    width: SCREEN_WIDTH * 0.35,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderWidth: 1,
    borderColor: THEME.light_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  logo: { width: 40, height: 40, borderRadius: 8 },
  texts: { flex: 1 },
});
