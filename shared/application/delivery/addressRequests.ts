/*
 * Holds the backend requests for the card's delivery address. The two reads and the update hand
 * the plain response to the caller, who must check the status and catch errors. The declaration
 * instead turns each result into one of four words, so its callers can branch without a `try`.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import type { AddressRecord } from './addressTexts';

export const getCustomerConfirmedAddress = () => apiFetchInstance(API_URLS.customerConfirmedAddress, 'GET');
export const getAddresses = () => apiFetchInstance(API_URLS.retrieve_card_holder_addresses, 'GET');
/**
 * Pass the record as the bank sent it, including fields that the app doesn't know.
 */
export const setCardDeliveryAddress = (address: AddressRecord) =>
  apiFetchInstance(API_URLS.set_card_delivery_address, 'PUT', { address });

/**
 * Tells the bank whether the applicant's current address is also the permanent address. `fileName` is the caller's name
 * in error reports.
 */
export async function postCardProductAddressDeclaration(
  caSameAsPa: boolean,
  fileName: string,
): Promise<'taken' | 'refused' | 'unanswered' | 'sessionExpired'> {
  const report = (what: unknown) =>
    sendErrorToFirebase(`Error in postCardProductAddressDeclaration in ${fileName} ${what}`);
  try {
    const url = API_URLS.get_card_holder_address_declaration;
    const { status } = await apiFetchInstance(url, 'POST', { caSameAsPa });
    // Only 200 counts as accepted. Any other status, even 201, is reported and returned as
    // "refused".
    if (status === 200) return 'taken';
    report(status);
    return 'refused';
  } catch (error) {
    // An expired session isn't reported as an error and has its own result, so that callers can
    // tell it from a failed request.
    if (isSessionExpired(error)) return 'sessionExpired';
    report(error);
    return 'unanswered';
  }
}
