/*
 * Draws the title, an optional subtitle and a back arrow on a colored bar. The arrow is positioned
 * absolutely, so it takes no space and the title stays centered. Long texts shrink to fit into one
 * line for the title and two for the subtitle.
 */
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConfirmHeaderProps {
  title: string;
  /**
   * Null, undefined and an empty string all leave out the subtitle and its gap.
   */
  subTitle?: string | null;
  onBackPress: () => void;
}

/** Colored bar at the top of a form page, with a back button. */
export const ConfirmHeader = ({ title, subTitle, onBackPress }: ConfirmHeaderProps) => (
  <View style={styles.bar}>
    <BackArrow icon="arrow-back" color={THEME.text_white} onPress={onBackPress} style={styles.arrow} />
    <VynText
      size="r"
      fontStyle="bold"
      color="white"
      numberOfLines={1}
      adjustsFontSizeToFit
      accessibilityRole="header"
      style={styles.title}
    >
      {title}
    </VynText>
    {subTitle ? (
      <VynText color="white" numberOfLines={2} adjustsFontSizeToFit style={styles.subTitle}>
        {subTitle}
      </VynText>
    ) : null}
  </View>
);

/**
 * The title's padding on both sides keeps its text away from the arrow, which lies on top of the
 * bar.
 */
const styles = StyleSheet.create({
  bar: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.tabs_top_primary,
  },
  arrow: { position: 'absolute', top: DIMENSIONS.SPACING.s, left: DIMENSIONS.SPACING.r, zIndex: 1 },
  title: { width: SCREEN_WIDTH * 0.8, paddingHorizontal: MIN_TOUCH_SIZE },
  subTitle: { width: SCREEN_WIDTH * 0.7 },
});
