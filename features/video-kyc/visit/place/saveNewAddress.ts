/*
 * Saves an address that the applicant has typed and returns the backend's record of it, which
 * `setVisitAddress` needs afterwards. `saveVisitStep` sends the request and handles its failures.
 * If the response is lost, the saved addresses are searched for the new one, so that a request
 * that did arrive still counts as a success.
 */
import { idAt, objectAt, objectsAt } from '../../../../core/helpers/lookups';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import { getAddresses } from '../../../../shared/application/delivery/addressRequests';
import type { AddressRecord } from '../../../../shared/application/delivery/addressTexts';
import { saveVisitStep } from '../saveVisitStep';

interface NewAddress {
  address: Readonly<Record<string, string>>;
  fileName: string;
  onNotServiceable: () => void;
}

/**
 * Saves a new address of the applicant. Returns the saved address in the backend's format, or null if the request
 * failed.
 */
export async function saveNewAddress({ address, ...rest }: NewAddress): Promise<AddressRecord | null> {
  const findTaken = async () => {
    const { data } = await getAddresses();
    const isThis = (known: AddressRecord) =>
      Object.entries(address).every(([field, value]) => idAt(field, known) === value);
    // Compares only the submitted fields, so a record may have others, such as an id. The match is
    // wrapped to look like a normal response, and undefined means that the address wasn't saved.
    const deliveryAddress = objectsAt('customerAddresses', data)?.find(isThis);
    return deliveryAddress && { deliveryAddress };
  };
  const token = encodeURIComponent(GLOBAL_DATA.cardHolderToken ?? '');
  const answer = await saveVisitStep({
    url: `${API_URLS.pkycSaveAddress}/?cardHolderToken=${token}`,
    body: { addressRequest: { address } },
    findTaken,
    funcName: 'saveNewLocation',
    ...rest,
  });
  if (!answer) return null;
  // A successful response can still lack the address. `saveVisitStep` shows no message then, so
  // this function does.
  const deliveryAddress = objectAt('deliveryAddress', answer.data);
  if (!deliveryAddress) toast.show('Please try after some time', 'long');
  return deliveryAddress ?? null;
}
