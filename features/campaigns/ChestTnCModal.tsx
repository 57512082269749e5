/*
 * Shows the terms of a campaign as a scrollable bullet list in a drawer. The component keeps no
 * state: its parent decides with `isVisible` when the drawer is open and passes the texts in.
 */
import { StyleSheet, View } from 'react-native';
import { BulletList } from '../../ui/BulletList';
import { RoundIcon } from '../../ui/icons/RoundIcon';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface ChestTnCModalProps {
  tncData: readonly string[];
  isVisible: boolean;
  /**
   * Has to make the parent set `isVisible` to false, because nothing in this component hides the
   * drawer.
   */
  close: () => void;
}

export const ChestTnCModal = ({ tncData, isVisible, close }: ChestTnCModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Terms & Conditions" propagateSwipe>
    <DrawerMarker />
    <SheetScroll>
      <View style={styles.content}>
        <RoundIcon name="receipt" size={64} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {'Terms & Conditions'}
        </VynText>
        <BulletList size="xxs" texts={tncData} />
      </View>
    </SheetScroll>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
