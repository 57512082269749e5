import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface VelocityDeclinedModalProps {
  /** Reason why the backend has declined the purchase. The sheet is hidden while `message` is null. */
  message: string | null;
  closeModal: () => void;
}

/** Shows why the backend has declined the purchase, and lets the customer try again. */
export function VelocityDeclinedModal({ message, closeModal }: VelocityDeclinedModalProps) {
  const shown = useLastNonNull(message);
  return (
    <Drawer isVisible={message !== null} closeModal={closeModal} label="Oops!">
      <DrawerMarker />
      <View style={styles.column}>
        <RoundIcon name="error-outline" size={88} color={palette.amber} backgroundColor={palette.amberTint} />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Oops!
        </VynText>
        <VynText size="s">{shown}</VynText>
        <VynButton text="Retry Now" onPress={closeModal} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
