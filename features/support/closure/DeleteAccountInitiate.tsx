/*
 * Leads the customer through closing the card: clear the balance, choose the bank account for a
 * deposit, send the request. The state lives in the `useClosure` store, which the page and its
 * steps read directly, so an action in one step updates the others. Each focus loads the state
 * again, because the steps send the customer to other pages to pay or to choose an account. Both
 * loading and closing can yield support tickets, and these replace the steps with the ticket page.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { BankAccountRow } from '../../../shared/support/closure/BankAccountRow';
import type { Ticket } from '../../../shared/support/tickets/Ticket';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ClosureStep } from './ClosureStep';
import { hasDeposit, mayClose, useClosure } from './useClosure';
import { VERIFY_CONSENT } from './VERIFY_CONSENT';

/** Page with the steps to close the card. The last step sends the request to the backend. */
export default function DeleteAccountInitiate() {
  const navigation = useNavigation();
  // `load` and `close` both resolve to tickets or undefined, which is why `show` handles the
  // result of either.
  const { dues, isLoading, hasFailed, isBusy, load, close } = useClosure();
  /**
   * Opens the page with the support tickets above the profile page, so that the back button doesn't return to the steps
   * for closing the card.
   */
  const show = (ticketsData: readonly Ticket[] | undefined) => {
    // Undefined means there are no tickets to show, so the customer stays on the steps. An empty
    // list still opens the ticket page. The focus check stops a slow request from pulling the
    // customer away from a page opened in the meantime.
    if (!ticketsData || !navigation.isFocused()) return;
    navigation.navigate('Profile');
    navigation.navigate('DeleteAccountTickets', { ticketsData });
  };
  // Limits the page view event to one per mounted page, although `open` runs at each focus and
  // each retry. A ref fits because changing it needs no new render.
  const isCounted = useRef(false);
  const open = async () => {
    show(await load());
    // `load` has updated the amount due in the store, but the variable `dues` of this render still contains the old
    // amount.
    const { dues } = useClosure.getState();
    // If the amount is still unknown, nothing is logged and the flag stays false, so a successful
    // retry can still log the view.
    if (dues === null || isCounted.current) return;
    isCounted.current = true;
    // Zero and a credit count as nothing outstanding: dues of 500 log the first name, dues of 0 or
    // -20 the second.
    const screen_name = dues > 0 ? 'Page_AccountDelete_Outstanding' : 'Page_AccountDelete_NoOutstanding';
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name });
  };
  // An unknown amount isn't cleared, but a credit is. With dues of -250, the first step gets its
  // check mark and `CreditBalance` receives 250.
  const isCleared = dues !== null && dues <= 0;
  // Counts as 0 until the EMI data has loaded. In the first step the number only adds a hint and
  // doesn't affect the check mark.
  const activeEmis = emiSummary.useData(({ data }) => data?.activeEmi) ?? 0;
  const isReady = useClosure(mayClose);

  // Also refreshes the EMIs, since the customer may have paid some off since the last visit.
  useFocusEffect(() => {
    open();
    emiSummary.revalidate();
  });
  // If the customer skipped the bank account verification at the last visit, shows that step again.
  useEffect(() => useClosure.setState({ isSkipped: false }), []);

  // While a request is running, the back button does nothing, but the press still counts as
  // handled. Returning false would hand it on, by the convention of React Native's `BackHandler`.
  const leave = () => {
    if (!isBusy) navigation.navigate('DeleteAccountInfo');
    return true;
  };

  // The steps need a known amount, so the check for null also lets them use `dues` as a number.
  // The last step is never marked as done, because a successful request leaves this page through
  // `show`. On its button, the busy state takes precedence over readiness.
  return (
    <ScreenWithHeader navigation={navigation} onBackPress={leave} title="Close Card/Account">
      <ScrollView contentContainerStyle={styles.page}>
        <QueryContent
          isWholePage
          what="your account status"
          hasFailed={hasFailed}
          onRetry={open}
          placeholder={<VynLoader height={80} />}
        >
          {!isLoading && dues !== null && (
            <>
              <ClosureStep title="Clear Outstanding Balance" icon="receipt" isDone={isCleared}>
                {!isCleared && <ClearOutstandingBalanceView dues={dues} />}
                {dues < 0 && <CreditBalance credit={-dues} />}
                {activeEmis > 0 && (
                  <VynText textAlign="left">
                    You still have EMIs on this card. You can pay them off early in “My EMIs”.
                  </VynText>
                )}
              </ClosureStep>
              {hasDeposit() && <BankStep />}
              <ClosureStep title="Initiate A/c Delete Request" icon="delete" isDone={false}>
                <VynButton
                  text="Close my card"
                  type={
                    isBusy
                      ? VynButtonTypes.LOADING
                      : isReady
                        ? VynButtonTypes.ACTIVE
                        : VynButtonTypes.INACTIVE
                  }
                  width="100%"
                  onPress={() => close().then(show)}
                />
              </ClosureStep>
            </>
          )}
        </QueryContent>
      </ScrollView>
      <InfoNoteContainer
        text="Currently we are restricting re-opening of credit card account post closure."
        style={{ containerWidth: '100%', borderRadius: 0, padding: DIMENSIONS.SPACING.r }}
      />
    </ScreenWithHeader>
  );
}

