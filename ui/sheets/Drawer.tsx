import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DIMENSIONS, MODAL } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

interface DrawerProps extends Pick<ModalLayerProps, 'covers' | 'onBack' | 'onSwipe' | 'onCovered'> {
  isVisible: boolean;
  /** Asked for by the backdrop, the back key and a swipe; the caller then sets `isVisible` false. */
  closeModal: () => void;
  isSwipeable?: boolean;
  /** False: a press beside the sheet does nothing. */
  closesBeside?: boolean;
  /** Lists inside get swipes first. */
  propagateSwipe?: boolean;
  label?: string;
  onHidden?: () => void;
  children?: ReactNode;
}

/** A sheet that rises from the bottom edge; as a rule its content starts with a `DrawerMarker`. */
export function Drawer({ closeModal, isSwipeable = true, children, ...layer }: DrawerProps) {
  const paddingBottom = DIMENSIONS.SPACING.l + useInsets().bottom;
  return (
    <ModalLayer {...layer} onClose={closeModal} swipe={isSwipeable ? 'down' : undefined}>
      <View style={[MODAL.infoContainer, { paddingBottom }]}>{children}</View>
    </ModalLayer>
  );
}
