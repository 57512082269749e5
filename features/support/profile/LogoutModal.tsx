/*
 * Shows a bottom sheet with a question and two buttons. "No" closes the sheet, and "Yes" runs the
 * logout as a task whose busy state locks the sheet until it is done. Visibility belongs to the
 * parent, which is asked to change it through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logout } from './logout';

interface SheetProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks before the customer is signed out. */
export function LogoutModal({ isVisible, onClose }: SheetProps) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const leave = () =>
    run(async () => {
      // The sheet closes after the logout has finished. If the logout throws, `onClose` isn't
      // reached and the sheet stays open.
      await logout(navigation);
      onClose();
    });
  // While the logout is running, attempts to dismiss the sheet are ignored and "No" is disabled,
  // so the sheet can't disappear halfway through. "Yes" shows a loading state during that time.
  return (
    <Drawer isVisible={isVisible} closeModal={() => !isBusy && onClose()} label="Log out">
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name="person" size={72} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Are you sure you want to log out?
        </VynText>
        <View style={styles.buttons}>
          <VynButton
            {...tinted}
            text="No"
            disabled={isBusy}
            width={VynButtonWidthSize.SMALL}
            onPress={onClose}
          />
          <VynButton
            text="Yes"
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.SMALL}
            onPress={leave}
          />
        </View>
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
