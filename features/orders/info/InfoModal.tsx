/*
 * Shows a title and a text in a drawer, with an optional button below the text. The caller owns
 * the open state: `handleModal` has to set `modalData` to null, because the sheet has no state of
 * its own that would hide it.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { LinkedText } from '../../../ui/LinkedText';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export interface ModalData {
  title: string;
  description: string;
  /** Button below the text. Pressing it doesn't close the sheet. */
  btn?: { text: string; handler: () => void };
}

interface InfoModalProps {
  /** The sheet is hidden while `modalData` is null. */
  modalData: ModalData | null;
  handleModal: () => void;
}

/** Sheet with a text, such as the terms of a purchase. */
export function InfoModal({ modalData, handleModal }: InfoModalProps) {
  // When `modalData` becomes null, the drawer still needs its text while it closes, so the last
  // data is kept. Before the first opening there is no data at all, hence the `{}` and the default
  // description.
  const { title, description = '', btn } = useLastNonNull(modalData) ?? {};
  return (
    <Drawer isVisible={modalData !== null} closeModal={handleModal} propagateSwipe label={title}>
      <DrawerMarker />
      <View style={styles.content}>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
          {title}
        </VynText>
        <SheetScroll footer={btn && <VynButton text={btn.text} width="100%" onPress={btn.handler} />}>
          <LinkedText size="xxs" textAlign="left" style={styles.text}>
            {description}
          </LinkedText>
        </SheetScroll>
      </View>
    </Drawer>
  );
}

/**
 * The content takes at most half of the screen height; a longer text scrolls inside `SheetScroll`.
 */
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    maxHeight: SCREEN_HEIGHT / 2,
    gap: DIMENSIONS.SPACING.r,
  },
  text: { lineHeight: 20 },
});
