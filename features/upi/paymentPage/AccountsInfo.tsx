/*
 * Draws the "Paying with" section from the state in `useUpiPayment`: placeholders while the
 * accounts load, the selected account once they are there, or the error texts. Pressing the
 * account pays nothing and selects nothing. It only sets `isAccountInfoModal` in the store, and
 * the sheet with the other accounts opens from that same flag.
 */
import { StyleSheet, View } from 'react-native';
import { isLite } from '../../../shared/upi/linking/AccountLinking';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { Icon } from '../../../ui/icons/Icon';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { Account } from '../linking/Account';
import { UPILiteAccount } from './UPILiteAccount';

/** Shows the account that the payment comes from. */
export function AccountsInfo() {
  const { accountsUiState, error } = useUpiPayment();
  return (
    <View style={styles.column}>
      {accountsUiState !== 'ERROR' && <ListHeader header="Paying with" />}
      {accountsUiState === 'LOADING' && <AccountsInfoLoader />}
      {accountsUiState === 'CONTENT' && <SelectedAccount />}
      {accountsUiState === 'ERROR' && <InfoNoteContainer header={error.header} text={error.subHeader} />}
    </View>
  );
}

function SelectedAccount() {
  const { selectedAccount, isPaying, changeState } = useUpiPayment();
  // Without a selected account, only the header "Paying with" is shown, even in the state
  // `CONTENT`.
  if (!selectedAccount) return null;
  // Both components accept the props below. `UPILiteAccount` gets no `isSufficient` here, so its
  // default of true applies and this row isn't dimmed for a low balance.
  const Row = isLite(selectedAccount.account) ? UPILiteAccount : Account;
  return (
    <Row
      account={selectedAccount}
      onPress={() => changeState({ isAccountInfoModal: true })}
      leftComp={<Icon name="keyboard-arrow-down" size={22} color={selectedAccount.uiData.textColor} />}
      disabled={isPaying}
    />
  );
}

const AccountsInfoLoader = () => (
  <View style={styles.account}>
    <Skeleton style={{ width: '70%', height: 30 }} />
    <Skeleton style={{ width: '50%', height: 20 }} />
  </View>
);

const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  account: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    padding: DIMENSIONS.SPACING.r,
    gap: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: `${THEME.bg_less_prone}66`,
  },
});
