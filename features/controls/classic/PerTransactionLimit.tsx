/*
 * Shows the limit for a single payment and lets the customer change it in a sheet. The amount
 * typed is the only state of the sheet: null means closed, and a string, even an empty one, means
 * open. Saving checks the amount first, then sends it, and reports the outcome in a toast.
 */
import { useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { changeToIndianCommaCurrency, wholeRupeesOf } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { limits, refetch } from '../../../shared/controls/cardQueries';
import { changeLimits } from '../../../shared/controls/changeCard';
import { checkLimit } from '../../../shared/controls/limits';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { getMoney } from '../../../ui/money/getMoney';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { CardToggleLoader } from '../myControls/loaders';
import { EditIcon } from '../myControls/rowEnds';
import { limitOfEach } from './shownLimits';

async function save(amountLimit: number): Promise<void> {
  // If `isInForce` is neither true nor false, no toast is shown here, because neither success nor
  // failure can be claimed.
  const { isInForce, error } = await changeLimits({ amountLimit });
  if (isInForce) {
    const amount = changeToIndianCommaCurrency(amountLimit);
    showToast(`Limit is updated to ₹ ${amount} for domestic & international payments`);
  } else if (isInForce === false) {
    sendErrorToFirebase(`Error in upadteLimitAuthControls in QuorvelControls, ${error}`);
    showErrorToast(error, { 500: 'Service Unavailable' }, 'Error in Service');
  }
}

export function PerTransactionLimit() {
  const { data, hasFailed } = limits.useData();
  // Re-renders when the credit limit changes, because the page shows the credit limit if no transaction limit is set.
  useSession((session) => session.cardLimit[0]);
  /** Amount as typed by the customer. Null if the sheet is closed. */
  const [amount, setAmount] = useState<string | null>(null);
  // Keeps the last amount after the state has become null, so the sheet doesn't turn empty while
  // it closes.
  const shown = useLastNonNull(amount) ?? '';
  const rupees = wholeRupeesOf(shown);
  const { isBusy, run, forget } = useSheetChange();
  useFocusEffect(() => void refetch(limits));

  const limit = data && limitOfEach(data);
  // Null hides the row, while undefined means that the limits are still loading and shows the
  // placeholder. Both returns have to stay below the hooks, which React needs in the same order on
  // each render.
  if (hasFailed || limit === null) return null;
  if (limit === undefined) return <CardToggleLoader />;

  // The sheet starts with whole rupees. A limit of 0 becomes an empty field and not "0", and an
  // empty field shows no error until the customer saves.
  const whole = Math.trunc(limit);
  const close = () => {
    forget();
    setAmount(null);
  };
  // An invalid amount only causes a toast, and the sheet stays open without a request. `save`
  // returns nothing, so whether the sheet closes depends on `run` and not on whether the new limit
  // was accepted.
  const confirm = async () => {
    const error = checkLimit(rupees);
    if (error) showToast(error);
    else if (await run(() => save(Number(rupees)))) close();
  };
  return (
    <>
      <ToggleControlBar
        header="Per Txn Limit"
        icon={<ControlBarIcon id="Rupee" />}
        centerComp={getMoney(whole)}
        leftComp={
          <EditIcon label="Change the per transaction limit" onPress={() => setAmount(String(whole || ''))} />
        }
      />
      <AmountSheet
        isModalVisible={amount !== null}
        closeModal={close}
        modalHeader="Set Per Transaction Limit"
        modalSubHeader="This limit applies to each payment, in India and abroad."
        modalAmount={shown}
        changeAmount={setAmount}
        error={shown && checkLimit(rupees)}
        isLoading={isBusy}
        onSavePress={confirm}
      />
    </>
  );
}
