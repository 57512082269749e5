/*
 * Draws a confirmation question with two buttons and leaves the work to the useUpiLite store,
 * whose actions they call.
 */
import { StyleSheet, View } from 'react-native';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Cancel just sets `uiState` to CONTENT, which makes the drawer swap this view for the amount page
 * while the sheet stays open. Deregister hands the press straight to the store and awaits nothing
 * here, so progress and outcome appear through later changes of `uiState`.
 */
export function UPILiteDeregister() {
  const { deregisterAccount, changeState } = useUpiLite();
  return (
    <View style={styles.column}>
      <VynText size="m" fontStyle="semiBold" accessibilityRole="header">
        Deregister Account
      </VynText>
      <VynText>
        Are you sure you want to deregister your Lite account? Your balance will be transferred back to your
        main account
      </VynText>
      <View style={styles.buttons}>
        <VynButton
          text="Cancel"
          type={VynButtonTypes.SECONDARY_ACTIVE}
          width={VynButtonWidthSize.SMALL}
          onPress={() => changeState({ uiState: 'CONTENT' })}
        />
        <VynButton
          text="Deregister"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.SMALL}
          onPress={deregisterAccount}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.r },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
