/*
 * Lets the customer pick a bank account and sends the refund to it. "Confirm" runs
 * `checkEcraEnabled`, which enables the account if needed and then calls `postRefundRequest`. That
 * closes the sheet and hands a follow-up function back to `run`. One `useTask` spans the whole
 * chain, so its busy flag locks the account rows, the row for a new account and the closing of the
 * sheet until the transfer has ended.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { payBackTo } from '../../../shared/bank-verification/savedAccounts';
import { BankAccountRow } from '../../../shared/support/closure/BankAccountRow';
import type { RefundAccount } from '../../../shared/support/closure/refundAccounts';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Refund } from '../details/transactionRequests';
import { accountName, claimRefund } from './claimRefund';

interface SelectRefundBankAccountModalProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'whenFocused'>;
  isVisible: boolean;
  accounts: readonly RefundAccount[];
  transaction: CardTransaction;
  refund: Refund;
  closeModal: () => void;
  /** Called when the refund transfer has succeeded or failed, even if the customer has closed the sheet before. */
  onEnd: () => void;
}

const payBackOptions = {
  caller: { pageName: 'TransactionDetails', methodName: 'checkEcraEnabled' },
  // `payBackTo` gets this toast as a callback, so the wording is chosen here and not in the shared
  // code.
  tell: () => toast.show('Some problem occurred, please try again'),
};

export function SelectRefundBankAccountModal(props: SelectRefundBankAccountModalProps) {
  const { navigation, isVisible, accounts, transaction, refund, closeModal, onEnd } = props;
  // A refund without an amount counts as 0, so that the heading and the success page get a number.
  const { transferAmount = 0 } = refund;
  const [chosen, setChosen] = useState<RefundAccount>();
  const { isBusy: isLoading, run } = useTask();
  // Looks up the choice by account number instead of keeping the pressed object. The choice thus
  // survives a reload of `accounts` that brings new objects, and uses their current fields, such
  // as `takesExcess`. If the account has left the list, this is undefined and "Confirm" becomes
  // inactive.
  const account = accounts.find(({ accountNumber }) => accountNumber === chosen?.accountNumber);

  // The outcome decides what the customer sees. After a refusal the sheet stays open for another
  // attempt. If the result is unknown, the sheet closes without the success page. Otherwise, the
  // returned function opens that page.
  const postRefundRequest = async (target: RefundAccount) => {
    const sent = await claimRefund({ refund, transaction, account: target, onEnd });
    if (sent.is === 'refused') return;
    closeModal();
    if (sent.is === 'unknown') return;
    // `made` is the account that receives the money. It can differ from `target`, because
    // `claimRefund` sends one refund only once.
    const { made } = sent;
    return () => {
      // If the customer had already tapped "Confirm" with another account, the refund was sent to that account.
      if (made.accountNumber !== target.accountNumber)
        toast.show(`Your refund was already sent to ${accountName(made)}`, 'long');
      navigation.navigate('RefundSuccess', { amount: transferAmount });
    };
  };

  /** Transfers the refund. If the chosen account isn't enabled for refunds yet, enables it first. */
  const checkEcraEnabled = () =>
    run(async () => {
      // Narrows the type, and ends the task without a request if no account is chosen.
      if (!account) return;
      // The order saves a request: an account with `takesExcess` is ready at once, and `payBackTo`
      // runs only for the others. An account without a `uid` can't be enabled, so nothing is sent
      // and the sheet stays open.
      const isReady =
        account.takesExcess || (account.uid && (await payBackTo(account.uid, 'ECRA', payBackOptions)));
      // The `return` matters, because it passes the follow-up function on to `run`. Without it,
      // the success page would not open.
      if (isReady) return postRefundRequest(account);
    });

  const addAccount = () => {
    closeModal();
    navigation.navigate('BankAccountVerification', { calledFrom: 'RefundTransaction' });
  };
  // The drawer can't close the sheet while the task runs. `postRefundRequest` still can, because
  // it calls the `closeModal` prop directly.
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={() => !isLoading && closeModal()}
      propagateSwipe
      label="Transfer to bank"
    >
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {`Where should we send ${getMoney(transferAmount)}?`}
        </VynText>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.accounts}>
          {accounts.length === 0 && (
            <VynText color={THEME.text_body_main}>You haven’t added a bank account yet.</VynText>
          )}
          {accounts.map((each) => (
            <Touchable
              key={each.uid ?? each.accountNumber}
              role="radio"
              state={{ checked: each === account }}
              disabled={isLoading}
              onPress={() => setChosen(each)}
              style={styles.account}
            >
              <BankAccountRow {...each}>
                <RadioMark isChosen={each === account} size={24} color={SELECTOR_BLUE} />
              </BankAccountRow>
            </Touchable>
          ))}
          <View style={[styles.account, styles.add]}>
            <ActionRow
              isInCard
              icon="add"
              title="Add a new account"
              onPress={isLoading ? undefined : addAccount}
            />
          </View>
        </ScrollView>
        <VynButton
          type={
            isLoading ? VynButtonTypes.LOADING : account ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE
          }
          text="Confirm"
          width={VynButtonWidthSize.LARGE}
          onPress={checkEcraEnabled}
        />
      </View>
    </Drawer>
  );
}

const SELECTOR_BLUE = '#0093F7';
/**
 * The column takes at most 70% of the screen height, such as 560 of 800. Only the list shrinks, so
 * a long list scrolls while the heading and "Confirm" stay visible. `add` follows `account` in the
 * style array, so its padding of 0 wins.
 */
const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    maxHeight: SCREEN_HEIGHT * 0.7,
    gap: DIMENSIONS.SPACING.r,
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  accounts: { gap: DIMENSIONS.SPACING.sm },
  account: {
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: '#1A9EF880',
    borderRadius: 12,
  },
  add: { paddingHorizontal: 0 },
});
