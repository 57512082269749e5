import { useState } from 'react';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { TOO_LITTLE, typedAmount } from '../budget/typedAmount';

/** A limit that is asked for. */
export interface AskedAmount {
  heading: string;
  /** Hears whole rupees. */
  onConfirm: (rupees: string) => void;
}

interface BudgetAmountSheetProps {
  /** Undefined closes the sheet. */
  asked: AskedAmount | undefined;
  close: () => void;
}

/** Asks for a limit. Each opening begins without an amount. */
export function BudgetAmountSheet({ asked, close }: BudgetAmountSheetProps) {
  const shown = useLastNonNull(asked ?? null);
  const [typed, setTyped] = useState<{ for?: AskedAmount; amount: string; error: string }>();
  const { amount, error } = typed?.for === asked && typed ? typed : { amount: '', error: '' };
  const save = () => {
    const rupees = wholeRupeesOf(amount);
    if (Number(rupees) < 1) return setTyped({ for: asked, amount, error: TOO_LITTLE });
    close();
    asked?.onConfirm(rupees);
  };
  return (
    <AmountSheet
      isModalVisible={asked !== undefined}
      closeModal={close}
      modalHeader={shown?.heading}
      modalAmount={amount}
      changeAmount={(text) => setTyped({ for: asked, amount: typedAmount(text, amount), error: '' })}
      error={error}
      onSavePress={save}
    />
  );
}
