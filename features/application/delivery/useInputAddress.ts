/*
 * Takes a typed address through three requests in sequence: the address declaration, saving the
 * address, and choosing the saved record as the delivery address. Each request depends on the
 * success of the one before it. The form's own verdict guards the normal confirm button, while the
 * low-score route skips that verdict but still passes the length and pin code checks. Helpers
 * return a navigation function on completion, and undefined when the applicant has to correct
 * something or try again.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, objectsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import {
  newAddress,
  type TypedAddress,
  useAddressForm,
} from '../../../shared/application/address/useAddressForm';
import {
  postCardProductAddressDeclaration,
  setCardDeliveryAddress,
} from '../../../shared/application/delivery/addressRequests';
import type { AddressRecord } from '../../../shared/application/delivery/addressTexts';
import { useStepDone } from '../../../shared/application/useStepDone';

const fileName = 'InputAddress';
/**
 * Counts the three address lines together, without the pin code: 14 characters are rejected and 15
 * are accepted.
 */
const MIN_ADDRESS_LENGTH = 15;
const showMessage = (text: string) => toast.show(text, 'long');

/**
 * Empty second and third lines are left out of the body, because spreading an empty string adds no
 * keys. `line1` and `pinCode` are always included.
 */
const save = ({ line1, line2, line3, pinCode }: TypedAddress) =>
  apiFetchInstance(
    `${API_URLS.save_card_holder_address}/?cardHolderToken=${encodeURIComponent(GLOBAL_DATA.cardHolderToken ?? '')}`,
    'POST',
    { addressList: [{ line1, ...(line2 && { line2 }), ...(line3 && { line3 }), pinCode }] },
  );

/** Validates and saves a new address, and makes it the delivery address of the card. */
export function useInputAddress(navigation: ScreenNavigation) {
  const finishStep = useStepDone();
  const address = useAddressForm();
  const [caSameAsPa, setCaSameAsPa] = useState<boolean | null>(null);
  const { isBusy, run } = useTask();

  // The declaration is checked against null, since false is also an answer. A verdict other than
  // "good" sends nothing from here.
  function onConfirm(): void {
    if (caSameAsPa === null) showMessage('Please select Address declaration');
    else if (address.judge() === 'good') submit(caSameAsPa);
  }

  const submit = (declaration: boolean) =>
    run(async () => {
      // Closes the low-score modal first, because `onMaybeLater` starts the same submission from
      // it.
      address.lowScore.closeModal();
      analytics.event('Action_NewAddressAdded', { pinCode: address.form.pinCode });
      const answer = await postCardProductAddressDeclaration(declaration, fileName);
      // Only "taken" continues to the address itself. An answer that matches none of these three
      // cases ends the task without a message from this hook.
      if (answer === 'taken') return submitDetails();
      if (answer === 'refused') return () => navigation.navigate('ErrorScreen');
      if (answer === 'unanswered') showMessage('Error in Service');
    });

  async function submitDetails(): Promise<(() => void) | void> {
    const typed = address.typed();
    const { line1, line2, line3, pinCode } = typed;
    if ((line1 + line2 + line3).length < MIN_ADDRESS_LENGTH)
      return showMessage('Please ensure address is longer than 14 characters');
    // Requires exactly six digits, the first of them not zero: 560001 passes, while 012345 and
    // 56001 fail. The error goes to the form instead of a toast.
    if (!/^[1-9]\d{5}$/.test(pinCode))
      return address.showVerdict({ errType: 'pinCodeError', isError: true, errMsg: 'Invalid Pincode' });
    try {
      const { status, data } = await save(typed);
      if (status !== 200)
        return showMessage(status === 500 ? 'Service Unavailable' : 'Please try after some time');
      // The delivery request needs the record that the bank returns, not the typed text. A single
      // address is sent, so the first entry is taken.
      const saved = objectsAt('addressList', data)?.[0];
      // Anything but an explicit false stops here, so a response without this flag doesn't count
      // as permission.
      if (booleanAt('disallowedPincodePresent', data) !== false)
        showMessage('Please Input Address of pre selected city');
      else if (saved) return await deliverTo(saved);
      else showMessage('Please try after some time');
    } catch (error) {
      // `deliverTo` is awaited inside the `try`, so an exception from the delivery request also
      // ends here. Returning its promise without `await` would bypass this handler.
      if (!isSessionExpired(error)) EventLogger.errorLog({ error, funcName: 'submitDetails', fileName });
    }
  }

  async function deliverTo(saved: AddressRecord): Promise<(() => void) | undefined> {
    analytics.event('Action_SetDeliveryAddress_2');
    const { status } = await setCardDeliveryAddress(saved);
    if (status === 200) {
      // Marked only after the bank accepts the delivery address. After any other status the new
      // address stays unmarked and the applicant can submit again.
      newAddress.markSent();
      return finishStep;
    }
    if (status === 403) showMessage('Use address of pre selected city.');
    else if (status === 404) showMessage('Not able to set Delivery Address');
    else if (status === 500) showMessage('Service Unavailable');
    else showMessage('Please try after some time');
  }

  return {
    address,
    caSameAsPa,
    setCaSameAsPa,
    isSending: isBusy,
    onConfirm,
    /** Sends the address even if its quality score is low. */
    onMaybeLater: () => caSameAsPa !== null && submit(caSameAsPa),
  };
}
