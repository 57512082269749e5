/*
 * Renders one step of adding an account, chosen by the `uiState` of a store that the caller passes
 * in. The store holds the data and the actions of each step, so this component keeps no state of
 * its own. A bank choice, a retry or a confirmation calls a store action, and the next step
 * appears when that action changes `uiState`.
 */
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StoreApi, UseBoundStore } from 'zustand';
import type { VpaAccount } from '../../../shared/paymentSdk/sdkMessages';
import type { AccountAdding } from '../../../shared/upi/adding/createAccountAdding';
import type { LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { UPIBankList } from '../banks/UPIBankList';
import { AccountSelector } from '../linking/AccountSelector';
import { ConfirmAccountButton } from '../linking/ConfirmAccountButton';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';
import { Success } from '../setup/Success';

interface AddingStepsProps {
  /**
   * The store hook itself, not its state. It is called on each render, so a caller should pass the
   * same hook for as long as the component is mounted.
   */
  useAdding: UseBoundStore<StoreApi<AccountAdding>>;
  bankHeader?: string;
  accountHeader: string;
  /** Returns the reason why an account can't be chosen. Undefined if the account can be chosen. */
  refusalOf?: (account: LinkableAccount) => string | undefined;
  /**
   * Called after a successful linking with the account that the store returned.
   */
  onLinked?: (account: VpaAccount) => void;
  /** Style of the bank list and the account list, for example their height. */
  style?: StyleProp<ViewStyle>;
}

/** Shows the current step while the customer adds an account to UPI, for example the bank list. */
export function AddingSteps({
  useAdding,
  bankHeader,
  accountHeader,
  refusalOf,
  onLinked,
  style,
}: AddingStepsProps) {
  // Subscribes to the whole store, so any change in it renders the step again. The hook has to
  // stay above the early returns below, because React needs the same hooks in each render.
  const adding = useAdding();
  const link = async () => {
    // A falsy result means that there is no linked account to report, so `onLinked` isn't called.
    const linked = await adding.startAccountLinking();
    if (linked) onLinked?.(linked);
  };
  const { uiState, errorData, selectedAccount, linkingAccounts } = adding;
  if (uiState === 'LOADING') return <Loader {...adding.loaderData} />;
  if (uiState === 'SUCCESS') return <Success {...adding.successData} />;
  if (uiState === 'ERROR')
    return (
      <StepFailed
        title={errorData.title}
        actionButton={{ text: errorData.retryText, onPress: errorData.retry }}
      />
    );
  if (uiState === 'BANK_SELECTION')
    return (
      <UPIBankList
        bankList={adding.bankList}
        topBanks={adding.topBanks}
        isBankLoading={adding.isBankLoading}
        onBankSelect={adding.onBankSelect}
        header={bankHeader}
        containerStyle={style}
      />
    );
  // Any state not handled above renders nothing. From here on, the state is ACCOUNT_LIST.
  if (uiState !== 'ACCOUNT_LIST') return null;
  // An empty list gets its own message with a way back to the banks, since a Confirm button would
  // have nothing to confirm.
  if (linkingAccounts.length === 0)
    return (
      <StepFailed
        title="No other accounts found"
        subTitle="We found no other account at this bank with your registered mobile number."
        actionButton={{ text: 'Choose another bank', onPress: adding.getUpiBankList }}
      />
    );
  return (
    <View style={[styles.column, style]}>
      <ListHeader header={accountHeader} />
      <FlatList
        data={linkingAccounts}
        keyExtractor={({ account }, index) => account.referenceId ?? String(index)}
        renderItem={({ item, index }) => (
          <AccountSelector
            account={item}
            index={index}
            selectedAccount={selectedAccount}
            changeState={adding.changeState}
            refusal={refusalOf?.(item)}
          />
        )}
        contentContainerStyle={styles.rows}
        style={styles.list}
      />
      <ConfirmAccountButton text="Confirm" selectedAccount={selectedAccount} onPress={link} />
      <UnderlineButton
        text="Choose another bank"
        color={THEME.waitlist_blue}
        onPress={adding.getUpiBankList}
      />
    </View>
  );
}

/**
 * Both the column and the list may shrink, so a long list scrolls within the available height and
 * the buttons below it stay in view.
 */
const styles = StyleSheet.create({
  column: { flexShrink: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  list: { flexShrink: 1 },
  rows: { gap: DIMENSIONS.SPACING.sm },
});
