/*
 * Draws a footer that follows the loading state of the accounts: a placeholder, the pay button, or
 * a button that loads the accounts again after an error. The logo is shown in each state.
 */
import { StyleSheet, View } from 'react-native';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BottomLogo } from '../setup/BottomLogo';
import { PayButton } from './PayButton';

/**
 * The pay button exists only in the state `CONTENT`, so no payment can be started from this footer
 * before the accounts are loaded.
 */
export function PayFooter() {
  const { accountsUiState, refreshAccounts } = useUpiPayment();
  return (
    <View style={styles.footer}>
      {accountsUiState === 'LOADING' && <Skeleton style={styles.placeholder} />}
      {accountsUiState === 'CONTENT' && <PayButton />}
      {accountsUiState === 'ERROR' && (
        <VynButton
          text="Retry"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={refreshAccounts}
        />
      )}
      <BottomLogo />
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', paddingTop: DIMENSIONS.SPACING.sm },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 48,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
