/*
 * Lets the customer pick one of the accounts found at a bank, then moves the setup to the UPI PIN.
 * The customer can also go back to the bank list, and that is the sole way on if the bank has no
 * account.
 */
import { noSelection } from '../../../shared/upi/linking/linkableAccounts';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { THEME } from '../../../ui/theme/THEME';
import { StepFailed } from '../setup/StepFailed';
import { AccountPage } from './AccountPage';
import { AccountSelector } from './AccountSelector';
import { ConfirmAccountButton } from './ConfirmAccountButton';

const openPinStep = () => useQuorvelUpi.getState().changeState({ setupUiState: 'PIN_SET' });
/**
 * The selection must go too, because its index would point to a different account in the next
 * bank's list.
 */
const chooseBank = () =>
  useAccountLinking.getState().changeState({ uiState: 'BANK_SELECTION', selectedAccount: noSelection });

/** Lists the customer's accounts at the selected bank. */
export function AddAccountList() {
  const { otherAccounts, selectedAccount, changeState } = useAccountLinking();
  // Without this case, the page would show no accounts above a button that can't become active.
  if (otherAccounts.length === 0)
    return (
      <StepFailed
        title="No accounts found"
        subTitle="We found no account at this bank with your registered mobile number."
        actionButton={{ text: 'Choose another bank', onPress: chooseBank }}
      />
    );
  // The button stays inactive while the selection's type is null. An account without a
  // `referenceId` uses its position as the key.
  return (
    <AccountPage
      confirmBtn={() => (
        <ConfirmAccountButton text="Confirm" selectedAccount={selectedAccount} onPress={openPinStep} />
      )}
    >
      {otherAccounts.map((account, index) => (
        <AccountSelector
          key={account.account.referenceId ?? index}
          account={account}
          index={index}
          selectedAccount={selectedAccount}
          changeState={changeState}
        />
      ))}
      <UnderlineButton text="Choose another bank" color={THEME.waitlist_blue} onPress={chooseBank} />
    </AccountPage>
  );
}
