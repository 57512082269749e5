/*
 * Shows the account that was handed over in the route parameters and lets the main card holder
 * direct excess credit to it. The page starts with the handed account and switches to the entry
 * with the same `uid` in `savedAccounts` once there is one. The switch doesn't change anything
 * itself: it opens a drawer, and only the drawer's OK button sends the request. Afterwards the
 * saved accounts are fetched if needed, and the new state of the switch comes from that data.
 * Without a handed account, the page gives way to MultipleBanks.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { payBackTo, savedAccounts } from '../../../shared/bank-verification/savedAccounts';
import { Detail } from '../../../ui/boxes/Detail';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { refundTerms } from './refundTerms';

const pageName = 'BankDetails';

/**
 * Shows one of the customer's bank accounts. If the customer has overpaid the card, the refund can go to this account.
 */
export default function BankDetails() {
  const navigation = useNavigation();
  // Only the first account of the list is used. It is undefined if the page was opened without
  // parameters or with an empty list.
  const handed = useParams('BankDetails')?.accountDetails?.[0];
  // Prefers the account from the refetched list, because the account in the route parameters may be outdated.
  const listed = savedAccounts.useData((state) => state.data?.find(({ uid }) => uid === handed?.uid));
  // The handed account fills the page while the list is loading, and also if the list has no
  // account with this `uid`.
  const account = listed ?? handed;
  // Empty until the terms have loaded. The description is then left out, so the page also works if
  // loading fails.
  const ecraDescription = refundTerms.useData(({ data }) => data ?? '');
  // Controls both the refund switch and the VynCash note. Other customers see only the account
  // details.
  const hasCredit = useIsMainHolder();
  const [isAsking, setIsAsking] = useState(false);
  const { isBusy, run } = useTask();

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));
  // Replaces this page instead of navigating, so that going back from the list doesn't return to a
  // page without an account. A failure to load the terms isn't shown to the customer, and is
  // logged only if `isUnanswered` accepts the error.
  useEffect(() => {
    if (!handed) return navigation.replace('MultipleBanks');
    refundTerms.ensureData().catch((error) => {
      if (isUnanswered(error)) EventLogger.errorEvent({ pageName, methodName: 'bankFeatures', error });
    });
  }, [handed, navigation]);
  // Covers the time until the effect above has replaced the page. It must come after the hooks, so
  // that their number is the same in each render.
  if (!account) return <Screen navigation={navigation} isLoading />;

  const { uid, bankName, accountHolderName, accountNumber, bankVpa, bankFeaturesTag } = account;
  // An account with a UPI ID never counts as enabled, and its `bankFeaturesTag` isn't even read. A
  // bank account without a UPI ID counts as enabled if its tag contains "ECRA".
  const ecraEnabled = !bankVpa && bankFeaturesTag.includes('ECRA');
  // Closes the drawer before the request starts. The switch is disabled while the task runs, so
  // the drawer can't be opened again from it in the meantime.
  const payBack = () => {
    EventLogger.actionEvent({ action: 'ECRASwitchPressed', pageName });
    setIsAsking(false);
    run(async () => {
      // The result isn't checked, and no state is set here. If the request didn't take effect, the
      // switch simply keeps showing what the account data says.
      await payBackTo(uid, 'ECRA', { caller: { pageName, methodName: 'updateBankAccount' } });
      await savedAccounts.fetchIfNeeded();
    });
  };

  // The switch takes its value from `ecraEnabled`, so a toggle alone doesn't move it. For an
  // account that is already enabled, the drawer has no OK button and only explains that enabling
  // another account disables this one. There is therefore no direct way to switch the refund off
  // here.
  return (
    <ScreenWithHeader navigation={navigation} title="My Bank Account">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Detail label="Bank" value={bankName} />
          <Detail label="Account holder" value={accountHolderName} />
          <Detail label="Account number" value={getMaskedNumber(accountNumber, { mask: 'xxxxxx' })} />
          <Detail label="UPI ID" value={bankVpa} canCopy />
        </View>
        {hasCredit && !bankVpa && (
          <View style={styles.card}>
            <View style={styles.row}>
              <VynText textAlign="left" style={styles.text}>
                Refund excess amount in the credit card to this bank account
              </VynText>
              <VynSwitch
                label="Refund excess amount to this bank account"
                value={ecraEnabled}
                disabled={isBusy}
                onToggle={() => setIsAsking(true)}
              />
            </View>
            {ecraDescription !== '' && (
              <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
                {ecraDescription}
              </VynText>
            )}
            <VynText size="xxs" color={THEME.text_gray} textAlign="left">
              Valid only if credit amount is beyond 1% of my credit limit or ₹5000 - whichever is lower.
            </VynText>
          </View>
        )}
        {hasCredit && (
          <InfoNoteContainer
            header="Added via VynCash"
            text="Money transferred via VynCash will be credited to this account."
            style={{ backgroundColor: THEME.bg_blue_tint }}
          />
        )}
      </ScrollView>
      <Drawer isVisible={isAsking} closeModal={() => setIsAsking(false)} label="Excess credit refund">
        <DrawerMarker />
        <View style={styles.sheet}>
          <VynText>
            {ecraEnabled
              ? 'This account will be automatically disabled after you enable another bank account to receive excess credit, if any'
              : 'Excess credit, if any, will be reversed to this bank account. Any other account enabled previously will be disabled.'}
          </VynText>
          {!ecraEnabled && (
            <VynButton
              text="OK"
              type={VynButtonTypes.ACTIVE}
              width={VynButtonWidthSize.LARGE}
              onPress={payBack}
            />
          )}
        </View>
      </Drawer>
    </ScreenWithHeader>
  );
}

/**
 * `PANEL_STYLE` is spread last in `card`, so its values win over the ones above it. `flex: 1` in
 * `text` gives the label the width that the switch leaves free, so that a long label wraps.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1 },
  sheet: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
  },
});
