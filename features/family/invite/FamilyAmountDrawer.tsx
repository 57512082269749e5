/*
 * Wraps AmountSheet with the state and the checks for a typed limit. The text is formatted on each
 * change, checked against the minimum and the customer's own limit, and handed to `onContinue` as
 * a number of rupees.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { formatAmountInput, wholeRupeesOf } from '../../../core/helpers/money';
import { familyLimitValidator } from '../../../core/validators/limits';
import { AmountSheet } from '../../../ui/sheets/AmountSheet';
import { familyLimits } from '../familyLimits';

interface FamilyAmountDrawerProps {
  isVisible: boolean;
  /** Customer's own credit limit, in rupees. A family member can't get a higher limit. */
  cardLimit: number;
  onContinue: (rupees: number) => void;
  closeModal: () => void;
}

const { MINIMUM_LIMIT: minLimit } = familyLimits.limits;

/** Lets the customer type a monthly limit that isn't among the suggested limits. */
export function FamilyAmountDrawer({
  isVisible,
  cardLimit: maxLimit,
  onContinue,
  closeModal,
}: FamilyAmountDrawerProps) {
  // Formatted text as shown in the field, not a number. `wholeRupeesOf` has to convert it before
  // it is checked or passed on.
  const [typed, setTyped] = useState('');
  // Clears the amount on each opening, because the component can stay mounted while the sheet is
  // hidden.
  useEffect(() => {
    if (isVisible) setTyped('');
  }, [isVisible]);
  const { errMsg } = familyLimitValidator({ limit: wholeRupeesOf(typed), minLimit, maxLimit });
  return (
    <AmountSheet
      isModalVisible={isVisible}
      closeModal={closeModal}
      modalHeader="Enter Monthly Limit"
      modalAmount={typed}
      changeAmount={(text) => setTyped(formatAmountInput(text, typed))}
      error={(typed && errMsg) || ''}
      canSave={typed !== '' && !errMsg}
      saveText="Continue"
      onSavePress={() => {
        Keyboard.dismiss();
        onContinue(Number(wholeRupeesOf(typed)));
      }}
    />
  );
}
