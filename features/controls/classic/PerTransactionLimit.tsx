import { useEffect, useState } from 'react';
import { useObserved } from '../../../core/records/observable';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { getMoney } from '../../../ui/money/getMoney';
import { useLast } from '../../../ui/sheets/useLast';
import { AmountSheet } from '../AmountSheet';
import { NO_AMOUNT, wholeRupees } from '../limits';
import { CardToggleLoader } from '../myControls/loaders';
import { EditIcon } from '../myControls/rowEnds';
import { ControlBarIcon, ToggleControlBar } from '../myControls/ToggleControlBar';
import { CardControlsState } from './CardControlsState';
import { getVelocities, limitErrorOf, updatePerTransactionLimit } from './perTransactionLimit';

/** How much one payment may be. Nothing when it can't be read. */
export function PerTransactionLimit() {
  const limit = useObserved(() => CardControlsState.perTransactionLimit[0]);
  const [state, setState] = useState<'LOADING' | 'SHOWN' | 'HIDDEN'>('LOADING');
  /** As it is typed; null while the sheet is closed. */
  const [amount, setAmount] = useState<string | null>(null);
  const shown = useLast(amount) ?? '';
  const [isSaving, setIsSaving] = useState(false);

  useEffect(() => {
    let isOpen = true;
    getVelocities().then((isRead) => isOpen && setState(isRead ? 'SHOWN' : 'HIDDEN'));
    return () => {
      isOpen = false;
    };
  }, []);

  if (state === 'LOADING') return <CardToggleLoader />;
  if (state === 'HIDDEN' || limit === null) return null;

  const whole = Math.trunc(limit);
  const save = async () => {
    if (!Number(amount)) return toast.show(NO_AMOUNT, 'short');
    setIsSaving(true);
    await updatePerTransactionLimit(Number(amount));
    setIsSaving(false);
    setAmount(null);
  };
  return (
    <>
      <ToggleControlBar
        header="Per Txn Limit"
        icon={<ControlBarIcon id="Rupee" />}
        centerComp={getMoney(whole)}
        leftComp={
          <EditIcon label="Change the per transaction limit" onPress={() => setAmount(String(whole))} />
        }
      />
      <AmountSheet
        isModalVisible={amount !== null}
        closeModal={() => !isSaving && setAmount(null)}
        modalHeader="Set Per Transaction Limit"
        modalSubHeader="It counts for all payments, at home and abroad."
        modalAmount={shown}
        changeAmount={(typed) => setAmount(wholeRupees(typed))}
        error={limitErrorOf(shown, GLOBAL_DATA.cardLimit[0])}
        isLoading={isSaving}
        onSavePress={save}
      />
    </>
  );
}
