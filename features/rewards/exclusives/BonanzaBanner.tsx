/*
 * Lays out a festival banner with its texts on the left and a tree on the right. The whole banner
 * is one pressable area, so "View Details" is only a text and has no press handler of its own. The
 * banners built on this one supply the wording and the destination.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { analytics } from '../../../platform/analytics';
import { BonanzaTree } from '../../../shared/rewards/exclusives/BonanzaTree';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BonanzaBannerProps {
  intro?: string;
  title: string;
  text?: string;
  /**
   * Also decides whether "View Details" appears.
   */
  onViewDetails?: () => void;
  /**
   * Placed below `text` and above "View Details".
   */
  children?: ReactNode;
}

/** Layout that all banners for the Christmas festival share. */
export function BonanzaBanner({ intro, title, text, onViewDetails, children }: BonanzaBannerProps) {
  // The event is logged for every press, even on a banner that leads nowhere.
  const press = () => {
    analytics.event('X_Mas_Banner_click_RewardsHomePage');
    onViewDetails?.();
  };
  return (
    <Touchable onPress={press} style={styles.banner}>
      <View style={styles.texts}>
        {intro && <Line>{intro}</Line>}
        <VynText size="m" fontStyle="bold" textAlign="left" color="white">
          {title}
        </VynText>
        {text && <Line>{text}</Line>}
        {children}
        {onViewDetails && (
          <VynText fontStyle="semiBold" textAlign="left" color="white" underline>
            View Details
          </VynText>
        )}
      </View>
      <BonanzaTree />
    </Touchable>
  );
}

const Line = ({ children }: { children: string }) => (
  <VynText size="xxs" textAlign="left" color="white">
    {children}
  </VynText>
);

/**
 * The texts take the width that the tree leaves, so a long title wraps, and the banner can grow
 * beyond its minimum height.
 */
const styles = StyleSheet.create({
  banner: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 120,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_black,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