/**
 * Rendered only while `dues` is above zero, so the amount needs no check here.
 */
function ClearOutstandingBalanceView({ dues }: { dues: number }) {
  const navigation = useNavigation();
  const pay = () => {
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, {
      action_name: 'Action_AcctoutDelete_PayNow_Clicked',
    });
    // When the customer returns from the payment, the focus effect of the page loads the new
    // amount.
    navigation.navigate('ConfirmAmount');
  };
  return (
    <>
      <VynText textAlign="left">{`You have ${getMoney(dues)} as your Total Outstanding`}</VynText>
      <View style={styles.buttons}>
        <VynButton
          {...tinted}
          text="Do It Later"
          width={HALF}
          onPress={() => navigation.navigate('Profile')}
        />
        <VynButton text="Pay Now" type={VynButtonTypes.ACTIVE} width={HALF} onPress={pay} />
      </View>
    </>
  );
}

/** Shows the card's credit balance, and the bank account that gets the refund. */
function CreditBalance({ credit }: { credit: number }) {
  const navigation = useNavigation();
  // Three cases matter here. An account is shown as the target of the refund, null asks the
  // customer to choose one, and undefined shows neither, so the customer isn't asked while the
  // answer is unknown.
  const creditAccount = useClosure((state) => state.creditAccount);
  return (
    <>
      <VynText textAlign="left">{`${getMoney(credit)} on this card is yours.`}</VynText>
      {creditAccount && (
        <>
          <VynText textAlign="left">We’ll refund this money to your bank account:</VynText>
          <BankAccountRow {...creditAccount} mask="xxxxxxxx" />
        </>
      )}
      {creditAccount === null && (
        <>
          <VynText textAlign="left">Please choose a bank account for your refund.</VynText>
          <VynButton
            {...tinted}
            text="Choose a bank account"
            width="100%"
            onPress={() => navigation.navigate('MultipleBanks')}
          />
        </>
      )}
    </>
  );
}

/** Step to verify the bank account to which the fixed deposit (FD) is paid out. */
function BankStep() {
  const navigation = useNavigation();
  // Reads the same store as the page, so `isBusy` also blocks these buttons while another action
  // of the store is running.
  const { account, isSkipped, isBusy, skip, verify } = useClosure();
  // Without an account there is nothing to verify, so the whole step is left out.
  if (!account) return null;
  const prove = async () => {
    // No message means there is no result to show, and the customer stays on this step. The focus
    // check keeps a late result from opening over another page.
    const message = await verify();
    if (message && navigation.isFocused()) navigation.navigate('VerificationScreen', { message });
  };
  // Shared by two of the three views below: the verified account and the one still to be
  // confirmed. A verified account takes precedence over a skip, so the pending notice appears only
  // for an unverified one.
  const row = <BankAccountRow {...account} mask="xxxxxxxx" />;
  return (
    <ClosureStep title="Choose Bank Account" icon="account-balance" isDone={account.isForRefund}>
      {account.isForRefund && row}
      {!account.isForRefund && isSkipped && (
        <>
          <VynText fontStyle="bold" textAlign="left">
            Bank Account Verification pending
          </VynText>
          <VynText size="xs" color={THEME.text_body_main} textAlign="left">
            Skipping bank account verification may delay refund of FD(s).
          </VynText>
        </>
      )}
      {!account.isForRefund && !isSkipped && (
        <>
          <VynText textAlign="left">FD amount will be refunded to this account.</VynText>
          {row}
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
            {VERIFY_CONSENT}
          </VynText>
          <View style={styles.buttons}>
            <VynButton {...tinted} text="Skip" disabled={isBusy} width={HALF} onPress={skip} />
            <VynButton
              text="Continue"
              type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
              width={HALF}
              onPress={prove}
            />
          </View>
        </>
      )}
    </ClosureStep>
  );
}

/** Width of each button if two buttons share a row. */
const HALF = '48.5%';

/**
 * Two buttons of 48.5% fill 97% of the row, and `space-between` turns the remaining 3% into the
 * gap between them.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
