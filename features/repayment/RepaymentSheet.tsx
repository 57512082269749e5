/*
 * Gives the sheets about repayment a common look: a drawer with a marker, a centred title and the
 * content below. The parent decides when the sheet is visible.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface RepaymentSheetProps {
  title: string;
  isVisible: boolean;
  closeModal: () => void;
  children: ReactNode;
}

/**
 * The title is used twice, as the drawer's label and as the visible header. isVisible and
 * closeModal go to the drawer unchanged.
 */
export const RepaymentSheet = ({ title, children, ...layer }: RepaymentSheetProps) => (
  <Drawer {...layer} label={title}>
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      {children}
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
