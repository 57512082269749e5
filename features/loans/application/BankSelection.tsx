/*
 * Lists the accounts that can receive the loan and lets the customer choose one, add another or go
 * on to the confirmation. The choice lives in the shared application object and the list in the
 * `loanAccounts` query, so this step itself only remembers whether the drawer for a new account is
 * open. The loan amount decides whether UPI IDs are offered, both in the list and when adding.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { loanAccounts } from '../account/loanAccounts';
import { logLoanAction } from '../logLoan';
import { AccountRow } from './AccountRow';
import { AccountTypeModal } from './AccountTypeModal';
import { StepPage } from './StepPage';
import type { LoanApplication } from './useLoanApplication';

const pageName = 'BankSelection';
/** Loans of this amount in rupees or more are only paid to bank accounts, not to UPI IDs. */
const BANK_ONLY_FROM = 100000;

/** Asks for the bank account or UPI ID that receives the loan. */
export function BankSelection({ application }: { application: LoanApplication }) {
  // A missing amount counts as 0, which leaves UPI IDs available.
  const { selectedAmount = 0, account, chooseAccount, setStep } = application;
  const navigation = useNavigation();
  const { data, hasFailed } = loanAccounts.useData();
  const [asksForType, setAsksForType] = useState(false);
  const isBig = selectedAmount >= BANK_ONLY_FROM;
  // Undefined until the data has arrived, which differs from an empty list: only the latter shows
  // the hint to add an account. With 99999 every account stays; with 100000 those with a `bankVpa`
  // drop out.
  const accounts = data?.filter(({ bankVpa }) => !isBig || !bankVpa);
  // Undefined if the selected account has disappeared from the list. The customer must then select another account.
  const chosen = accounts?.find(({ uid }) => uid === account?.uid);
  // The list is marked as outdated first, since the fetch that follows only runs if needed. This
  // way an account added on another page turns up on return.
  useFocusEffect(() => {
    loanAccounts.invalidate();
    loanAccounts.fetchIfNeeded();
  });

  // Clears the choice before the tenures open, because another amount or tenure may follow and the
  // account has to be chosen anew.
  const back = () => {
    logLoanAction(pageName, 'BackToTenureInput');
    chooseAccount(undefined);
    application.openTenures();
  };
  // A big loan leaves only one possible type, so the question is skipped and the bank page opens
  // directly.
  const add = () => {
    if (!isBig) return setAsksForType(true);
    logLoanAction(pageName, 'BankVerifcation', { action_name: 'BankVerification' });
    navigation.navigate('BankAccountVerification');
  };
  const proceed = () => {
    logLoanAction(pageName, 'Proceed');
    logAppsFlyerEvent('VYNCASH_BANK_SELECTED');
    setStep('confirmation');
  };

  return (
    <StepPage
      title="Select account"
      onBack={back}
      footer={
        <VynButton
          text="Proceed"
          type={chosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={proceed}
        />
      }
    >
      <QueryContent
        what="your accounts"
        hasFailed={hasFailed}
        onRetry={loanAccounts.fetchIfNeeded}
        placeholder={<Loading />}
      >
        {accounts && (
          <View accessibilityRole="radiogroup" style={styles.rows}>
            {accounts.length === 0 && (
              <VynText color={THEME.text_body_main}>
                Add a bank account in your name. We’ll send the loan money to it.
              </VynText>
            )}
            {accounts.map((each) => (
              <AccountRow
                key={each.uid}
                account={each}
                isChosen={each === chosen}
                onPress={() => {
                  // Logged for every press, also for one that takes the choice back.
                  logLoanAction(pageName, each.bankVpa ? 'UpiSelect' : 'BankAccountSelect');
                  // A second press on the chosen row clears the choice. Comparing objects works
                  // because `chosen` was found in this same array; the stored `account` may be an
                  // older copy from before a refetch.
                  chooseAccount(each === chosen ? undefined : each);
                }}
              />
            ))}
          </View>
        )}
      </QueryContent>
      <ActionRow icon="add" title="Add a new account" onPress={add} />
      <AccountTypeModal isVisible={asksForType} closeModal={() => setAsksForType(false)} />
    </StepPage>
  );
}

/**
 * Stands in for the list while it loads. The label tells screen readers what the two grey blocks
 * mean.
 */
const Loading = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your accounts" style={styles.rows}>
    <Skeleton style={styles.loading} />
    <Skeleton style={styles.loading} />
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: DIMENSIONS.SPACING.sm },
  loading: { height: 68, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
