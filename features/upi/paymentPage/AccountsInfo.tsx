import { StyleSheet, View } from 'react-native';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { Account } from '../linking/Account';
import { isLite } from '../linking/AccountLinking';
import { BottomLogo } from '../setup/BottomLogo';
import { useUpiPayment } from '../useUpiPayment';
import { PayButton } from './PayButton';
import { UPILiteAccount } from './UPILiteAccount';

/** From which account the payment goes, and the press that sends it. */
export function AccountsInfo() {
  const state = useUpiPayment((store) => store.accountsUiState);
  return (
    <View style={styles.column}>
      {state !== 'ERROR' && <ListHeader header="Paying with" />}
      {state === 'LOADING' && <AccountsInfoLoader />}
      {state === 'CONTENT' && <AccountsInfoContainer />}
      {state === 'ERROR' && <AccountError />}
      <BottomLogo />
    </View>
  );
}

function AccountsInfoContainer() {
  const { selectedAccount, isPaying, changeState } = useUpiPayment();
  if (!selectedAccount) return null;
  const Row = isLite(selectedAccount.account) ? UPILiteAccount : Account;
  return (
    <>
      <Row
        account={selectedAccount}
        onPress={() => changeState({ isAccountInfoModal: true })}
        leftComp={<Icon name="keyboard-arrow-down" size={22} color={selectedAccount.uiData.textColor} />}
        disabled={isPaying}
      />
      <PayButton />
    </>
  );
}

function AccountError() {
  const { error, refreshAccounts } = useUpiPayment();
  return (
    <>
      <InfoNoteContainer header={error.header} text={error.subHeader} />
      <VynButton
        text="Retry"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={refreshAccounts}
      />
    </>
  );
}

const AccountsInfoLoader = () => (
  <>
    <View style={styles.account}>
      <Skeleton style={{ width: '70%', height: 30 }} />
      <Skeleton style={{ width: '50%', height: 20 }} />
    </View>
    <Skeleton style={styles.button} />
  </>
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
  button: { width: DIMENSIONS.CONTAINER_WIDTH, height: 48, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
