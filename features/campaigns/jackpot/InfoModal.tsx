/*
 * Shows the terms of a chosen prize in a drawer, or a sentence if the prize has none.
 */
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../../ui/BulletList';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Prize } from '../prizes/Prize';

interface InfoModalProps {
  isVisible: boolean;
  closeModal: () => void;
  data: Prize | null;
}

export function InfoModal({ isVisible, closeModal, data }: InfoModalProps) {
  // The jackpot page hides the drawer by setting `data` to null. Keeping the last prize lets its
  // terms stay in place while the drawer closes, instead of switching to the sentence for no
  // terms. Before a prize was chosen, the list is empty.
  const terms = useLastNonNull(data)?.terms ?? [];
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label="Terms of your prize">
      <DrawerMarker />
      <SheetScroll>
        <View style={styles.terms}>
          {terms.length > 0 ? (
            <BulletList texts={terms} />
          ) : (
            <VynText>This prize has no terms and conditions.</VynText>
          )}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({ terms: { width: DIMENSIONS.CONTAINER_WIDTH } });
