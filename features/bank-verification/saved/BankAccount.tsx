/*
 * Takes the details of a bank account, has them checked by `addAccount`, and shows either the form
 * or a result in its place. `result` decides which of them is rendered, while `entry` keeps the
 * typed details across both. After a success, the request that selects the account for refunds
 * starts in the background, and the Continue button waits for it before it leaves the page. The
 * route parameter `redirectTo` changes the texts, the refund feature and the page that follows.
 * Adding and continuing share one task, so `isBusy` covers both.
 */
import { useEffect, useState } from 'react';
import { getMaskedNumber } from '../../../core/helpers/getMaskedNumber';
import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import { showToast } from '../../../core/logging/showToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { AccountForm } from '../../../shared/bank-verification/entry/AccountForm';
import { emptyEntry } from '../../../shared/bank-verification/entry/accountEntry';
import { payBackTo } from '../../../shared/bank-verification/savedAccounts';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { ResultPage } from '../../../ui/ResultPage';
import { Screen } from '../../../ui/Screen';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { type Addition, addAccount } from './addAccount';

const pageName = 'BankAccount';

/**
 * `REFUND` applies whenever `redirectTo` is set, whatever the product type is. The other two are
 * chosen by product type.
 */
const texts = {
  SECURED: {
    header: 'Verify Bank Account',
    subtitle: 'Enter details of your savings account that has sufficient funds to create the FD',
  },
  UNSECURED: {
    header: 'Verify Bank Details',
    subtitle: 'We will deposit ₹1 in your account to verify your identity for KYC',
  },
  /** Texts for a customer who closes or replaces their card. */
  REFUND: {
    header: 'Verify Bank Account',
    subtitle: 'Enter the account that will get your fixed deposit (FD) money when your card is closed',
  },
};

type Result = 'form' | 'verified' | 'failed' | 'otherName';

/**
 * The keys must match the values of `Result` other than "form" and "verified", because the page
 * looks up its texts with `failures[result]`.
 */
const failures = {
  failed: {
    title: 'Failed to add account',
    text: 'Something went wrong while adding bank account. Please try adding another account.',
  },
  otherName: {
    title: 'Name on account did not match',
    text: 'Please make sure you are primary account holder for the bank account',
  },
};

