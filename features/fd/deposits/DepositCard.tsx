/*
 * Lays out a deposit as a row, with an illustration followed by the caller's texts, and an
 * optional badge in the top right corner. FDCard and FDStatusBanner_FED supply the content and
 * decide whether the card can be pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DepositIllustration } from '../../../shared/card/banners/bannerPictures';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface DepositCardProps {
  /** Label in the top corner of the card, for example "Pending". */
  badge?: { text: string; color: string; backgroundColor: string };
  /**
   * Leave this out if there is nothing to open. The card is then disabled and has the role "none",
   * so it isn't presented as a button.
   */
  onPress?: () => void;
  children: ReactNode;
}

export const DepositCard = ({ badge, onPress, children }: DepositCardProps) => (
  <Touchable
    role={onPress ? 'button' : 'none'}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.card, badge && styles.belowBadge]}
  >
    {badge && (
      <View style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
        <VynText size="xxs" fontStyle="bold" color={badge.color}>
          {badge.text}
        </VynText>
      </View>
    )}
    <DepositIllustration />
    <View style={styles.texts}>{children}</View>
  </Touchable>
);

/**
 * The badge lies outside the layout flow, so belowBadge adds top padding to keep the texts from
 * running under it. The other three sides keep the padding of the card style.
 */
const corner = DIMENSIONS.BORDER_RADIUS_3;
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  belowBadge: { paddingTop: DIMENSIONS.SPACING.xl },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xxs },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderTopRightRadius: corner,
    borderBottomLeftRadius: corner,
  },
});
