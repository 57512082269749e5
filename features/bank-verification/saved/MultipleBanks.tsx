import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { Reading } from '../../../ui/placeholders/Reading';
import { Screen } from '../../../ui/Screen';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { type SavedAccount, savedAccounts } from './savedAccounts';

const pageName = 'MultipleBanks';

const tileOf = ({ bankVpa, accountHolderName, bankName, accountNumber }: SavedAccount) =>
  bankVpa
    ? ({ icon: 'person', title: accountHolderName ?? 'UPI ID', text: bankVpa } as const)
    : ({
        icon: 'account-balance',
        title: bankName ?? 'Bank account',
        text: accountNumber && `xxxxxx${accountNumber.slice(-4)}`,
      } as const);

/** The customer's bank accounts, and the way to another one. */
export default function MultipleBanks() {
  const navigation = useNavigation();
  const { data, hasFailed } = savedAccounts.use();

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    savedAccounts.markOld();
    savedAccounts.refresh();
  });
  const add = () => {
    EventLogger.actionEvent({ action: 'NewBankAccountPressed', pageName });
    navigation.navigate('BankAccount', { isNewAccount: !data?.length });
  };
  const open = (account: SavedAccount) => {
    EventLogger.actionEvent({ action: 'BankAccountPressed', pageName });
    navigation.navigate('BankDetails', { accountDetails: [account] });
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <TopHeader text="My Bank Account" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <ActionRow icon="add" title="Add a new account" onPress={add} />
        <Reading
          what="your accounts"
          hasFailed={hasFailed}
          onRetry={savedAccounts.refresh}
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
        </Reading>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
});
