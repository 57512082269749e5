/*
 * Lists the saved accounts from the shared `savedAccounts` data and leads to the pages that add or
 * show an account. The data is marked as outdated and fetched again each time the page gets the
 * focus, so an account that was just added or changed shows up on return. The page keeps no copy
 * of the list.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type SavedAccount, savedAccounts } from '../../../shared/bank-verification/savedAccounts';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

const pageName = 'MultipleBanks';

/**
 * A UPI ID decides the kind of tile, even if the account also has a bank name. The UPI ID is shown
 * in full, while an account number is masked. `as const` keeps the icon names as literal types
 * instead of `string`.
 */
const tileOf = ({ bankVpa, accountHolderName, bankName, accountNumber }: SavedAccount) =>
  bankVpa
    ? ({ icon: 'person', title: accountHolderName ?? 'UPI ID', text: bankVpa } as const)
    : ({
        icon: 'account-balance',
        title: bankName ?? 'Bank account',
        text: getMaskedNumber(accountNumber, { mask: 'xxxxxx' }),
      } as const);

/** Lists the customer's bank accounts, with a button to add an account. */
export default function MultipleBanks() {
  const navigation = useNavigation();
  const { data, hasFailed } = savedAccounts.useData();

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    // Must come before the fetch. Otherwise `fetchIfNeeded` could find the existing data good
    // enough and keep the old list.
    savedAccounts.invalidate();
    savedAccounts.fetchIfNeeded();
  });
  // The button also works before the list has loaded. `data?.length === 0` is then false rather
  // than undefined, so the default of true in BankAccount doesn't apply and the customer can
  // choose.
  const add = () => {
    EventLogger.actionEvent({ action: 'NewBankAccountPressed', pageName });
    // If the customer has no bank account yet, the new account is always used for refunds (`isNewAccount`). Otherwise,
    // the customer decides whether the new account replaces the current account for refunds.
    navigation.navigate('BankAccount', { isNewAccount: data?.length === 0 });
  };
  // BankDetails expects a list and reads its first element, so the account is wrapped in an array.
  const open = (account: SavedAccount) => {
    EventLogger.actionEvent({ action: 'BankAccountPressed', pageName });
    navigation.navigate('BankDetails', { accountDetails: [account] });
  };

  // The button to add an account is outside `QueryContent`, so it stays available while the list
  // is loading or after it has failed. An empty list shows neither the section title nor any rows.
  return (
    <ScreenWithHeader navigation={navigation} title="My Bank Account">
      <ScrollView contentContainerStyle={styles.page}>
        <ActionRow icon="add" title="Add a new account" onPress={add} />
        <QueryContent
          what="your accounts"
          hasFailed={hasFailed}
          onRetry={savedAccounts.fetchIfNeeded}
          placeholder={<VynLoader height={80} />}
        >
          {data && (
            <>
              {data.length > 0 && <SectionTitle title="Saved Bank Accounts" />}
              {data.map((account) => (
                <ActionRow key={account.uid} {...tileOf(account)} onPress={() => open(account)} />
              ))}
            </>
          )}
        </QueryContent>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
});
