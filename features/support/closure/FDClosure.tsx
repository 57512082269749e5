/*
 * Lets the customer pick a bank account for the deposit's refund and has the backend verify it.
 * The account that failed before comes in through the page's parameters; it is shown as inactive
 * and can't be chosen. Each focus reads the accounts again and compares them with the previous
 * list, so an account added in between becomes the selection. Continuing leads to the result page
 * both when the check gives an answer and when the backend refuses the account, while other errors
 * keep the customer here.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { proofOf, proofOfRefusal } from '../../../shared/bank-verification/proveAccount';
import { BankAccountRow } from '../../../shared/support/closure/BankAccountRow';
import {
  proveRefundAccount,
  type RefundAccount,
  readAccounts,
} from '../../../shared/support/closure/refundAccounts';
import { reportFailure } from '../../../shared/support/closure/reportFailure';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { VERIFY_CONSENT } from './VERIFY_CONSENT';

/**
 * Used for the log events, the error reports and the verification call, so they all carry the same
 * name.
 */
const pageName = 'FDClosure';

/**
 * Returns true if the backend has refused the bank account. Returns false if the response was lost or invalid, because
 * the account may be valid then.
 */
const wasRefused = (error: unknown) => !isSessionExpired(error) && (httpStatusOf(error) ?? 200) >= 300;

/**
 * Returns the account that the backend has marked for the refund, which is the account that the customer has added last.
 * If no account is marked, returns the first account.
 */
const latestOf = (accounts: readonly RefundAccount[]): RefundAccount | undefined =>
  accounts.find(({ isForRefund }) => isForRefund) ?? accounts[0];

/**
 * Page to choose another bank account for the refund of the fixed deposit (FD), after the first account couldn't be
 * verified.
 */
export default function FDClosure() {
  const navigation = useNavigation();
  // The parameters may be missing. The row for the failed account is therefore shown only if there
  // is an account number.
  const failed = proofOf(useParams('FDClosure')?.bankAccount);
  // Null means that no read has succeeded yet. `take`, `fail` and the loading state all rely on
  // the difference between null and an empty list.
  const [accounts, setAccounts] = useState<RefundAccount[] | null>(null);
  // Holds the number instead of the account itself, so the choice can be found again in a newly
  // read list.
  const [selected, setSelected] = useState<string>();
  const { isBusy, run } = useTask();

  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  const isFailed = ({ accountNumber }: RefundAccount) => accountNumber === failed.accountNo;
  // Compares the new list with the previous one. If A and B were known and the read returns A, B
  // and C, then C becomes the selection. At the first read `known` is undefined, so nothing counts
  // as added and the default below applies.
  const take = useStableCallback((read: RefundAccount[]) => {
    const known = accounts?.map(({ accountNumber }) => accountNumber);
    const added =
      known && latestOf(read.filter((each) => !isFailed(each) && !known.includes(each.accountNumber)));
    // An account that the customer has just added replaces the earlier choice.
    if (added) setSelected(added.accountNumber);
    // Must follow the comparison above, which needs the previous list.
    setAccounts(read);
  });
  const fail = useStableCallback((error: unknown) => {
    reportFailure(error, { fileName: pageName, funcName: 'getFDBankAccount', pageName });
    showErrorToast(error, {}, 'Error in Service', 'long');
    // Without a first list there is nothing to choose from, so the page closes. If a later read
    // fails, the previous list stays usable.
    if (!accounts && !isSessionExpired(error)) navigation.leave();
  });
  // Loads the accounts at each focus, because the customer may have added an account.
  useFocusEffect(() => void readAccounts().then(take, fail));

  // Empty while the accounts are loading, and also if the failed account is the only one.
  const choosable = accounts?.filter((account) => !isFailed(account)) ?? [];
  // Falls back to the account marked for the refund, or else the first, if the customer hasn't
  // chosen yet or the chosen account is no longer in the list. It is undefined only if nothing can
  // be chosen.
  const chosen = choosable.find(({ accountNumber }) => accountNumber === selected) ?? latestOf(choosable);
  // The failed account as it appears in the list. Its bank details take precedence over those from
  // the parameters.
  const known = accounts?.find(isFailed);

  const goOn = () =>
    run(async () => {
      // Guards against a press without an account, for which the button is shown as inactive.
      if (!chosen) return;
      EventLogger.actionEvent({ action: 'Continue', pageName });
      // Turns a refusal into a result for the next page, adding the number and IFSC of the account
      // that was tried. With a status of 422 the customer sees that result. An error without a
      // status counts as 200, so it shows a toast, leaves `message` undefined and allows another
      // try.
      const message = await proveRefundAccount(chosen, pageName).catch((error) => {
        if (wasRefused(error))
          return {
            ...proofOfRefusal(error),
            accountNo: chosen.accountNumber,
            ifscCode: chosen.ifscCode,
          };
        showErrorToast(error, {}, 'Error in Service', 'long');
      });
      // The navigation is handed back to `run` as a function instead of being performed inside the
      // task.
      if (message) return () => navigation.navigate('VerificationScreen', { message });
    });

  // Names the page with the steps explicitly, so the back button leads there whichever page came
  // before.
  const leave = () => {
    navigation.navigate('DeleteAccountInitiate');
    return true;
  };
  // The same handler serves the back button during loading, so a slow read doesn't trap the
  // customer. The consent text appears only if there is an account to which it can apply.
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      isLoading={accounts === null}
      onLoadingBack={leave}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          {choosable.length > 0 && (
            <VynText size="xxs" color={THEME.text_body_main}>
              {VERIFY_CONSENT}
            </VynText>
          )}
          <VynButton
            text="Continue"
            type={isBusy ? VynButtonTypes.LOADING : chosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={goOn}
          />
        </>
      }
    >
      <CommonHeader text="FD Closure" onBackPress={leave} />
      <ScrollView contentContainerStyle={styles.page}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Choose a Bank Account
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          FD amount will be refunded to this account.
        </VynText>
        {choosable.map((account) => {
          // Comparing the objects works because `chosen` comes from this same list. The rows are
          // disabled during verification, so the marked account stays the one being verified.
          const isSelected = account === chosen;
          return (
            <Touchable
              key={account.accountNumber}
              role="radio"
              state={{ checked: isSelected }}
              disabled={isBusy}
              onPress={() => setSelected(account.accountNumber)}
              style={[styles.card, isSelected && styles.selected]}
            >
              <BankAccountRow {...account}>
                <RadioMark isChosen={isSelected} />
              </BankAccountRow>
            </Touchable>
          );
        })}
        {failed.accountNo && (
          <Touchable disabled role="none" style={styles.card}>
            <BankAccountRow
              ifscCode={known?.ifscCode ?? failed.ifscCode}
              bankName={known?.bankName ?? failed.bankName}
              accountNumber={failed.accountNo}
              isInactive
            />
            <VynText size="xxs" color={THEME.text_error} textAlign="left">
              Account inactive, choose another account.
            </VynText>
          </Touchable>
        )}
        <ActionRow
          icon="add"
          title="Add a new Account"
          onPress={() =>
            navigation.navigate('BankAccount', { isNewAccount: true, redirectTo: 'DeleteAccountInitiate' })
          }
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * `selected` comes after `card` in the style array, so its border overrides one set by the panel
 * style.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    ...PANEL_STYLE,
  },
  selected: { borderWidth: 1, borderColor: THEME.waitlist_blue },
  text: { width: DIMENSIONS.CONTAINER_WIDTH },
});
