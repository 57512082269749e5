import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import {
  addressScoreStrength,
  checkAddressValidation,
  line1Validator,
  line2Validator,
  line3Validator,
  pinCodeValidator,
} from '../../../core/validators/address';
import { type Checks, useForm } from '../../../ui/forms/useForm';
import { createDraft } from '../drafts';
import { getAddressScoreInfo } from './getAddressScoreInfo';

export interface TypedAddress {
  line1: string;
  line2: string;
  line3: string;
  pinCode: string;
}
export const emptyAddress: TypedAddress = { line1: '', line2: '', line3: '', pinCode: '' };

/** Draft of a new delivery address, stored until the address is sent. */
export const newAddress = createDraft('newAddress', emptyAddress);

export const addressChecks: Checks<TypedAddress> = {
  line1: ({ line1 }) => line1Validator(line1),
  line2: ({ line2 }) => line2Validator(line2),
  line3: ({ line3 }) => line3Validator(line3),
  pinCode: ({ pinCode }) => pinCodeValidator(pinCode),
};

const SCORE_DEBOUNCE_MS = 1000;

/** Returns the state of an address form and the score of the address. `keep` stores the address after each change. */
export function useAddressForm(initial = newAddress.get(), keep = newAddress.keep) {
  const { form, setValue, showVerdict } = useForm(initial, addressChecks);
  const { line1, line2, line3, pinCode } = form;
  // Calculates the score of a stored address immediately, without the debounce delay.
  const [addressScore, setAddressScore] = useState(() => addressScoreStrength(line1, line2, line3));
  const [lowScoreCount, setLowScoreCount] = useState(0);
  const [lowAddressModalVisible, setLowAddressModalVisible] = useState(false);

  useEffect(() => {
    const timer = setTimeout(
      () => setAddressScore(addressScoreStrength(line1, line2, line3)),
      SCORE_DEBOUNCE_MS,
    );
    return () => clearTimeout(timer);
  }, [line1, line2, line3, pinCode]);

  useEffect(() => keep({ line1, line2, line3, pinCode }), [keep, line1, line2, line3, pinCode]);

  /**
   * Validates the address. Returns "good" if the address can be sent. Otherwise, the applicant sees what to improve.
   */
  function judge(): 'good' | 'faulty' | 'low' {
    const verdict = checkAddressValidation(form);
    if (verdict.isError) {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      showVerdict(verdict);
      return 'faulty';
    }
    if (getAddressScoreInfo(addressScore)?.scoreType !== 'LOW') return 'good';
    setLowScoreCount(lowScoreCount + 1);
    setLowAddressModalVisible(true);
    return 'low';
  }

  return {
    form,
    typed: (): TypedAddress => ({ line1, line2, line3, pinCode }),
    setValue,
    showVerdict,
    addressScore,
    judge,
    lowScore: {
      isVisible: lowAddressModalVisible,
      lowScoreCount,
      closeModal: () => setLowAddressModalVisible(false),
    },
  };
}
