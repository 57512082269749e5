/*
 * Shows the plans as radio rows in a drawer, without any state of its own. A choice reports its
 * index through `select`, and the owner passes the new `selected` back. "Done" only closes the
 * drawer, so the selection already counts before it, and closing in another way doesn't undo it.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { instalmentText } from './instalmentText';
import type { InstalmentOption } from './storeEmi';

/** EMI plans of a purchase. `selected` is an index in `options`. */
export interface Instalments {
  options: readonly InstalmentOption[];
  selected: number;
  /**
   * Receives the position of the plan in `options`, so the rows must keep the order of that list.
   */
  select: (index: number) => void;
}

interface TenureModalProps extends Instalments {
  isVisible: boolean;
  /**
   * Serves both the drawer's own closing and the "Done" button.
   */
  close: () => void;
}

export const TenureModal = ({ isVisible, close, options, selected, select }: TenureModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="Choose Tenure">
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
        Choose Tenure
      </VynText>
      <SheetScroll
        footer={
          <View style={styles.footer}>
            <VynButton text="Done" type={VynButtonTypes.ACTIVE} onPress={close} />
          </View>
        }
      >
        <RadioRows label="Tenure" options={options.map(instalmentText)} chosen={selected} onChoose={select} />
      </SheetScroll>
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH },
  title: { marginBottom: DIMENSIONS.SPACING.r },
  footer: { paddingTop: DIMENSIONS.SPACING.r },
});
