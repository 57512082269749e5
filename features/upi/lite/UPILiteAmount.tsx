/*
 * Renders the form for moving money into or out of UPI Lite. The parts share the store and pass
 * nothing to each other: the field and the quick amounts write the amount, the mode picks the
 * texts and the action, and the store reports errors and progress. `liteAccount` divides the form
 * in two: before it exists, the bank account can be changed, and afterwards the balance and the
 * other actions appear.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { balanceLook, limitErrorOf } from '../../../shared/upi/lite/liteAmounts';
import { refusalInList } from '../../../shared/upi/lite/useLiteAdding';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { getAmountNumber } from '../../../shared/upi/payment/upiAmounts';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { Icon } from '../../../ui/icons/Icon';
import { shortMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Account } from '../linking/Account';

/**
 * The keys are the store's modes, so a new mode needs an entry here.
 */
const liteStateText = {
  ADD: { listHeader: 'Add money to UPI Lite', transferText: 'Transferring from', verb: 'Add' },
  WITHDRAW: { listHeader: 'Enter amount to withdraw', transferText: 'Transferring to', verb: 'Withdraw' },
} as const;

/**
 * The amounts also serve as React keys, so they must differ from each other.
 */
const quickAmounts = [200, 500, 1000, 2000];

/** Asks for the amount to add to UPI Lite or to withdraw from it. */
export function UPILiteAmount() {
  const { mode, amount, currentBalance, errMsg, isMoving, liteAccount } = useUpiLite();
  const { setAmount, initTopUp, withDrawTopUp } = useUpiLite();
  const { listHeader, verb } = liteStateText[mode];
  // The number is for comparing and for the loading text. The button shows the typed string, so
  // "4,751" keeps its comma and an empty field reads "Add ₹ 0".
  const rupees = getAmountNumber(amount);
  // The button is enabled if the field is empty, because pressing it then shows the minimum amount. The button stays
  // enabled after the bank has refused an amount, so that the customer can try again.
  const isReady = !limitErrorOf(amount, mode, currentBalance) && (amount === '' || rupees > 0);
  // A running transfer comes before the other checks: the button shows that it's loading, whatever
  // the amount. The field is locked for the same time.
  return (
    <View style={styles.column}>
      <SheetScroll
        footer={
          <View style={styles.column}>
            <VynButton
              text={`${verb} ₹ ${amount || 0}`}
              loadingText={mode === 'ADD' ? `Adding ${shortMoney(rupees)} to UPI Lite` : undefined}
              type={
                isMoving ? VynButtonTypes.LOADING : isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE
              }
              width={VynButtonWidthSize.LARGE}
              onPress={mode === 'ADD' ? initTopUp : withDrawTopUp}
            />
            {liteAccount && <OtherWays />}
          </View>
        }
      >
        <View style={styles.column}>
          {liteAccount && <Balance />}
          <ListHeader header={listHeader} />
          <View style={styles.amount}>
            <RupeeField
              label={listHeader}
              isWrong={errMsg !== ''}
              editable={!isMoving}
              value={amount}
              onChangeText={setAmount}
            />
            {errMsg ? (
              <AnnouncedText size="xxs" color="error" textAlign="left">
                {errMsg}
              </AnnouncedText>
            ) : null}
          </View>
          <QuickAmounts />
          <TransferAccount />
        </View>
      </SheetScroll>
    </View>
  );
}

/**
 * A quick amount goes through the same `setAmount` as typing, so 500 arrives as the string "500"
 * and replaces what is in the field.
 */
function QuickAmounts() {
  const { isMoving, setAmount } = useUpiLite();
  return (
    <View style={styles.chips}>
      {quickAmounts.map((quick) => (
        <Touchable
          key={quick}
          onPress={() => setAmount(String(quick))}
          disabled={isMoving}
          style={styles.chip}
        >
          <MoneyComp amount={quick} size="xs" fontStyle="semiBold" hideSuperScript />
        </Touchable>
      ))}
    </View>
  );
}

function Balance() {
  const currentBalance = useUpiLite((state) => state.currentBalance);
  // The balance decides the colour, which the amount and the optional text below it share.
  const { balanceColor, balanceSubText } = balanceLook(currentBalance);
  return (
    <View style={styles.balance}>
      <VynText color="inactive">UPI Lite balance</VynText>
      <MoneyComp amount={currentBalance} size="xl" textColor={balanceColor} />
      {balanceSubText ? (
        <VynText size="xxs" color={balanceColor}>
          {balanceSubText}
        </VynText>
      ) : null}
    </View>
  );
}

/**
 * Shows the bank account that the money comes from or goes to. After the first top-up, the account can't be changed.
 */
function TransferAccount() {
  const { mode, liteAccount, selectedAccount, isMoving, changeState } = useUpiLite();
  // The type is overridden because `AccountDetails` labels a type that contains "LITE" as "UPI
  // Lite", while this row stands for the bank account. Before the first top-up, the selected
  // account is used, and without one there is no row.
  const account = liteAccount
    ? { account: { ...liteAccount.account, type: 'SAVINGS' } }
    : selectedAccount && { account: selectedAccount.account };
  // The refusal is shown below the row and not passed to `Account`, because that would disable the
  // row. The customer needs to press it to choose another account.
  const refusal = !liteAccount && selectedAccount && refusalInList(selectedAccount);
  const choose = () => changeState({ uiState: 'ACCOUNTS' });
  // Once `liteAccount` exists, the row gets neither `onPress` nor the arrow, so `AccountRow` draws
  // it as a plain view.
  return (
    <View style={styles.transfer}>
      <ListHeader header={liteStateText[mode].transferText} />
      {account && (
        <Account
          account={account}
          onPress={liteAccount ? undefined : choose}
          disabled={isMoving}
          leftComp={liteAccount ? undefined : <Icon name="chevron-right" color={THEME.waitlist_blue} />}
        />
      )}
      {refusal ? (
        <VynText size="xxs" color="error" textAlign="left">
          {refusal}
        </VynText>
      ) : null}
    </View>
  );
}

function OtherWays() {
  const { mode, isMoving, setMode, changeState } = useUpiLite();
  const toggle = () => {
    // This is logged before the switch, so `uiState` holds the mode that the customer is leaving.
    EventLogger.actionEvent({ pageName: 'UPILiteDrawer', action: 'TOOGLE_LITE', uiState: mode });
    setMode(mode === 'ADD' ? 'WITHDRAW' : 'ADD');
  };
  // Both buttons are disabled during a transfer, so the mode and the step can't be changed from
  // here while money moves. The second button only opens the "DEREGISTER" step, and the press
  // itself doesn't close the account.
  return (
    <View style={styles.ways}>
      <UnderlineButton
        text={mode === 'ADD' ? 'Withdraw money' : 'Add money'}
        color={THEME.waitlist_blue}
        disabled={isMoving}
        onPress={toggle}
      />
      <UnderlineButton
        text="Close UPI Lite account"
        color={THEME.text_inactive}
        disabled={isMoving}
        onPress={() => changeState({ uiState: 'DEREGISTER' })}
      />
    </View>
  );
}

/**
 * The chips share the row's width equally, and a radius of 18, half of their height of 36, rounds
 * their ends fully.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  balance: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  amount: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.xs },
  chips: { width: DIMENSIONS.CONTAINER_WIDTH, flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  chip: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: THEME.bg_blue_tint,
  },
  transfer: { gap: DIMENSIONS.SPACING.s },
  ways: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
