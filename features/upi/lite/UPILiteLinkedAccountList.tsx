/*
 * Lists the accounts in the store's `vpaAccounts` and writes the chosen one back to the same
 * store. A press sets the account and the next view in one change, so the amount page doesn't open
 * with the previous choice.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { refusalInList } from '../../../shared/upi/lite/useLiteAdding';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { Account } from '../linking/Account';

/** Lets the customer choose the bank account for the first top-up of UPI Lite. */
export function UPILiteLinkedAccountList() {
  // Row keys join `vpa` and `referenceId`, because one bank account under two UPI IDs would
  // otherwise give two rows the same key.
  const { vpaAccounts, changeState, addBankAccount } = useUpiLite();
  return (
    <View style={styles.column}>
      <ListHeader header="Select account to transfer from" />
      <FlatList
        data={vpaAccounts}
        keyExtractor={({ vpa, account }) => `${vpa}_${account.referenceId}`}
        renderItem={({ item }) => (
          <Account
            account={item}
            onPress={() => changeState({ uiState: 'CONTENT', selectedAccount: item })}
            refusal={refusalInList(item)}
          />
        )}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <ActionRow icon="add" title="Add bank account" onPress={addBankAccount} />
    </View>
  );
}

/**
 * With `flexGrow: 0` a short list is no higher than its rows. A long one scrolls from half the
 * screen height on, 400 of 800, which leaves room for the row that adds an account.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  list: { flexGrow: 0, maxHeight: SCREEN_HEIGHT / 2 },
  rows: { gap: DIMENSIONS.SPACING.sm },
});
