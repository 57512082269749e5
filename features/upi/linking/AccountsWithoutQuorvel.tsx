/*
 * Builds the page for choosing an account when there is no Quorvel card to offer. The accounts and
 * the selection come from the linking store, and each row writes its choice back there.
 */
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { ListHeader } from '../../../ui/placeholders/ListHeader';
import { AccountPage } from './AccountPage';
import { AccountSelector } from './AccountSelector';
import { AddAccountContainer } from './AddAccountContainer';
import { ConfirmAccountButton } from './ConfirmAccountButton';
import { confirmAccount } from './confirmAccount';

/** Lists the accounts that are already linked, with buttons to add another account. */
export function AccountsWithoutQuorvel() {
  const { otherAccounts, selectedAccount, changeState } = useAccountLinking();
  // `AddAccountContainer` gets no props here, so it also offers the RuPay credit card. It sits in
  // the scrolling part, below the accounts.
  return (
    <AccountPage confirmBtn={() => <ConfirmAccountButton onPress={confirmAccount} />}>
      <ListHeader header="Choose an account & link to UPI" />
      {otherAccounts.map((account, index) => (
        <AccountSelector
          key={`${account.vpa}_${account.account.referenceId}`}
          account={account}
          index={index}
          selectedAccount={selectedAccount}
          changeState={changeState}
        />
      ))}
      <AddAccountContainer />
    </AccountPage>
  );
}
