/*
 * Shows an icon above centred content in a bottom drawer, and leaves visibility, closing and
 * swiping to `BottomDrawer`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

interface IconSheetProps {
  isVisible: boolean;
  closeModal: () => void;
  /**
   * Passed on to the drawer, not drawn in the column here. Text that belongs to the content has to
   * be in `children`.
   */
  label: string;
  icon?: IconName;
  isSwipeable?: boolean;
  children: ReactNode;
}

export const IconSheet = ({ icon = 'info', children, ...sheet }: IconSheetProps) => (
  <BottomDrawer {...sheet}>
    <View style={styles.column}>
      <Icon name={icon} size={25} color={THEME.waitlist_blue} />
      {children}
    </View>
  </BottomDrawer>
);

const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
