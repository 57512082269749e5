/*
 * Renders a drawer with a warning icon, an optional title, a text and the buttons of the caller.
 * It holds no state: the caller decides whether it is visible and has to hide it when `onClose` is
 * called.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface WarningSheetProps {
  isVisible: boolean;
  /**
   * Goes to the drawer only. Buttons in `children` have to call it themselves if they should close
   * the sheet.
   */
  onClose: () => void;
  isSwipeable?: boolean;
  /**
   * Without a title, no heading is rendered and the drawer uses `text` as its label, so it still
   * has one.
   */
  title?: string;
  text: string;
  children: ReactNode;
}

/** Explains why a person can't be invited. Pass the buttons as `children`. */
export const WarningSheet = ({
  isVisible,
  onClose,
  isSwipeable,
  title,
  text,
  children,
}: WarningSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} isSwipeable={isSwipeable} label={title ?? text}>
    <DrawerMarker />
    <View style={styles.column}>
      <RoundIcon
        name="error-outline"
        size={72}
        color={THEME.state_pending}
        backgroundColor={THEME.bg_yellow_info}
      />
      {title && (
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
      )}
      <VynText color={THEME.text_body_main} style={styles.text}>
        {text}
      </VynText>
      {children}
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
