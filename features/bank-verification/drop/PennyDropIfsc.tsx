/*
 * Takes an account number and IFSC and sends ₹1 to the account straight away, without a name to
 * confirm first. The answer of dropPenny or the error passed to fail decides between the result
 * page, a sheet, a toast and another page. The product type, loaded once on opening, decides
 * whether the applicant may go back. Form data survives a lost response through useUnanswered,
 * which is read on mounting and then cleared.
 */
import { useEffect, useState } from 'react';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { getProductType } from '../../../core/helpers/product';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { AccountForm } from '../../../shared/bank-verification/entry/AccountForm';
import { emptyEntry, ifscOf } from '../../../shared/bank-verification/entry/accountEntry';
import type { PennyDrop } from '../../../shared/bank-verification/pennyDrop';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { Screen } from '../../../ui/Screen';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { THEME } from '../../../ui/theme/THEME';
import { HelpWebView } from '../../../ui/web/HelpWebView';
import { ReversePennyContainer } from '../reverse/ReversePennyContainer';
import { useReversePenny } from '../reverse/useReversePenny';
import { DropResult } from './DropResult';
import { dropPenny, logPennyDrop, logPennyPage, NAME_ERROR } from './pennyDrop';
import { forgetUnanswered, useUnanswered } from './useUnanswered';

const page = 'PennyDropIfsc';
type Sheet = 'note' | 'name' | 'help';

/** Lets an applicant verify a bank account with its number and IFSC. */
export default function PennyDropIfsc() {
  // Each new visit number mounts Entry again, which is what makes it read the stored form data.
  return <Entry key={useParams(page)?.visit} />;
}

function Entry() {
  const navigation = useNavigation();
  const reversePenny = useReversePenny(useParams(page));
  // This is an empty entry unless a previous attempt ended without a known result. It has to be
  // read in the initializer, because the effect below clears the store after the first render.
  const [entry, setEntry] = useState(() => useUnanswered.getState().entry);
  const { isBusy, run } = useTask();
  const [isSecured, setIsSecured] = useState(false);
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [result, setResult] = useState<PennyDrop | 'failed' | null>(null);

  useFocusEffect(() => logPennyPage(page));
  useEffect(forgetUnanswered, []);
  // Until the type has arrived, isSecured is false and going back does nothing. SECURED both opens
  // the note and enables the back arrow.
  useEffect(() => {
    getProductType().then(
      (type) => {
        setIsSecured(type === 'SECURED');
        if (type === 'SECURED') setSheet('note');
      },
      // If the card type can't be loaded, the page opens without the note for cards that are secured by a fixed
      // deposit.
      () => {},
    );
  }, []);

  const logSearch = () => {
    analytics.event('Action_SearchForIfsc');
    postHogCapture.tocuhEvent({ action: 'Action_SearchForIfsc', pageName: `Page_${page}` });
  };

  const verify = () =>
    run(async () => {
      try {
        // The backend expects capitals: 'fdrl0001234' from the form is sent as 'FDRL0001234'.
        const account = { bankAccountNo: entry.accNo, bankIfsc: ifscOf(entry.ifsc) };
        const drop = await dropPenny(API_URLS.pennyDropValidateBankAccount, account);
        if (!drop) {
          // The entry is stored before the page is left, so that a return from StatusScreen allows
          // another try with one press.
          useUnanswered.setState({ entry });
          return () => navigation.navigate('StatusScreen');
        }
        // The status is looked at before the name. Status false only shows a toast and keeps the
        // entry for another press. Status true with a matching name shows the receipt; without a
        // match, the form is emptied and the name sheet opens.
        if (!drop.status) toast.show('Please try after some time', 'long');
        else if (drop.nameMatched) {
          logPennyDrop(page, '1', true);
          setResult(drop);
        } else {
          setEntry(emptyEntry);
          setSheet('name');
        }
      } catch (error) {
        return fail(error);
      }
    });
  // Status 412 is handled first, so the entry is still there after the app lock page. Any other
  // error empties the form. Status 500 then opens the failure page and is logged as '2', status
  // 400 shows no toast, and the rest show one.
  const fail = (error: unknown): (() => void) | undefined => {
    const status = httpStatusOf(error);
    if (status === 412) return () => navigation.navigate('PennyDropAppLock');
    setEntry(emptyEntry);
    if (status === 500) {
      logPennyDrop(page, '2', false);
      setResult('failed');
    } else if (status !== 400) showErrorToast(error, {}, 'Please try after some time', 'long');
    return undefined;
  };

  // Returning true marks the press as handled, so the system's back button has no effect of its
  // own even where goBack isn't called.
  const leave = () => {
    if (isSecured) navigation.goBack();
    return true;
  };
  // This comes after all hooks, whose number must not change between renders. Since fail has
  // emptied the entry before setting 'failed', Try again leads to a blank form.
  if (result)
    return (
      <DropResult
        result={result}
        advice="Please check the account number and IFSC. You can also use another bank account in your name."
        onContinue={() => navigation.navigate('StatusScreen')}
        onRetry={() => setResult(null)}
      />
    );

  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      isLoading={isBusy}
      screenBgColor={THEME.bg_primary_background}
    >
      <AccountForm
        header="Verify Bank Account"
        onBack={isSecured ? leave : undefined}
        entry={entry}
        setEntry={setEntry}
        onSearchOpened={logSearch}
        onContinue={verify}
      >
        <ReversePennyContainer penny={reversePenny} />
        <UnderlineButton text="Need help?" onPress={() => setSheet('help')} />
      </AccountForm>
      <InfoSheet
        isVisible={sheet === 'note'}
        onClose={() => setSheet(null)}
        icon="account-balance"
        title="Please Note"
        points={[
          'Make sure your A/C has enough balance for FD!',
          'Netbanking or UPI facility enabled on this Bank A/C',
        ]}
        button="Got It"
      />
      <InfoSheet
        isVisible={sheet === 'name'}
        onClose={() => setSheet(null)}
        icon="person"
        title={NAME_ERROR}
        text="We were unable to match your name against the bank account details you entered. Please retry with the correct bank account which is in your name."
        button="Retry"
      />
      <HelpWebView
        isVisible={sheet === 'help'}
        close={() => setSheet(null)}
        address={API_URLS.onBoardingAssistantPennyDropIfsc}
        mobile={GLOBAL_DATA.mobileNumber}
      />
    </Screen>
  );
}
