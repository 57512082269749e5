/*
 * Draws the sheet that comes right before the verification SMS. The store opens it at once if
 * there is no choice of SIM to make, or after the customer has confirmed one. The button calls
 * `simVerification`, which hides the sheet and starts the binding. Closing the sheet instead sets
 * ERROR, so the customer gets the view with the retry button rather than an empty page.
 */
import { StyleSheet, View } from 'react-native';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useSimVerification } from './useSimVerification';

const conditions = [
  '* Your mobile internet data is ON',
  '* You have enough balance to send the verification SMS',
  "* Tap 'Send' without changing the SMS text",
].join('\n');

/**
 * Tells the customer what they need for the verification SMS, for example mobile data. Opens before the SMS is sent.
 */
export function SimVerificationInfo() {
  // Compares inside the selector, so the sheet renders again only when it opens or closes.
  const isVisible = useSimVerification((state) => state.simInfoModalState !== 'HIDDEN');
  // These actions use the store's `set` and `get` instead of `this`, so they also work when passed
  // on as plain callbacks.
  const { closeInfoModal, simVerification } = useSimVerification.getState();
  return (
    <Drawer isVisible={isVisible} closeModal={closeInfoModal} label="SIM Verification">
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          SIM Verification
        </VynText>
        <VynText color="inactive">
          Send the verification SMS from your registered number to link your SIM to the app.
        </VynText>
        <InfoNoteContainer header="Please Ensure That" text={conditions} />
        <VynButton
          text="Proceed to send SMS"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={simVerification}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
});
