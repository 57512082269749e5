/*
 * Puts a white box into a `ModalLayer`, either as a sheet that slides in over the full screen
 * width or as a narrower card that fades in. `closeModal` becomes the layer's `onClose`, so the
 * parent component must set `isVisible` to false there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { ModalLayer } from './ModalLayer';

interface BottomDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  modalType?: 'drawer' | 'modal';
  isSwipeable?: boolean;
  label?: string;
  children: ReactNode;
}

/** Shows a sheet at the bottom edge, or a dialog in the centre if `modalType` is "modal". */
export function BottomDrawer({
  closeModal,
  modalType = 'drawer',
  isSwipeable = false,
  children,
  ...layer
}: BottomDrawerProps) {
  const { bottom } = useInsets();
  const isCard = modalType === 'modal';
  // A card in the centre can be swiped away in both directions, a sheet at the bottom edge only
  // downwards.
  const direction = isCard ? 'upOrDown' : 'down';
  // With a bottom inset of 34, a sheet has 15 + 34 = 49 points of padding below its content.
  return (
    <ModalLayer
      {...layer}
      onClose={closeModal}
      entrance={isCard ? 'fade' : 'slide'}
      swipe={isSwipeable ? direction : undefined}
      style={isCard && styles.middle}
    >
      <View style={[styles.box, isCard ? styles.card : [styles.drawer, { paddingBottom: 15 + bottom }]]}>
        {children}
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  box: { paddingVertical: 15, alignItems: 'center', backgroundColor: THEME.bg_white },
  card: { width: SCREEN_WIDTH * 0.85, borderRadius: 15 },
  drawer: { width: SCREEN_WIDTH, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
