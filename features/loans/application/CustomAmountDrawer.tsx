import { useState } from 'react';
import { Keyboard } from 'react-native';
import { parseAmount } from '../../../core/helpers/money';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';

interface CustomAmountDrawerProps {
  isVisible: boolean;
  least: number;
  most: number;
  closeModal: () => void;
  /** Called with a whole amount in rupees between `least` and `most`. */
  onContinue: (amount: number) => void;
}

export function CustomAmountDrawer({
  isVisible,
  least,
  most,
  closeModal,
  onContinue,
}: CustomAmountDrawerProps) {
  /** Null until the customer types something. */
  const [typed, setTyped] = useState<string | null>(null);
  // Removes the paise before the validation, because loans are in whole rupees.
  const amount = Math.trunc(parseAmount(typed ?? ''));
  const isPossible = amount > 0 && amount >= least && amount <= most;
  return (
    <AmountSheet
      isModalVisible={isVisible}
      closeModal={closeModal}
      modalHeader="Enter an amount"
      fieldLabel="Amount"
      modalAmount={typed ?? ''}
      placeholder="0.00"
      changeAmount={setTyped}
      error={typed === null || isPossible ? '' : `Min limit is ${least} & max limit is ${most}`}
      canSave={isPossible}
      saveText="Continue"
      onSavePress={() => {
        Keyboard.dismiss();
        onContinue(amount);
      }}
    />
  );
}
