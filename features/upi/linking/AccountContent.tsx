import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { AccountsQuorvel } from './AccountsQuorvel';
import { AddAccountContainer } from './AddAccountContainer';
import { ConfirmAccountButton } from './ConfirmAccountButton';
import { confirmAccount } from './confirmAccount';

/**
 * Lists the customer's accounts, with their Quorvel card selected by default. Renders nothing if the card's account
 * wasn't found.
 */
export function AccountContent() {
  const { quorvelAccount, selectedAccount, otherAccounts, changeState } = useAccountLinking();
  if (!quorvelAccount.account) return null;
  return (
    <AccountsQuorvel
      quorvelAccount={quorvelAccount.account}
      otherAccounts={otherAccounts}
      selectedAccount={selectedAccount}
      changeState={changeState}
      confirmBtn={() => <ConfirmAccountButton selectedAccount={selectedAccount} onPress={confirmAccount} />}
    >
      <AddAccountContainer showRupay={false} />
    </AccountsQuorvel>
  );
}
