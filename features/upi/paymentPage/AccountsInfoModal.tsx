/*
 * Renders a sheet with two contents: the list of accounts to pay from, and the steps that link a
 * new account. `useUpiPayment` decides whether the sheet is open, `useQuorvelUpi` decides which
 * content it shows. Choosing a row closes the sheet and passes the account to `onAccountSelect`.
 * When a setup finishes in the open sheet, the setup state is reset and the accounts are loaded
 * again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { type AccountChoice, isLite } from '../../../shared/upi/linking/AccountLinking';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { isCoveredByLite } from '../../../shared/upi/payment/accountFor';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll, useSheetRoom } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { Account } from '../linking/Account';
import { AccountLinkingScreen } from '../linking/AccountLinkingScreen';
import { AddAccountContainer } from '../linking/AddAccountContainer';
import { resetAllState } from '../resetAllState';
import { enterSetup } from '../setup/leaveSetup';
import { PinSet } from '../setup/PinSet';
import { PayFooter } from './PayFooter';
import { UPILiteAccount } from './UPILiteAccount';

interface AccountsInfoModalProps {
  showAddAccount?: boolean;
}

/** Lets the customer choose the account to pay from. A missing account can be linked in the same sheet. */
export function AccountsInfoModal({ showAddAccount = true }: AccountsInfoModalProps) {
  const { isAccountInfoModal, changeState, refreshAccounts } = useUpiPayment();
  const { setupUiState, finished } = useQuorvelUpi();
  // Limits the linking steps, which are 70% of the screen high. On a screen of 800 they would take
  // 560, too much once a keyboard of 300 is open.
  const maxHeight = useSheetRoom();
  const isAdding = setupUiState === 'ACCOUNT_LINKING' || setupUiState === 'PIN_SET';

  // Runs only on mount, because a setup that starts later in this sheet must not be reset.
  useEffect(() => {
    // Resets an earlier UPI setup. Otherwise this sheet would show the last step of that setup.
    if (useQuorvelUpi.getState().setupUiState !== 'DEFAULT') enterSetup();
  }, []);

  useEffect(() => {
    // Reads the flag when `finished` changes instead of depending on it. Otherwise, opening the
    // sheet after a setup that finished elsewhere would also reset the state and load the accounts
    // again.
    if (!finished || !useUpiPayment.getState().isAccountInfoModal) return;
    resetAllState();
    refreshAccounts();
  }, [finished, refreshAccounts]);

  // Only changes the flag. An unfinished linking is reset separately, through `onHidden`.
  const close = () => changeState({ isAccountInfoModal: false });
  // If the sheet is closed while an account is being linked, cancels the linking. Otherwise the sheet would show the
  // unfinished linking when it opens again.
  const forgetAdding = () => {
    // Reads the store directly, because the setup may have moved on since the render that created
    // this function.
    if (useQuorvelUpi.getState().setupUiState !== 'DEFAULT') resetAllState();
  };
  return (
    <Drawer
      isVisible={isAccountInfoModal}
      closeModal={close}
      onHidden={forgetAdding}
      propagateSwipe
      label="Paying with"
    >
      <DrawerMarker />
      {isAdding ? (
        <View style={[styles.adding, { maxHeight }]}>
          {setupUiState === 'PIN_SET' ? (
            <PinSet onDone={close} />
          ) : (
            <AccountLinkingScreen processType="INTENT" />
          )}
        </View>
      ) : (
        <AccountsInfoModalContainer close={close} showAddAccount={showAddAccount} />
      )}
    </Drawer>
  );
}

/**
 * As a separate component, the list follows the balance of UPI Lite only while it is rendered, not
 * during the linking steps.
 */
function AccountsInfoModalContainer({
  close,
  showAddAccount,
}: {
  close: () => void;
  showAddAccount: boolean;
}) {
  const { vpaAccounts, paymentInfo, onAccountSelect } = useUpiPayment();
  // Updates the UPI Lite row if the balance is loaded while the sheet is open.
  const isSufficient = useUpiLite(() => isCoveredByLite(paymentInfo.amount));
  // Doesn't check whether the account is already selected, so choosing the same bank account again
  // is also logged as a change. Choosing UPI Lite isn't logged.
  const choose = (account: AccountChoice) => {
    close();
    onAccountSelect(account);
    if (!isLite(account.account))
      EventLogger.actionEvent({ pageName: 'UpiPayment', action: 'UPI_Account_Change' });
  };

  // Builds the shared props once for both kinds of rows. If UPI Lite doesn't cover the amount, its
  // row loses the checkbox and can't be pressed.
  const rowOf = (account: AccountChoice) => {
    const row = {
      account,
      onPress: () => choose(account),
      role: 'radio',
      state: { checked: account.uiData.isSelected },
      leftComp: <CheckBox isChecked={account.uiData.isSelected} checkType={CHECK_TYPES.CHECK} hasBorder />,
    } as const;
    // Combines both values, so that rows stay distinct even if accounts share one of them.
    const key = `${account.vpa} ${account.account.referenceId}`;
    if (!isLite(account.account)) return <Account key={key} {...row} />;
    return (
      <UPILiteAccount
        key={key}
        {...row}
        isSufficient={isSufficient}
        leftComp={isSufficient && row.leftComp}
      />
    );
  };
  return (
    <View style={styles.column}>
      <SheetScroll footer={<PayFooter />}>
        <View style={styles.column}>
          <ListHeader header="Paying with" />
          {vpaAccounts.map(rowOf)}
          {showAddAccount && <AddAccountContainer showRupay={paymentInfo.allowCreditCard ?? false} />}
        </View>
      </SheetScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  adding: { height: DIMENSIONS.SCREEN_HEIGHT * 0.7, alignSelf: 'stretch', alignItems: 'center' },
});
