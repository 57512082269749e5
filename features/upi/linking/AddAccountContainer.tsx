/*
 * Offers one or two rows that both open the bank list.
 */
import { noSelection } from '../../../shared/upi/linking/linkableAccounts';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { ActionRow } from '../../../ui/boxes/ActionRow';

function openBankList(): void {
  // Two stores work together: this one picks the setup step, and the linking store picks the view
  // within it. The selection is cleared because its index belongs to the current list.
  useQuorvelUpi.getState().changeState({ setupUiState: 'ACCOUNT_LINKING' });
  useAccountLinking.getState().changeState({ uiState: 'BANK_SELECTION', selectedAccount: noSelection });
}

export const AddAccountContainer = ({ showRupay = true }: { showRupay?: boolean }) => (
  <>
    {showRupay && <ActionRow icon="add" title="Add RuPay credit card" onPress={openBankList} />}
    <ActionRow icon="add" title="Add bank account" onPress={openBankList} />
  </>
);
