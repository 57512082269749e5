/*
 * Shows a family member's monthly limit and lets the customer enter a new one in a sheet. The
 * sheet's text is kept in `typed`; each edit is formatted and then checked against the customer's
 * own credit limit. Saving passes whole rupees to changeLimit through useSheetChange, and the
 * sheet closes once that succeeds.
 */
import { useState } from 'react';
import { formatAmountInput, wholeRupeesOf } from '../../../core/helpers/money';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { checkLimit } from '../../../shared/controls/limits';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';

/** Maximum monthly limit for the family member in rupees, if the customer's own credit limit is unknown. */
const MOST_WHILE_UNKNOWN = 5000;

interface MonthlyLimitControlProps {
  value: number | undefined;
  changeLimit: (rupees: number) => Promise<void>;
}

export function MonthlyLimitControl({ value = 0, changeLimit }: MonthlyLimitControlProps) {
  // Only null and undefined lead to the fallback, so a credit limit of 0 stays 0.
  const most = useSession((data) => data.cardLimit[0]) ?? MOST_WHILE_UNKNOWN;
  const [isOpen, setIsOpen] = useState(false);
  const [typed, setTyped] = useState('');
  const { isBusy, run, forget } = useSheetChange();
  // An empty field yields '' instead of a check result, so a freshly opened sheet shows no error.
  const error = typed && checkLimit(wholeRupeesOf(typed), { most });

  const close = () => {
    forget();
    setIsOpen(false);
    setTyped('');
  };
  const save = async () => {
    // If run gives a falsy result, the sheet stays open and keeps the typed amount for another
    // attempt.
    if (await run(() => changeLimit(Number(wholeRupeesOf(typed))))) close();
  };
  return (
    <>
      <ToggleControlBar
        header="Monthly Spends Limit"
        icon={<ControlBarIcon id="Rupee" />}
        centerComp={getMoney(value, true)}
        leftComp={<VynButton text="Change Limit" width="auto" height={36} onPress={() => setIsOpen(true)} />}
      />
      <AmountSheet
        isModalVisible={isOpen}
        closeModal={close}
        modalHeader="Set Monthly Spends Limit"
        fieldLabel={`Current limit: ${getMoney(value, true)} a month`}
        modalAmount={typed}
        changeAmount={(text) => setTyped(formatAmountInput(text, typed))}
        error={error}
        canSave={typed !== ''}
        isLoading={isBusy}
        onSavePress={save}
      />
    </>
  );
}
