/*
 * Presents a short introduction in a drawer with a single button. It holds no state: the parent
 * decides through `isVisible` whether the drawer is open and reacts to the two callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface IntroModalProps {
  isVisible: boolean;
  /**
   * Called by the drawer to dismiss itself; the parent has to set `isVisible` to false in
   * response.
   */
  close: () => void;
  /**
   * The button calls this and not `close`, so a parent that wants the drawer gone after the press
   * must also hide it here.
   */
  onProceed: () => void;
}

/** Explains the VorEdov membership pass before the customer opens it for the first time. */
export const IntroModal = ({ isVisible, close, onProceed }: IntroModalProps) => (
  <Drawer isVisible={isVisible} closeModal={close} label="VorEdov">
    <DrawerMarker />
    <View style={styles.content}>
      <RoundIcon name="star" size={96} color={palette.ink} backgroundColor={palette.gold} />
      <VynText size="xxl" fontStyle="bold" accessibilityRole="header">
        VorEdov
      </VynText>
      <VynText size="m" fontStyle="bold">
        Your ticket to exclusive deals
      </VynText>
      <VynText size="xxs" color={THEME.text_gray}>
        {'Enjoy a curated selection of deals and discounts\n from top brands, tailored just for you.'}
      </VynText>
      <VynButton text="Proceed" onPress={onProceed} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
