/*
 * Shows the view that belongs to the current step of account linking. The step is `uiState` in the
 * linking store: the effect sets the first step, later store changes move it on, and the screen
 * looks up the matching component.
 */
import type { ComponentType } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { type ProcessType, processTypes, type UiState } from '../../../shared/upi/bridge/upiEnums';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { BankList } from '../banks/BankList';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';
import { AccountContent } from './AccountContent';
import { AccountsWithoutQuorvel } from './AccountsWithoutQuorvel';
import { AddAccountList } from './AddAccountList';

const Loading = () => <Loader {...useAccountLinking((state) => state.loaderData)} />;

function Failed() {
  const { errorMessage, retry } = useAccountLinking();
  return (
    <StepFailed
      title="Unable to Fetch Bank Accounts"
      subTitle={errorMessage}
      actionButton={{ text: 'Retry Verification', onPress: retry }}
    />
  );
}

/**
 * A state without an entry here renders nothing, so a new step needs its own entry.
 */
const views: Partial<Record<UiState, ComponentType>> = {
  LOADING: Loading,
  ACCOUNTS_WITH_QUORVEL: AccountContent,
  ACCOUNTS_WITHOUT_QUORVEL: AccountsWithoutQuorvel,
  BANK_SELECTION: BankList,
  ACCOUNT_LIST: AddAccountList,
  ERROR: Failed,
};

/**
 * Lets the customer choose the account to link to UPI. During a payment, the page starts with the bank list, because
 * the customer wants to add an account.
 */
export function AccountLinkingScreen({ processType = processTypes.SETUP }: { processType?: ProcessType }) {
  const uiState = useAccountLinking((state) => state.uiState);
  useFocusEffect(() => {
    // The actions are read from the store inside the effect, so the screen itself subscribes to
    // `uiState` alone.
    const { startAccountLinking, changeState } = useAccountLinking.getState();
    if (processType === processTypes.SETUP) startAccountLinking();
    else changeState({ uiState: 'BANK_SELECTION' });
  });
  // The name must start with a capital letter, because JSX treats a lowercase tag as a built-in
  // element. It isn't React Native's `View`.
  const View = views[uiState];
  return View ? <View /> : null;
}
