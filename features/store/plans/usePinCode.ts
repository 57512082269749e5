/*
 * Keeps the state of the postal code sheet and runs the check behind it. A code must pass the
 * local validator before the backend is asked; then the caller's callbacks get the result, or the
 * sheet switches to its "Retry" texts. The hook doesn't close the sheet after a callback, so the
 * caller has to call `close`.
 */
import { useRef, useState } from 'react';
import { pinCodeValidator } from '../../../core/validators/address';
import { toast } from '../../../platform/toast';
import { checkIfServiceable } from '../products/checkIfServiceable';

const PinCodeUiStates = {
  INIT: {
    title: 'Please enter your\nresidential pincode',
    subTitle: 'We need your pincode to check if we can provide the service at that location',
    btnText: 'Continue',
  },
  UNSERVICEABLE: {
    title: 'Pincode\nUnserviceable',
    subTitle: 'Please enter another pincode',
    btnText: 'Retry',
  },
} as const;

interface PinCodeAnswers {
  onServiceable: (pinCode: string) => void;
  onFailure: (error: unknown) => void;
}

/**
 * Checks if a home-service plan is available at the customer's postal code (PIN code). Ignores responses that arrive
 * after the customer has closed the sheet.
 */
export function usePinCode({ onServiceable, onFailure }: PinCodeAnswers) {
  const [isVisible, setIsVisible] = useState(false);
  const [uiState, setUiState] = useState<keyof typeof PinCodeUiStates>('INIT');
  const [isChecking, setIsChecking] = useState(false);
  const [pinCode, setPinCode] = useState('');
  const [errMsg, setErrMsg] = useState<string | null>(null);
  // Identifies the check whose answer still counts. It is a ref because a running check must see a
  // change at once, while state would keep the value of its own render.
  const newest = useRef<object>(undefined);

  // Opening and closing both reset the sheet. Clearing `newest` disowns a running check, and
  // `isChecking` is reset here because a disowned answer returns before the reset at the end of
  // the validation.
  const toggle = (isOpen: boolean) => {
    newest.current = undefined;
    setIsChecking(false);
    setUiState('INIT');
    setIsVisible(isOpen);
  };

  async function startPinCodeValidation(itemNumber: string): Promise<void> {
    if (isChecking) return;
    const verdict = pinCodeValidator(pinCode);
    // Replaces the message of the previous try before anything else happens. An invalid code such
    // as "4110" stops on the next line, with a toast and without a request.
    setErrMsg(verdict.errMsg);
    if (verdict.isError) return toast.show('Enter valid pincode', 'long');
    const question = {};
    newest.current = question;
    setIsChecking(true);
    try {
      const isServiceable = await checkIfServiceable(itemNumber, pinCode);
      // Compares object identity: each check creates its own `{}`, so two checks of the same code
      // still differ.
      if (newest.current !== question) return;
      if (isServiceable) onServiceable(pinCode);
      else setUiState('UNSERVICEABLE');
    } catch (error) {
      if (newest.current === question) onFailure(error);
    }
    setIsChecking(false);
  }

  return {
    isVisible,
    isChecking,
    texts: PinCodeUiStates[uiState],
    isRefused: uiState === 'UNSERVICEABLE',
    pinCode,
    setPinCode,
    errMsg,
    open: () => toggle(true),
    close: () => toggle(false),
    startPinCodeValidation,
  };
}
