/*
 * Keeps the state of the address selection and runs its two requests sequences: loading and
 * confirming. `fetchAddresses` picks the source by `allowAddressUpdate` and passes the answer to
 * the matching take function, which fills the list, shows a toast or opens another page. `confirm`
 * sends the declaration first and the address only once the declaration is taken. `chosen` is an
 * index into `addresses`, so the two must change together.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, objectsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { Answer } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import {
  getAddresses,
  getCustomerConfirmedAddress,
  postCardProductAddressDeclaration,
  setCardDeliveryAddress,
} from '../../../shared/application/delivery/addressRequests';
import type { AddressRecord } from '../../../shared/application/delivery/addressTexts';
import { useStepDone } from '../../../shared/application/useStepDone';

const fileName = 'ConfirmAddress';

/**
 * Texts for statuses with a known meaning. Others fall back to "Error Occurred".
 */
const failures: Readonly<Record<number, string>> = {
  404: 'Error in getting addresses',
  500: 'Not able to get addresses',
};
const refusals: Readonly<Record<number, string>> = { 403: 'Use address of pre selected city.' };

/** Loads the addresses that the bank has, and sends the delivery address that the applicant chooses. */
export function useAddressChoice(navigation: ScreenNavigation) {
  /** Null while the addresses are loading, or if they can't be loaded. */
  const [addresses, setAddresses] = useState<AddressRecord[] | null>(null);
  // Index into `addresses`, or null if nothing is selected. 0 is a valid choice, so compare with
  // null instead of testing for truthiness.
  const [chosen, setChosen] = useState<number | null>(null);
  // Null until the applicant answers. `fetchAddresses` doesn't reset it, because the answer
  // doesn't depend on the order of the list.
  const [caSameAsPa, setCaSameAsPa] = useState<boolean | null>(null);
  // Starts as true, because `addresses` is null before the first load too, and that would
  // otherwise look like a failure.
  const [isLoading, setIsLoading] = useState(true);
  const { isBusy, run } = useTask();
  // Number of the latest load. A ref, because a running load must see the current number and a
  // change needs no new render.
  const lastFetch = useRef(0);
  const finishStep = useStepDone();

  /** Loads the addresses. Clears the selection, because the order of the new list may differ. */
  async function fetchAddresses(): Promise<void> {
    // If a load with number 1 is still running when "Retry" starts number 2, the answer to 1 no
    // longer matches and is dropped. It also can't end the loading state of 2.
    const fetch = ++lastFetch.current;
    // Read once, so that the request and the function that reads its answer belong together even
    // if the session changes in between.
    const mayChoose = GLOBAL_DATA.allowAddressUpdate;
    setAddresses(null);
    setChosen(null);
    setIsLoading(true);
    if (mayChoose === null) return navigation.navigate('ErrorScreen');
    try {
      const answer = await (mayChoose ? getAddresses() : getCustomerConfirmedAddress());
      // Ignores the response if the applicant has left the page, because the addresses are loaded again on return.
      if (fetch === lastFetch.current && navigation.isFocused())
        (mayChoose ? takeAddresses : takeConfirmedAddress)(answer);
    } catch (error) {
      // `addresses` is still null after an error, so the page offers "Retry". An expired session
      // isn't logged here.
      if (!isSessionExpired(error)) EventLogger.errorLog({ error, funcName: 'fetchAddresses', fileName });
    }
    if (fetch === lastFetch.current) setIsLoading(false);
  }

  // The status is checked before the list, because a failed request may lack the list as well.
  // Only a 200 without a list means that there is nothing to choose from, and then the applicant
  // enters an address.
  function takeAddresses({ status, data }: Answer): void {
    const found = objectsAt('customerAddresses', data);
    if (status !== 200) toast.show(failures[status] ?? 'Error Occurred', 'long');
    else if (found) setAddresses(found);
    else navigation.navigate('InputAddress');
  }

  function takeConfirmedAddress({ status, data }: Answer): void {
    const found = objectAt('customerConfirmedAddress', data);
    // Has to come before the general check, which would answer 204 with a toast.
    if (status === 204) navigation.navigate('ErrorScreen');
    else if (status !== 200) toast.show(failures[status] ?? 'Error Occurred', 'long');
    else if (found) {
      // The page shows this single address without a radio button, so it is selected here.
      // Otherwise Confirm would stay inactive.
      setAddresses([found]);
      setChosen(0);
    } else toast.show('Not able to get addresses', 'long');
  }

  async function confirm(): Promise<void> {
    const address = chosen === null ? undefined : addresses?.[chosen];
    if (!address) return;
    // Compares with null, because `false` is the valid answer "No".
    if (caSameAsPa === null) return toast.show('Please select Address declaration', 'long');
    analytics.event('Action_SetDeliveryAddress_1');
    // The callback returns a function that opens the next page, or undefined to stay. A
    // declaration result other than the three below ends without a toast or a new page.
    await run(async () => {
      const declaration = await postCardProductAddressDeclaration(caSameAsPa, fileName);
      if (declaration === 'taken') return deliverTo(address);
      if (declaration === 'refused') return () => navigation.navigate('ErrorScreen');
      if (declaration === 'unanswered') toast.show('Error in Service', 'long');
    });
  }

  // Sends the address once the declaration is taken. Any result but 200 gives undefined, so the
  // applicant stays on the page with the selection intact and can confirm again. For example, 403
  // shows the text about the preselected city, and 404 shows the general one.
  async function deliverTo(address: AddressRecord): Promise<(() => void) | undefined> {
    try {
      const { status } = await setCardDeliveryAddress(address);
      if (status === 200) return finishStep;
      toast.show(refusals[status] ?? 'Not able to set Delivery Address', 'long');
    } catch (error) {
      if (!isSessionExpired(error))
        EventLogger.errorLog({ error, funcName: 'setCardDeliveryAddress', fileName });
    }
  }

  return {
    addresses,
    chosen,
    choose: setChosen,
    caSameAsPa,
    setCaSameAsPa,
    isLoading,
    isConfirming: isBusy,
    fetchAddresses,
    confirm,
  };
}
