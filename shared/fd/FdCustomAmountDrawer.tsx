/*
 * Lets the customer type a deposit amount in a sheet and hands it on in whole rupees. The field
 * keeps the text as typed, while the limit check and `onContinue` both use the value from
 * `wholeRupeesOf`, so the amount that was checked is the amount that is passed on.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { wholeRupeesOf } from '../../core/helpers/money';
import { fdLimitValidator } from '../../core/validators/limits';
import { AmountSheet } from '../../ui/sheets/AmountSheet';

interface FdCustomAmountDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  /** Called with the typed amount in whole rupees, for example "25000". */
  onContinue: (rupees: string) => void;
  fdAmount?: number | string | null;
  bounds: Readonly<{ FD_MINIMUM: number; FD_MAXIMUM: number }>;
  fdText?: string;
}

export function FdCustomAmountDrawer({
  isVisible,
  closeModal,
  onContinue,
  fdAmount,
  bounds,
  fdText,
}: FdCustomAmountDrawerProps) {
  const [typed, setTyped] = useState('');
  // Holds back the error message until the first edit. `canSave` doesn't wait for it, so an
  // invalid starting amount disables the button from the start.
  const [hasTyped, setHasTyped] = useState(false);
  // Fills the field again at each opening. A new `fdAmount` while the sheet is open also replaces
  // the typed text.
  useEffect(() => {
    if (!isVisible) return;
    setTyped(String(fdAmount ?? ''));
    setHasTyped(false);
  }, [isVisible, fdAmount]);

  const { FD_MINIMUM: minLimit, FD_MAXIMUM: maxLimit } = bounds;
  const rupees = wholeRupeesOf(typed);
  const { errMsg } = fdLimitValidator({ limit: rupees, minLimit, maxLimit });
  const change = (text: string) => {
    setTyped(text);
    setHasTyped(true);
  };
  return (
    <AmountSheet
      isModalVisible={isVisible}
      closeModal={closeModal}
      modalHeader="Enter FD Amount"
      modalAmount={typed}
      placeholder="0.00"
      modalSubHeader={fdText}
      changeAmount={change}
      error={(hasTyped && errMsg) || ''}
      canSave={typed !== '' && !errMsg}
      saveText="Continue"
      onSavePress={() => {
        Keyboard.dismiss();
        onContinue(rupees);
      }}
    />
  );
}
