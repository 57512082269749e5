/*
 * Shows the balance check as a sheet whose content follows the `uiState` of the `useCheckBalance`
 * store. The process goes from the account list to the balance or an error, with a loader for the
 * waiting times. Each part reads what it needs from the store, so the drawer passes no data down.
 * Opening and closing are also store state: HIDDEN closes the sheet, and any other value opens it.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { bankAccountTypes } from '../../../shared/upi/bridge/upiEnums';
import { useCheckBalance } from '../../../shared/upi/useCheckBalance';
import { useAnnouncement } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Account } from '../linking/Account';
import { BottomLogo } from '../setup/BottomLogo';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';

/** Lets the customer choose an account and shows its balance, in a sheet that can open over any page. */
export default function CheckBalanceDrawer() {
  const uiState = useCheckBalance((state) => state.uiState);
  const close = useCheckBalance((state) => state.close);
  // Keeps the last visible state while the sheet closes. When SUCCESS changes to HIDDEN, `shown`
  // stays SUCCESS, so the content doesn't vanish during the closing animation. `isVisible` uses
  // the real state, and so does `isSwipeable`, which blocks swiping the sheet away during LOADING.
  const shown = useLastNonNull(uiState === 'HIDDEN' ? null : uiState);
  return (
    <Drawer
      isVisible={uiState !== 'HIDDEN'}
      closeModal={close}
      isSwipeable={uiState !== 'LOADING'}
      propagateSwipe
      label="Check Balance"
    >
      <DrawerMarker />
      <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
        Check Balance
      </VynText>
      {shown === 'LOADING' && <Loading />}
      {shown === 'ACCOUNT_LIST' && <CheckBalanceList />}
      {shown === 'SUCCESS' && <CheckBalanceSuccess />}
      {shown === 'ERROR' && <Failed />}
      <BottomLogo />
    </Drawer>
  );
}

const Loading = () => <Loader {...useCheckBalance((state) => state.loaderData)} />;

/**
 * Retry calls `startProcess`, so the customer begins again instead of repeating the request for
 * the same account. `actionButton` comes after the spread and therefore wins over a button in
 * `errorData`.
 */
function Failed() {
  const { errorData, startProcess } = useCheckBalance();
  return <StepFailed {...errorData} actionButton={{ text: 'Retry', onPress: startProcess }} />;
}

/**
 * Lists the linked accounts; a press starts the balance check for that account. The key joins the
 * VPA and the reference id, so one bank account linked under two VPAs still gives two distinct
 * keys. The list takes at most half of the screen height and scrolls beyond that.
 */
function CheckBalanceList() {
  const { vpaAccounts, checkBalance } = useCheckBalance();
  return (
    <View style={styles.list}>
      <ListHeader header="Select account to check balance from" />
      <FlatList
        data={vpaAccounts}
        keyExtractor={({ vpa, account }) => `${vpa}_${account.referenceId}`}
        renderItem={({ item }) => (
          <Account
            account={item}
            onPress={() => checkBalance(item)}
            leftComp={<Icon name="chevron-right" color={item.uiData.textColor} />}
          />
        )}
        ListEmptyComponent={
          <ListError header="No bank account is linked to UPI on this phone." description="" />
        }
        showsVerticalScrollIndicator={false}
        style={{ maxHeight: SCREEN_HEIGHT / 2 }}
        contentContainerStyle={styles.rows}
      />
    </View>
  );
}

function CheckBalanceSuccess() {
  const { selectedAccount, availableBalance, close } = useCheckBalance();
  // Without a selected account, the empty object leaves all three fields undefined instead of
  // throwing.
  const { bankName, maskedAccountNumber, type } = selectedAccount?.account ?? {};
  // CREDIT is worded as money owed. Every other type, and a missing one, counts as available
  // money.
  const what = type === bankAccountTypes.CREDIT ? 'Your Outstanding Balance is' : 'Your Available Balance is';
  // Announces the label and the final amount as one sentence, independent of the animated figure
  // below.
  useAnnouncement(`${what} ${getMoney(availableBalance)}`);
  // The counting step is a tenth of the whole part of the balance: "2500.75" is parsed to 2500 and
  // gives a step of 250.
  return (
    <View style={styles.success}>
      <StatusMark isGood size={SCREEN_WIDTH / 3} />
      <VynText size="s" fontStyle="medium">
        Balance Fetched Successfully.
      </VynText>
      <View style={styles.bank}>
        <VynText size="s">{bankName}</VynText>
        <VynText fontStyle="semiBold">{maskedAccountNumber}</VynText>
      </View>
      <VynText size="s" fontStyle="medium">
        {what}
      </VynText>
      <MoneyComp
        amount={availableBalance}
        size="xxl"
        fontStyle="bold"
        textColor={THEME.waitlist_blue}
        animated
        animationCountBy={Number.parseInt(availableBalance, 10) / 10}
      />
      <VynButton text="Done" type={VynButtonTypes.ACTIVE} width={VynButtonWidthSize.LARGE} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: DIMENSIONS.SPACING.r },
  list: { gap: DIMENSIONS.SPACING.sm },
  rows: { gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.l },
  success: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  bank: { alignItems: 'center', gap: 2 },
});
