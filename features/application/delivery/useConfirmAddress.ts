/*
 * Fetches the preselected address and, if the session allows a change, the bank's full list, then
 * submits the applicant's choice. Loading clears the earlier results and selection first, and
 * answers overtaken by a newer load are dropped. Sending takes two requests in a fixed order: the
 * address declaration, then the delivery address once the declaration is taken. The submit helpers
 * return the navigation step to the task runner instead of calling it themselves, and return
 * nothing when the applicant should stay on the page.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, objectsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { Answer } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import {
  getAddresses,
  getCustomerConfirmedAddress,
  postCardProductAddressDeclaration,
  setCardDeliveryAddress,
} from '../../../shared/application/delivery/addressRequests';
import {
  type AddressOption,
  type AddressRecord,
  applicantsName,
  formatAddress,
} from '../../../shared/application/delivery/addressTexts';
import { useStepDone } from '../../../shared/application/useStepDone';

/**
 * "PREV_SELECTED": the preselected address. "NEW_SELECTED": another address from the bank's list, with `value` as its
 * index.
 */
type Selection = { type: 'PREV_SELECTED' | 'NEW_SELECTED'; value: number };

interface KnownAddresses {
  /**
   * Keeps the bank's order, because a "NEW_SELECTED" value is an index into this array.
   */
  allAddresses: AddressRecord[];
  /**
   * Options visible now. Together with `extraOptions` they cover `allAddresses` in the same order.
   */
  radioOptions: AddressOption[];
  /** Addresses that are hidden until the applicant presses "Show more addresses". */
  extraOptions: AddressOption[];
}

const byDefault: Selection = { type: 'PREV_SELECTED', value: 0 };
const none: KnownAddresses = { allAddresses: [], radioOptions: [], extraOptions: [] };
const fileName = 'useConfirmAddress';
const { API, CATCH } = EventLogger.errorTypes;

const optionOf = (address: AddressRecord, value: number): AddressOption => ({
  label: applicantsName(),
  value,
  address: formatAddress(address),
});

/**
 * `map` passes the index as `value`, so an option still points to its record after moving between
 * the two lists. Three addresses give option 0 in `radioOptions` and options 1 and 2 in
 * `extraOptions`. A missing or empty list gives three empty arrays.
 */
function formatAllAddresses(answer: unknown): KnownAddresses {
  const allAddresses = objectsAt('customerAddresses', answer) ?? [];
  const [first, ...extraOptions] = allAddresses.map(optionOf);
  return { allAddresses, radioOptions: first ? [first] : [], extraOptions };
}

/**
 * Loads the preselected address and the other addresses that the bank has, and sends the delivery address that the
 * applicant chooses.
 */
