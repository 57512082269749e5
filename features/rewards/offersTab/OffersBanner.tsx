/*
 * Draws a wide banner with a title, a line of text with an arrow, and a large icon on a diagonal
 * gradient. The whole banner is one touch target, and the parent decides what a press does.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OffersBannerProps {
  title: string;
  text: string;
  icon: IconName;
  /**
   * Selects the entry in `grounds`. A new colour needs an entry in both places.
   */
  ground: 'blue' | 'green';
  onPress: () => void;
}

/**
 * The first colour is in the top left corner and the second in the bottom right one, because the
 * gradient runs from (0, 0) to (1, 1).
 */
const grounds = {
  blue: [palette.blue, palette.deepBlue],
  green: [palette.green, '#06482D'],
} as const;

/**
 * The large icon's colour is `palette.white` with `B3` appended as its alpha value: 179 / 255, or
 * about 70% opaque. This only works while `palette.white` is a six-digit hex colour.
 */
export const OffersBanner = ({ title, text, icon, ground, onPress }: OffersBannerProps) => (
  <Touchable onPress={onPress} style={styles.place}>
    <LinearGradient
      colors={grounds[ground]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.banner}
    >
      <View style={styles.texts}>
        <VynText size="r" fontStyle="bold" textAlign="left" color="white">
          {title}
        </VynText>
        <View style={styles.line}>
          <VynText size="xxs" fontStyle="medium" textAlign="left" color="white">
            {text}
          </VynText>
          <Icon name="arrow-forward" size={16} color={palette.white} />
        </View>
      </View>
      <Icon name={icon} size={64} strokeWidth={1.2} color={`${palette.white}B3`} />
    </LinearGradient>
  </Touchable>
);

const styles = StyleSheet.create({
  place: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  banner: {
    minHeight: 110,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 12,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
