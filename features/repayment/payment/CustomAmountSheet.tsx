import { useEffect, useState } from 'react';
import { parseAmount } from '../../../core/helpers/money';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { checkCustomAmount } from './customAmount';

interface CustomAmountSheetProps {
  isVisible: boolean;
  closeModal: () => void;
  /** Called at each press on "Pay Now" with the typed amount, even if the amount is invalid. */
  onPress: (amount: string) => void;
  /** Called with the typed amount if it is valid. */
  onPay: (amount: string) => void;
}

/** Asks for a custom amount. The field is empty whenever the sheet opens. */
export function CustomAmountSheet({ isVisible, closeModal, onPress, onPay }: CustomAmountSheetProps) {
  const [typed, setTyped] = useState('');
  const [fault, setFault] = useState('');
  useEffect(() => {
    if (!isVisible) return;
    setTyped('');
    setFault('');
  }, [isVisible]);

  const payNow = () => {
    onPress(typed.replace('₹', '').trim());
    const checked = checkCustomAmount(typed);
    if ('fault' in checked) return setFault(checked.fault);
    closeModal();
    onPay(checked.amount);
  };

  return (
    <AmountSheet
      isModalVisible={isVisible}
      closeModal={closeModal}
      icon={<RoundIcon name="edit" />}
      modalHeader="Pay Custom Amount"
      fieldLabel="Paying Amount"
      modalAmount={typed}
      placeholder="0"
      changeAmount={(text) => {
        setTyped(text);
        setFault('');
      }}
      error={fault}
      saveText="Pay Now"
      canSave={typed !== '' && parseAmount(typed) !== 0}
      onSavePress={payNow}
    />
  );
}
