import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export interface SheetProps {
  isVisible: boolean;
  close: () => void;
}

interface EmailSheetProps extends SheetProps {
  title?: string;
  /** Name for screen readers, if the sheet has no title. */
  label?: string;
  picture?: ReactNode;
  minHeight?: number;
  /** True if the sheet can only be closed with its button or the hardware back button. */
  isPinned?: boolean;
  /** Called instead of `close` when the customer closes the sheet with a swipe. */
  onSwipe?: () => void;
  children?: ReactNode;
}

/** Height of `DrawerMarker` and of the sheet's padding, in points. */
const FRAME_HEIGHT = 56;

export function EmailSheet({
  isVisible,
  close,
  title,
  label = title,
  picture,
  minHeight = 0,
  isPinned = false,
  onSwipe,
  children,
}: EmailSheetProps) {
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={close}
      onSwipe={onSwipe}
      isSwipeable={!isPinned}
      closesBeside={!isPinned}
      label={label}
    >
      <DrawerMarker />
      <View style={[styles.column, { minHeight: Math.max(0, minHeight - FRAME_HEIGHT) }]}>
        {picture}
        {title && (
          <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            {title}
          </VynText>
        )}
        {children}
      </View>
    </Drawer>
  );
}

interface SheetButtonProps {
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
}

export const SheetButton = ({ text, onPress, isDisabled = false }: SheetButtonProps) => (
  <View style={styles.button}>
    <VynButton
      text={text}
      type={isDisabled ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
      width={VynButtonWidthSize.LARGE}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH * 0.85, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  title: { lineHeight: 28 },
  button: { marginTop: 'auto', paddingTop: DIMENSIONS.SPACING.s },
});
