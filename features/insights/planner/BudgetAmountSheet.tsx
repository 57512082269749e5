import { useState } from 'react';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { TOO_LITTLE, typedAmount } from '../budget/typedAmount';

/** Limit that the customer is entering in the sheet. */
export interface AskedAmount {
  heading: string;
  /** Called with the typed amount in whole rupees, such as "45000". */
  onConfirm: (rupees: string) => void;
}

interface BudgetAmountSheetProps {
  /** The sheet is hidden while `asked` is undefined. */
  asked: AskedAmount | undefined;
  close: () => void;
}

/** Lets the customer enter the amount of a budget limit. The field is empty each time the sheet opens. */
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
