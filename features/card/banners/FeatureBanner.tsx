/*
 * Common frame of the banners: an optional heading above a card with a picture, a column of texts
 * and a chevron. The caller supplies the texts, the press handlers and an optional button, and
 * this component keeps no state of its own. The texts become a touch target only when a handler
 * for them is passed, while the chevron can be pressed in either case.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FeatureBannerProps {
  heading?: string;
  picture: ReactNode;
  /** Texts of the banner. Customers can press them if `onPress` is set. */
  children: ReactNode;
  onPress?: () => void;
  /**
   * Rendered below the texts and outside their touch area, so pressing a button here doesn't also
   * count as a press on the texts. Callers may pass `false` to show nothing.
   */
  action?: ReactNode;
  onArrowPress: () => void;
  /**
   * The chevron has no visible text, so this label is what describes it.
   */
  arrowLabel: string;
}

export function FeatureBanner({
  heading,
  picture,
  children,
  onPress,
  action,
  onArrowPress,
  arrowLabel,
}: FeatureBannerProps) {
  return (
    <View style={styles.section}>
      {heading && (
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
          {heading}
        </VynText>
      )}
      <View style={styles.card}>
        <View style={styles.picture}>{picture}</View>
        <View style={styles.column}>
          {onPress ? (
            <Touchable onPress={onPress} style={styles.texts}>
              {children}
            </Touchable>
          ) : (
            <View style={styles.texts}>{children}</View>
          )}
          {action}
        </View>
        <Touchable label={arrowLabel} onPress={onArrowPress} style={styles.arrow}>
          <Icon name="chevron-right" size={22} color={THEME.waitlist_blue} />
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The picture has a fixed width and the column takes the remaining space, which keeps the chevron
 * at the right edge for short and long texts alike. `PANEL_STYLE` is spread last, so its values
 * win over those listed before it.
 */
const styles = StyleSheet.create({
  section: { width: '100%', gap: DIMENSIONS.SPACING.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 104,
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingLeft: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  picture: { width: 72, alignItems: 'center' },
  column: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.sm, marginLeft: DIMENSIONS.SPACING.r },
  texts: { alignSelf: 'stretch', alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
  arrow: {
    alignSelf: 'stretch',
    width: MIN_TOUCH_SIZE + DIMENSIONS.SPACING.xs,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
