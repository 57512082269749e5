/*
 * Keeps the typed amount as text, validates it on each render, and hands the parent a parsed
 * number only when the customer confirms. Closing the sheet and showing progress are up to the
 * parent.
 */
import { useState } from 'react';
import { parseAmount } from '../../../../core/helpers/money';
import { subscriptionMaxLimit } from '../../../../core/validators/limits';
import { AmountSheet } from '../../../../ui/sheets/AmountSheet';

interface SetLimitModalProps {
  isVisible: boolean;
  closeModal: () => void;
  onConfirmPress: (rupees: number) => void;
  setLimitLoading: boolean;
  merchant?: string;
}

/** Asks for the highest amount that the merchant can debit at once. */
export function SetLimitModal({
  isVisible,
  closeModal,
  onConfirmPress,
  setLimitLoading,
  merchant,
}: SetLimitModalProps) {
  const [amount, setAmount] = useState('');
  const { isError, errMsg } = subscriptionMaxLimit(amount);
  // An empty field blocks saving but shows no error, so the sheet doesn't open with a complaint.
  // Once something is typed, the validator decides both.
  const isEmpty = amount === '';
  return (
    <AmountSheet
      isModalVisible={isVisible}
      closeModal={closeModal}
      modalHeader="Set Limit"
      fieldLabel={`Set the maximum amount you want to spend on a single transaction${merchant ? ` for ${merchant}` : ''}`}
      modalAmount={amount}
      placeholder="0.00"
      changeAmount={setAmount}
      error={isEmpty ? '' : (errMsg ?? '')}
      canSave={!isEmpty && !isError}
      isLoading={setLimitLoading}
      saveText="Confirm"
      onSavePress={() => onConfirmPress(parseAmount(amount))}
    />
  );
}
