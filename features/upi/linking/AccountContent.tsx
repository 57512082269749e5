import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { AccountsQuorvel } from './AccountsQuorvel';
import { AddAccountContainer } from './AddAccountContainer';
import { ConfirmAccountButton } from './ConfirmAccountButton';
import { confirmAccount } from './confirmAccount';

/** The card's own account has been found, and is chosen until the customer says otherwise. */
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
