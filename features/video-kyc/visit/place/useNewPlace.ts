/*
 * Runs the form for a new address, from typing to the choice of a time. `submit` checks the
 * fields, saves the address, sets it as the place of the visit and then opens `PkycChooseSlot`.
 * Saving and setting are separate requests, so the saved record is kept in state in case the
 * second one fails.
 */
import { useState } from 'react';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { analytics } from '../../../../platform/analytics';
import { toast } from '../../../../platform/toast';
import type { AddressRecord } from '../../../../shared/application/delivery/addressTexts';
import { saveNewAddress } from './saveNewAddress';
import { setVisitAddress } from './setVisitAddress';

const fileName = 'PkycAddLocation';
const MIN_ADDRESS_LENGTH = 15;
const empty = { line1: '', line2: '', landmark: '', pincode: '' };

/** Holds the form for a new address, saves the address and makes it the address of the agent's visit. */
export function useNewPlace(navigation: ScreenNavigation) {
  const [typed, setTyped] = useState(empty);
  /**
   * Address that the backend has already saved. If the customer has to submit the form again, the address isn't saved a
   * second time.
   */
  const [saved, setSaved] = useState<AddressRecord | null>(null);
  const [line1Error, setLine1Error] = useState(false);
  const [pincodeError, setPincodeError] = useState(false);
  const { isBusy, run } = useTask();
  const [isNotServiceable, setIsNotServiceable] = useState(false);
  const onNotServiceable = () => setIsNotServiceable(true);

  async function saveNewLocation(): Promise<AddressRecord | null> {
    const { line1, line2, landmark, pincode } = typed;
    // Counts the three fields together, without the pincode. For example, 12 characters in `line1`
    // and 4 in `line2` make 16, which is enough.
    if ((line1 + line2 + landmark).length < MIN_ADDRESS_LENGTH) {
      toast.show('Please ensure address is longer than 14 characters', 'long');
      return null;
    }
    // Sets or clears the error on each attempt that gets this far. The pincode is checked only
    // once `line1` is filled in.
    setLine1Error(!line1);
    if (!line1) return null;
    // Six digits, the first of which isn't 0: "400001" passes, but "040001" and "40001" don't.
    const isValid = /^[1-9]\d{5}$/.test(pincode);
    setPincodeError(!isValid);
    if (!isValid) return null;
    // Leaves out empty optional fields, so `saveNewAddress` doesn't compare them either when it
    // looks for the address after a lost response.
    const address = {
      line1,
      ...(line2 && { line2 }),
      ...(landmark && { line3: landmark }),
      pinCode: pincode,
    };
    return saveNewAddress({ address, fileName, onNotServiceable });
  }

  async function sendAgent(): Promise<boolean> {
    const address = saved ?? (await saveNewLocation());
    // Stored before the visit address is set, so that a retry after a failure there skips the
    // first request. The code below uses the local `address`, because the state changes only with
    // the next render.
    setSaved(address);
    if (!address) return false;
    analytics.event('Action_PkycSetVisitAddress_2');
    return setVisitAddress({ address, fileName, onNotServiceable });
  }

  const submit = () =>
    run(async () => {
      const action = 'Action_PkycNewLocationAdded';
      analytics.event(action, { pinCode: typed.pincode });
      postHogCapture.tocuhEvent({ action, pageName: 'Page_PkycAddLocation' });
      if (await sendAgent()) return () => navigation.navigate('PkycChooseSlot', { pkycBack: true });
    });

  return {
    typed,
    // Any edit drops the saved record, because it no longer matches the form and the next submit
    // has to save the new text.
    setField(text: string, field: string) {
      setTyped((now) => ({ ...now, [field]: text }));
      setSaved(null);
    },
    isWrong: { line1: line1Error, line2: false, landmark: false, pincode: pincodeError },
    isSending: isBusy,
    submit,
    notServiceable: { isVisible: isNotServiceable, close: () => setIsNotServiceable(false) },
  };
}
