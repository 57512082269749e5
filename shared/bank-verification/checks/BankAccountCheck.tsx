/*
 * Switches between the form for a bank account and the page with the verification's result.
 * `verify` hands an asynchronous task to `check`, and the task turns the backend's proof or an
 * error into a finding. Once `useAccountCheck` returns a finding, the result page replaces the
 * form. Outcomes without a finding leave the customer on the form.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { AccountForm } from '../entry/AccountForm';
import { emptyEntry, ifscOf } from '../entry/accountEntry';
import { type AccountProof, proveAccount } from '../proveAccount';
import { type AccountCheckProps, WHAT_HAPPENS } from './AccountCheck';
import { CheckResultPage, type Finding } from './CheckResultPage';
import { showCheckErrorToast, useAccountCheck } from './useAccountCheck';

/** Lets the customer enter a bank account, verifies who owns the account, and shows the result. */
export function BankAccountCheck(props: AccountCheckProps) {
  const { title, feature, landlordId, log, isListed } = props;
  const navigation = useNavigation();
  const [entry, setEntry] = useState(emptyEntry);
  const { isBusy, finding, check, goOn } = useAccountCheck(props);
  const isOwn = landlordId === undefined;

  const findingOf = ({ status, nameMatched, accountHolderName }: AccountProof): Finding | undefined => {
    // For the customer's own account, a matching name is sufficient. For a landlord's account, `status` must be true
    // too.
    if (!isOwn && !status) {
      toast.show('Please try after some time', 'long');
      return undefined;
    }
    const result = nameMatched ? 'verified' : 'otherName';
    log(result);
    return { result, accountHolderName };
  };
  // Chooses the outcome by HTTP status. 412 opens the "locked" page, and 500 logs "failed", shows
  // a toast and opens the "failed" page. Another status such as 503 logs and shows a toast but
  // keeps the form, 400 does neither, and an error without a status only shows a toast.
  const failureOf = (error: unknown): Finding | undefined => {
    const status = httpStatusOf(error);
    if (status === 412) return { result: 'locked' };
    if (status !== undefined && status !== 400) log('failed');
    if (status === 500) return { result: 'failed' };
    if (status !== 400) showCheckErrorToast(error);
    return undefined;
  };

  const verify = () => {
    log('verify');
    check(async () => {
      const account = { accountNumber: entry.accNo, ifscCode: ifscOf(entry.ifsc), feature, id: landlordId };
      try {
        const proof = await proveAccount(account, () => isListed(entry.accNo));
        const found = proof && findingOf(proof);
        // Without a finding, the entry stays, so the customer can try a landlord's account again
        // without retyping it.
        if (found) setEntry(emptyEntry);
        return found;
      } catch (error) {
        // Has to come before `setEntry` and `failureOf`, so that an expired session neither clears
        // the entry nor counts as a failed verification.
        if (isSessionExpired(error)) return undefined;
        setEntry(emptyEntry);
        return failureOf(error);
      }
    });
  };

  if (finding) return <CheckResultPage {...finding} what="bank account" isOwn={isOwn} onPress={goOn} />;
  return (
    <Screen navigation={navigation} isLoading={isBusy} screenBgColor={THEME.bg_primary_background}>
      <AccountForm
        header={title}
        subtitle={WHAT_HAPPENS}
        onBack={navigation.goBack}
        entry={entry}
        setEntry={setEntry}
        onSearchOpened={() => log('search')}
        onContinue={verify}
      />
    </Screen>
  );
}
