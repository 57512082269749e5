import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ControlIcon } from '../../card/tab/controls/ControlIcon';

interface StateToggleModalProps {
  isVisible: boolean;
  header: string;
  subHeader: string;
  btnText: string;
  /** Swipe to pay is on now. */
  isEnabled: boolean;
  /** The change is on its way: only "Cancel" closes the sheet. */
  isBtnLoading: boolean;
  confirmHandler: () => void;
  closeHandler: () => void;
}

/** Asks before swipe to pay is switched on or off. */
export const StateToggleModal = ({
  isVisible,
  header,
  subHeader,
  btnText,
  isEnabled,
  isBtnLoading,
  confirmHandler,
  closeHandler,
}: StateToggleModalProps) => (
  <Drawer
    isVisible={isVisible}
    closeModal={isBtnLoading ? () => {} : closeHandler}
    isSwipeable={!isBtnLoading}
    label={header}
  >
    <DrawerMarker />
    <View style={styles.column}>
      <View style={styles.icon}>
        <ControlIcon id="SwipeToPay" controlState={!isEnabled} />
      </View>
      <VynText size="r" fontStyle="semiBold" accessibilityRole="header">
        {header}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {subHeader}
      </VynText>
      <View style={styles.buttons}>
        <VynButton
          type={VynButtonTypes.SECONDARY_ACTIVE}
          text="Cancel"
          width={VynButtonWidthSize.SMALL}
          onPress={closeHandler}
        />
        <VynButton
          type={isBtnLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          text={btnText}
          width={VynButtonWidthSize.SMALL}
          onPress={confirmHandler}
        />
      </View>
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  icon: { width: 100, alignItems: 'center' },
  text: { lineHeight: 21, marginBottom: DIMENSIONS.SPACING.s },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
