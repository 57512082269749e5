import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLast } from '../../../ui/sheets/useLast';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useBlockOrSpam } from './useBlockOrSpam';

/** Asks whether the payee is really blocked, or reported. It stays until that has ended. */
export function BlockConfirmationModal() {
  const question = useBlockOrSpam();
  const { isLoading, toggleModal, blockVpa } = question;
  // Left open it would ask over the next list.
  useFocusEffect(() => () => toggleModal());
  const isVisible = question.uiState !== 'DEFAULT';
  const shown = useLast(isVisible ? question : null);
  const close = () => !isLoading && toggleModal();
  return (
    <Drawer isVisible={isVisible} closeModal={close} isSwipeable={!isLoading} label={shown?.modalHeader}>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {shown?.modalHeader}
        </VynText>
        <VynText color={THEME.text_body_main}>{shown?.modalText}</VynText>
        <View style={styles.buttons}>
          <VynButton
            text="Cancel"
            type={VynButtonTypes.SECONDARY_ACTIVE}
            width={VynButtonWidthSize.SMALL}
            onPress={close}
          />
          <VynButton
            text={shown?.btnText}
            type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.SMALL}
            onPress={blockVpa}
          />
        </View>
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
