import { noSelection } from '../../../shared/upi/linking/linkableAccounts';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { AddAccountBox } from './AddAccountBox';

function openBankList(): void {
  useQuorvelUpi.getState().changeState({ setupUiState: 'ACCOUNT_LINKING' });
  useAccountLinking.getState().changeState({ uiState: 'BANK_SELECTION', selectedAccount: noSelection });
}

/** The ways to an account that isn't in the list. */
export const AddAccountContainer = ({ showRupay = true }: { showRupay?: boolean }) => (
  <>
    {showRupay && <AddAccountBox text="Add RuPay credit card" onPress={openBankList} />}
    <AddAccountBox text="Add bank account" onPress={openBankList} />
  </>
);