/** Lets a card holder add a bank account. Refunds go to the new account, unless the customer deselects this. */
export default function BankAccount() {
  const navigation = useNavigation();
  // The page can be opened without parameters. `isNewAccount` is then true, which locks the refund
  // checkbox in its checked state.
  const { isNewAccount = true, redirectTo } = useParams('BankAccount') ?? {};
  const [entry, setEntry] = useState(emptyEntry);
  // False until the product type is known, so a secured customer may briefly see the UNSECURED
  // texts.
  const [isSecured, setIsSecured] = useState(false);
  // Counts only if `isNewAccount` is false. Every use of it is combined with `|| isNewAccount`.
  const [paysBack, setPaysBack] = useState(true);
  const { isBusy, run } = useTask();
  const [showsNote, setShowsNote] = useState(false);
  const [result, setResult] = useState<Result>('form');
  /**
   * Request that selects the new account for refunds. The request may still run while the result is shown, so the next
   * page waits for it.
   */
  const [marking, setMarking] = useState<Promise<unknown>>();

  useFocusEffect(() => EventLogger.pageEvent({ pageName }));
  // Runs once when the page opens. If the product type can't be determined, the error is ignored
  // and the page keeps the UNSECURED texts.
  useEffect(() => {
    getProductType().then(
      (type) => setIsSecured(type === 'SECURED'),
      () => {},
    );
  }, []);

  /**
   * True if the customer closes the card or moves to another one. The fixed deposit of the card is then paid out to
   * this bank account.
   */
  const isForDeposit = redirectTo !== undefined;
  // Only DeleteAccountInitiate uses "SCCA". With OutstandingStatusBeforeMigration the feature is
  // "ECRA", as without `redirectTo`, but the toast still speaks of FD money because `isForDeposit`
  // is true. No toast appears if `payBackTo` gives a falsy result.
  const mark = async (uid: string) => {
    const feature = redirectTo === 'DeleteAccountInitiate' ? 'SCCA' : 'ECRA';
    if (await payBackTo(uid, feature, { caller: { pageName, methodName: 'enableBankFeatureCall' } }))
      showToast(
        isForDeposit
          ? 'Your FD money will be sent to this bank account'
          : 'We have enabled excess credit refund to this bank account',
      );
  };

  // Status 412 returns a function that opens the lock page, in the way `goOn` returns its
  // navigation to `run`. All other refusals stay on this page.
  const add = () =>
    run(async () => {
      // If this gives undefined, none of the branches below applies: the form stays open and keeps
      // what the customer typed.
      const addition = await addAccount(entry);
      if (addition?.is === 'added') {
        EventLogger.actionEvent({ action: 'AccountAdditionSuccess', pageName });
        // The request isn't awaited here, so the success page appears at once. Its promise is
        // stored for `goOn`. `entry` isn't cleared after a success, because the success page shows
        // the masked account number from it.
        if (paysBack || isNewAccount) setMarking(mark(addition.uid));
        setResult('verified');
      } else if (addition?.is === 'refused' && addition.status === 412)
        return () => navigation.navigate('PennyDropAppLock', { isCardHolder: true });
      else if (addition) refuse(addition);
    });
  // Clears the form after every refusal, also when only a toast is shown. "otherName" is handled
  // first, and the remaining refusals are told apart by `status`: 400 and 500 show the failure
  // page, 406 says that the account exists, and any other status asks the customer to try later.
  const refuse = (addition: Exclude<Addition, { is: 'added' }>) => {
    setEntry(emptyEntry);
    if (addition.is === 'otherName') return setResult('otherName');
    const { status } = addition;
    if (status === 400 || status === 500) setResult('failed');
    else
      toast.show(status === 406 ? 'Account has already been added!' : 'Please try after some time', 'long');
  };

  const goOn = () =>
    run(async () => {
      // `marking` is undefined if the customer deselected refunds, and the wait then ends
      // immediately.
      await marking;
      // `replace` takes this page out of the history, so going back from the page in `redirectTo`
      // doesn't lead to the finished form.
      return () => (redirectTo ? navigation.replace(redirectTo) : navigation.navigate('Profile'));
    });
  /**
   * Ignores the back button while the account is being added. Otherwise the customer could return to a list of accounts
   * that doesn't contain the new account yet.
   */
  const leave = () => {
    if (!isBusy) navigation.goBack();
    // True marks the press as handled even if it was ignored, so that the system doesn't go back
    // by itself.
    return true;
  };

  // The results are rendered by this component instead of being separate routes, so the state
  // survives. These returns must stay below all hooks, because React needs the same hooks in each
  // render.
  if (result === 'verified')
    return (
      <ResultPage
        isGood
        title="Bank Account Verified Successfully"
        text={`We have deposited Re 1 to your account ${getMaskedNumber(entry.accNo, { mask: 'xxxx' })}`}
        button="Continue"
        onPress={goOn}
        onBackPress={leave}
        isLoading={isBusy}
      />
    );
  // "Add Account" only switches back to the form, which `refuse` has already emptied.
  if (result !== 'form')
    return (
      <ResultPage
        isGood={false}
        {...failures[result]}
        button="Add Account"
        onPress={() => setResult('form')}
        onBackPress={leave}
      />
    );

  // True for a secured customer who opened the page without `redirectTo`. Such a customer funds
  // the FD from this account, so the note about the balance is offered.
  const paysDeposit = isSecured && !isForDeposit;
  // `isForDeposit` is tested first. For example, a SECURED customer who comes from
  // DeleteAccountInitiate gets the REFUND texts, not the SECURED ones.
  const { header, subtitle } = texts[isForDeposit ? 'REFUND' : isSecured ? 'SECURED' : 'UNSECURED'];
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      isLoading={isBusy}
      screenBgColor={THEME.bg_primary_background}
    >
      <AccountForm
        header={header}
        subtitle={subtitle}
        onBack={leave}
        entry={entry}
        setEntry={setEntry}
        onSearchOpened={() => EventLogger.actionEvent({ action: 'accSearchIfscTap', pageName })}
        onContinue={add}
      >
        <CheckBoxContainer
          text={
            isForDeposit
              ? 'Send my FD money to this bank account'
              : 'Refund excess amount in the credit card to this bank account'
          }
          isChecked={paysBack || isNewAccount}
          onChecked={(isChecked) => {
            // Each tap is logged, even if `isNewAccount` keeps the box checked and the tap changes
            // nothing.
            EventLogger.actionEvent({ action: 'CheckboxTapped', pageName });
            if (!isNewAccount) setPaysBack(isChecked);
          }}
          width={DIMENSIONS.CONTAINER_WIDTH}
        />
        {paysDeposit && (
          <UnderlineButton text="Read this before you add an account" onPress={() => setShowsNote(true)} />
        )}
      </AccountForm>
      <InfoSheet
        isVisible={showsNote}
        onClose={() => setShowsNote(false)}
        icon="account-balance"
        title="Please Note"
        points={[
          'Money for FD will be debited from this account.',
          'Make sure your A/C has enough balance for FD!',
          'Netbanking or UPI facility enabled on this Bank A/C',
        ]}
        button="Got It"
      />
    </Screen>
  );
}
