/*
 * Tells the customer in a drawer that the new PIN is set. The component keeps no state: the parent
 * opens and hides it through `isVisible`. Closing the drawer and pressing "Done" both call the
 * same `onClose`, so the parent can't tell them apart, and the drawer stays open until the parent
 * sets `isVisible` to false.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Confirms that a card has another PIN. */
export const PinSetModal = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label="Your new PIN is set">
    <DrawerMarker />
    <View style={styles.column}>
      <StatusMark isGood />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Your new PIN is set
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        From now on your card takes only this one.
      </VynText>
      <VynButton
        text="Done"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={onClose}
      />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
});
