/*
 * Shows the text of a brand offer beside a picture of a price tag. The data is the text itself,
 * not an object, and the card ignores `pressAction`, so it can't be pressed.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

export const BrandOfferDetailsCard = ({ data }: CardProps<string>) => (
  <View style={styles.card}>
    <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
      {data}
    </VynText>
    <View style={styles.side}>
      <TagPicture />
    </View>
  </View>
);

/**
 * The drawing uses a grid of 72 units scaled to 64, so the white circle with radius 36 just fills
 * the picture. The tiny `h.1` strokes appear as dots because of their round caps, and form a
 * percent sign with the slanted line.
 */
const TagPicture = () => (
  <Svg width={64} height={64} viewBox="0 0 72 72" fill="none">
    <Circle cx={36} cy={36} r={36} fill={palette.white} />
    <Path
      d="M20 24a6 6 0 0 1 6-6h13a6 6 0 0 1 4.200 1.800l12 12a6 6 0 0 1 0 8.400l-13 13a6 6 0 0 1-8.400 0l-12-12A6 6 0 0 1 20 37Z"
      fill={palette.blue}
    />
    <Circle cx={30} cy={28} r={4} fill={palette.white} />
    <Path d="M33 43L43 35M35 36h.1M42 42h.1" stroke={palette.gold} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);

/**
 * The text is limited to 65%, and the picture is centred in whatever width is left.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.85,
    flexDirection: 'row',
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 12,
    backgroundColor: THEME.bg_card_offer,
  },
  text: { width: '65%' },
  side: { flex: 1, alignItems: 'center' },
});