export function useConfirmAddress(navigation: ScreenNavigation) {
  const [isLoading, setIsLoading] = useState(true);
  const [preSelectedAddress, setPreSelectedAddress] = useState<AddressRecord | null>(null);
  const [allAddress, setAllAddress] = useState(none);
  const [selectedAddress, handleAddressSelection] = useState(byDefault);
  const [addressDeclaration, updateConsent] = useState<boolean | null>(null);
  const { isBusy, run } = useTask();
  // Number of the latest load. It is a ref because a running load must see the current number
  // after its await, not the one from its own render.
  const lastFetch = useRef(0);
  const finishStep = useStepDone();

  /** Loads the addresses. Resets the selection, because the order of the new list may differ. */
  async function fetchAllAddress(): Promise<void> {
    // If a second load starts while load 1 is waiting, the ref becomes 2, so load 1 no longer
    // matches and changes neither the addresses nor the loading state.
    const fetch = ++lastFetch.current;
    setIsLoading(true);
    setPreSelectedAddress(null);
    setAllAddress(none);
    handleAddressSelection(byDefault);
    try {
      const mayChoose = GLOBAL_DATA.allowAddressUpdate === true;
      // Without permission to change the address, the second answer is null and no list is
      // requested. `Promise.all` rejects if either request throws, so neither answer is then used.
      const answers = await Promise.all([getCustomerConfirmedAddress(), mayChoose ? getAddresses() : null]);
      // Ignores the responses if the applicant has left the page, because the addresses are loaded again on return.
      if (fetch === lastFetch.current && navigation.isFocused()) takeAnswers(...answers);
    } catch (error) {
      if (!isSessionExpired(error)) EventLogger.errorLog({ error, funcName: 'fetchAllAddress', fileName });
    }
    // Also runs after an error or when the page has lost focus, so the loader doesn't stay on. A
    // superseded load leaves it to the newer one.
    if (fetch === lastFetch.current) setIsLoading(false);
  }

  // One answer with status 200 is enough to stay on the page. If both fail, or the only request
  // made fails, the statuses are logged and the error screen opens.
  function takeAnswers(selected: Answer, all: Answer | null): void {
    if (selected.status === 200)
      setPreSelectedAddress(objectAt('customerConfirmedAddress', selected.data) ?? null);
    if (all?.status === 200) setAllAddress(formatAllAddresses(all.data));
    if (selected.status === 200 || all?.status === 200) return;
    // Statuses 500 and 404 are logged as "allStatus - 500  | selectedStatus - 404". The first part
    // is left out if the list wasn't requested.
    const ofAll = all ? `allStatus - ${all.status}  | ` : '';
    const respStatus = `${ofAll}selectedStatus - ${selected.status}`;
    EventLogger.errorLog({ type: API, respStatus, funcName: 'fetchAllAddress', fileName });
    navigation.navigate('ErrorScreen');
  }

  /** Shows all addresses. If all addresses are already visible, shows only the first one. */
  function handleViewMore(): void {
    // With options 0, 1 and 2 and two of them hidden, `shown` is 3 and nothing stays hidden. On
    // the next press nothing is hidden, so `shown` is 1 and options 1 and 2 are hidden again.
    const options = [...allAddress.radioOptions, ...allAddress.extraOptions];
    const shown = allAddress.extraOptions.length > 0 ? options.length : 1;
    setAllAddress({
      ...allAddress,
      radioOptions: options.slice(0, shown),
      extraOptions: options.slice(shown),
    });
  }

  async function submitAddress(): Promise<void> {
    // Compares with null because false is a valid answer to the declaration.
    if (addressDeclaration === null) return toast.show('Please select Address declaration', 'long');
    const { type, value } = selectedAddress;
    // For "PREV_SELECTED" the index is ignored. The address can be missing if its request failed
    // or the index has no record, and then nothing is sent.
    const address = type === 'PREV_SELECTED' ? preSelectedAddress : allAddress.allAddresses[value];
    if (!address) return toast.show('Please select address', 'long');
    await run(async () => {
      const declaration = await postCardProductAddressDeclaration(addressDeclaration, fileName);
      if (declaration === 'taken') return deliverTo(address);
      if (declaration === 'sessionExpired') return;
      toast.show('Error in Service', 'long');
      return () => navigation.navigate('ErrorScreen');
    });
  }

  // Returns the next step only for status 200. Other statuses and exceptions are handled here and
  // give undefined, so the applicant stays on the page with the selection intact.
  async function deliverTo(address: AddressRecord): Promise<(() => void) | undefined> {
    const log = { funcName: 'submitAddress', fileName };
    try {
      const { status } = await setCardDeliveryAddress(address);
      if (status === 200) return finishStep;
      const errMsg = 'Not able to set Delivery Address';
      EventLogger.errorLog({ ...log, errMsg, type: API, respStatus: status });
    } catch (error) {
      // The response is missing, but the bank may have saved the address. The applicant can press the button again.
      if (!isSessionExpired(error)) EventLogger.errorLog({ ...log, type: CATCH, error });
    }
  }

  return {
    isLoading,
    preSelectedFullAddress: preSelectedAddress && optionOf(preSelectedAddress, 0),
    allAddress,
    isExtra: allAddress.allAddresses.length > 1,
    selectedAddress,
    addressDeclaration,
    isBtnLoading: isBusy,
    fetchAllAddress,
    handleViewMore,
    handleAddressSelection,
    updateConsent,
    submitAddress,
  };
}
