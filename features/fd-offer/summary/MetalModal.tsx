/*
 * Shows a drawer with a drawing of the metal card, the text from `MetalUnlocked` and a button to
 * close it. It keeps no state of its own: the parent owns `isVisible` and has to set it to false
 * in `closeModal`, which the drawer and the button share.
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MetalUnlocked } from '../MetalUnlocked';

interface MetalModalProps {
  isVisible: boolean;
  closeModal: () => void;
}

/**
 * Serves as the visible heading and as the drawer's label, so a change here keeps the two the
 * same.
 */
const title = 'Want Metal?';

/** Tells the applicant how high the deposit must be for the metal card. */
export const MetalModal = ({ isVisible, closeModal }: MetalModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} label={title}>
    <DrawerMarker />
    <View style={styles.column}>
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <Svg width={190} height={120} viewBox="0 0 244 154" fill="none">
        <MetalCard />
      </Svg>
      <MetalUnlocked isDrawer />
      <VynButton text="Got it" onPress={closeModal} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
});
