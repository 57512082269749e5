/*
 * Renders one account as a radio option. It keeps no state of its own: the checkmark is derived
 * from the shared selection, and a press replaces that selection through `changeState`.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AccountSelection, LinkableAccount } from '../../../shared/upi/linking/linkableAccounts';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { Account } from './Account';

export interface SelectionProps {
  selectedAccount: AccountSelection;
  changeState: (change: { selectedAccount: AccountSelection }) => void;
}

interface AccountSelectorProps extends SelectionProps {
  account: LinkableAccount;
  /**
   * Position in the list of other accounts. The selection stores this number and not the account,
   * so it's only valid for the list it was made from.
   */
  index: number;
  /** Reason why the account can't be chosen. */
  refusal?: string;
}

export function AccountSelector({
  account,
  index,
  selectedAccount,
  changeState,
  refusal,
}: AccountSelectorProps) {
  // With `{ type: 'OTHER', index: 1 }`, only the second row is checked.
  const isChecked = selectedAccount.type === 'OTHER' && selectedAccount.index === index;
  const choose = () => {
    EventLogger.actionEvent({
      pageName: 'AccountLinking',
      accountType: 'OTHER',
      action: 'UPI_Account_Selected',
    });
    changeState({ selectedAccount: { type: 'OTHER', index } });
  };
  return (
    <Account
      account={account}
      role="radio"
      state={{ checked: isChecked }}
      onPress={choose}
      refusal={refusal}
      leftComp={!refusal && <CheckBox isChecked={isChecked} checkType={CHECK_TYPES.CHECK} hasBorder />}
    />
  );
}
