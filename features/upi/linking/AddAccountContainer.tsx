import { useQuorvelUpi } from '../useQuorvelUpi';
import { AddAccountBox } from './AddAccountBox';
import { noSelection } from './linkableAccounts';
import { useAccountLinking } from './useAccountLinking';

interface AddAccountContainerProps {
  showRupay?: boolean;
  showBankAccount?: boolean;
  onRupayLinkPress?: () => void;
}

function openBankList(): void {
  useQuorvelUpi.getState().changeState({ setupUiState: 'ACCOUNT_LINKING' });
  useAccountLinking.getState().changeState({ uiState: 'BANK_SELECTION', selectedAccount: noSelection });
}

/** The ways to an account that isn't in the list. */
export function AddAccountContainer({
  showRupay = true,
  showBankAccount = true,
  onRupayLinkPress,
}: AddAccountContainerProps) {
  const addRupay = () => {
    onRupayLinkPress?.();
    openBankList();
  };
  return (
    <>
      {showRupay && <AddAccountBox text="Add RuPay credit card" onPress={addRupay} />}
      {showBankAccount && <AddAccountBox text="Add bank account" onPress={openBankList} />}
    </>
  );
}
