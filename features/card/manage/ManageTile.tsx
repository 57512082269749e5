/*
 * Provides the common frame of the tiles in the "Manage" grid: a title with a small icon at the
 * top, and the status next to the feature's picture below. ManageCard uses it for the error,
 * ManageCardContent for a loaded status, and both pass the status text as children.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ManageTileProps {
  title: string;
  icon: ReactElement;
  isLocked?: boolean;
  onPress: () => void;
  /** Status of the feature, such as the number of EMIs. */
  children: ReactNode;
}

/**
 * `isLocked` only swaps the chevron for a lock. The tile stays pressable, so `onPress` has to
 * handle the locked case itself, as ManageCardContent does.
 */
export const ManageTile = ({ title, icon, isLocked = false, onPress, children }: ManageTileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <View style={styles.head}>
      <VynText fontStyle="bold" textAlign="left" numberOfLines={2} style={styles.title}>
        {title}
      </VynText>
      <Icon name={isLocked ? 'lock' : 'chevron-right'} size={16} color={THEME.text_gray} />
    </View>
    <View style={styles.body}>
      <View style={styles.info}>{children}</View>
      <View style={styles.picture}>{icon}</View>
    </View>
  </Touchable>
);

/**
 * ManageCard gives its placeholder the same height, so the grid doesn't jump when a status
 * arrives. The height is fixed, so the content has to fit into it.
 */
export const TILE_HEIGHT = 104;
const styles = StyleSheet.create({
  tile: {
    height: TILE_HEIGHT,
    justifyContent: 'space-between',
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // Leaves more space for the title, because the icon is narrower than its box.
    marginRight: -DIMENSIONS.SPACING.s,
  },
  title: { flexShrink: 1 },
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: DIMENSIONS.SPACING.s },
  info: { flex: 1 },
  picture: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
});
