import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type Sent, sendNewest } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { newAddress, useAddressForm } from '../../../shared/application/address/useAddressForm';
import { changeAddress } from './changeAddress';

const invalidPincode = { errType: 'pinCodeError', isError: true, errMsg: 'Invalid Pincode' };

/** Holds the typed address and its quality score, and sends the address to the backend. */
export function useNewAddress(navigation: ScreenNavigation) {
  const address = useAddressForm();
  const { isBusy, run } = useTask();

  const submitDetails = () =>
    run(async () => {
      const addressDetails = address.typed();
      const sent = await sendNewest({
        id: 'address of the card',
        send: () => changeAddress({ addressDetails }),
      });
      // Clears the cached address. The page about the agent's visit then fetches the new address from the bank.
      GLOBAL_DATA.customerAddress = null;
      if (sent.is === 'made') newAddress.markSent();
      return () => goOnAfter(sent);
    });

  function goOnAfter(sent: Sent<unknown>): void {
    if (sent.is === 'made') navigation.navigate('OfferLoading');
    // If it is unknown whether the new address was saved, opens `AddressSelect`, which shows the address that the bank
    // has.
    else if (sent.is === 'unknown') navigation.navigate('AddressSelect');
    else if (!isSessionExpired(sent.error)) showError(sent.error);
  }

  function showError(error: unknown): void {
    const isPincode = httpStatusOf(error) === 422;
    const errMsg = isPincode ? invalidPincode.errMsg : 'Something went wrong. Please try again later.';
    toast.show(errMsg, 'long');
    const { ERROR } = EventLogger.errorTypes;
    EventLogger.errorLog({ type: ERROR, error, fileName: 'ReChangeAddressNew', showMessage: false });
    if (isPincode) address.showVerdict(invalidPincode);
    else navigation.navigate('ErrorScreen');
  }

  function onConfirmBtnPress(): void {
    const page = { action: 'Action_AddressSubmitted', pageName: 'ReChangeAddressNew' };
    EventLogger.actionEvent({ ...page, addressScore: address.addressScore });
    const verdict = address.judge();
    if (verdict === 'low') analytics.event('Page_LowAddScore');
    if (verdict === 'good') submitDetails();
  }

  return { address, isLoading: isBusy, onConfirmBtnPress };
}
