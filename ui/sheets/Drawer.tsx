import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DIMENSIONS, MODAL } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

interface DrawerProps extends Pick<ModalLayerProps, 'covers' | 'onBack' | 'onSwipe' | 'onCovered'> {
  isVisible: boolean;
  /**
   * Called when the customer taps beside the sheet, presses the back key or swipes the sheet down. The parent component
   * must then set `isVisible` to false.
   */
  closeModal: () => void;
  isSwipeable?: boolean;
  /** False if a tap beside the sheet must not close it. */
  closesBeside?: boolean;
  /** True if the sheet contains a list that scrolls. Swipes then scroll the list instead of moving the sheet. */
  propagateSwipe?: boolean;
  label?: string;
  onHidden?: () => void;
  children?: ReactNode;
}

/**
 * Shows a sheet that slides in from the bottom edge. Use a `DrawerMarker` as the first child if the customer can swipe
 * the sheet down.
 */
export function Drawer({ closeModal, isSwipeable = true, children, ...layer }: DrawerProps) {
  const paddingBottom = DIMENSIONS.SPACING.l + useInsets().bottom;
  return (
    <ModalLayer {...layer} onClose={closeModal} swipe={isSwipeable ? 'down' : undefined}>
      <View style={[MODAL.infoContainer, { paddingBottom }]}>{children}</View>
    </ModalLayer>
  );
}
