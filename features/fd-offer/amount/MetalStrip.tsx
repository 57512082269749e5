/*
 * Draws a black strip with a small metal card and a caption, fixed to the bottom edge of the
 * parent. The parent has to leave room for it, because the strip takes no space in the layout.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Tells the applicant that the chosen deposit is high enough for the metal card. A light effect runs over the text. */
export const MetalStrip = () => (
  <View style={styles.strip}>
    <Svg width={38} height={24} viewBox="0 0 244 154" fill="none">
      <MetalCard />
    </Svg>
    <VynText size="xs" fontStyle="bold" color="white">
      Free Metal Card
    </VynText>
    <Skeleton style={styles.light} />
  </View>
);

/**
 * The light is the last child, so it lies over the card and the text. Its transparent background
 * and low opacity keep both readable.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 0,
    width: SCREEN_WIDTH,
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.bg_black,
  },
  light: {
    ...StyleSheet.absoluteFill,
    height: '100%',
    borderRadius: 0,
    backgroundColor: 'transparent',
    opacity: 0.35,
  },
});
