import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { booleanAt, idAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { type Sent, sendNewest, sendOnce } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { GOODS } from './productDetails';

/**
 * Delivery address. It can have more fields, such as `city`, because the backend defines the fields of the address
 * form.
 */
export interface StoreAddress {
  id: number;
  fullName?: string;
  /** Name of the address, such as "Home". */
  type?: string;
  /**
   * Service for which the customer added the address. Only addresses from "PHYSICAL_GOODS" can be edited in the
   * checkout.
   */
  source?: string;
  [field: string]: unknown;
}

const addressOf = (record: Record<string, unknown>): StoreAddress[] => {
  const id = numberAt('id', record);
  if (id === undefined) return [];
  return [
    {
      ...record,
      id,
      fullName: stringAt('fullName', record),
      type: stringAt('type', record),
      source: stringAt('source', record),
    },
  ];
};

export const addresses = createQuery({
  request: () =>
    new APIService(API_URLS.getAllAddresses, {
      queryParams: { service: GOODS },
      validator: (answer) => required(objectsAt('addressList', answer), 'addressList').flatMap(addressOf),
    }).sendRequest(),
});

export const isEditable = ({ source }: StoreAddress): boolean => source === GOODS;

const save = (url: string, method: 'POST' | 'PUT', address: object) => () =>
  new APIService(url, {
    method,
    body: { service: GOODS, registered: false, ...address },
    validator(answer): unknown {
      if (required(booleanAt('success', answer), 'success')) return answer;
      throw createQuorvelError('The backend refused the address', services.VynStore, errorNames.LogicFailed);
    },
  }).sendRequest();

/**
 * Returns a function that checks if a saved address has the same values as `address`. Fields that are missing in
 * `address` are ignored.
 */
const isLike = (address: object) => (each: StoreAddress) =>
  Object.keys(address).every((field) => idAt(field, each) === idAt(field, address));

/**
 * Returns true if the request succeeded, and false if its result is unknown. Throws the backend's error if the backend
 * refused the request. For an unknown result, `sendOnce` has already shown a message.
 */
export function wasMade(sent: Sent<unknown>): boolean {
  if (sent.is === 'refused') throw sent.error;
  return sent.is === 'made';
}

/** Shows a toast and refetches the addresses if an address was saved. */
async function tellSaved(sent: Sent<unknown>, text: string): Promise<boolean> {
  if (!wasMade(sent)) return false;
  toast.show(text, 'long');
  await addresses.refetch().catch(() => {});
  return true;
}

/**
 * Saves the fields of the address form as a new address. Returns false if it is unknown whether the address was saved.
 */
export async function addNewAddress(address: object): Promise<boolean> {
  const made = 'Address added successfully';
  const before = await addresses.ensureData().catch(() => undefined);
  const isNew = ({ id }: StoreAddress) => !before?.some((each) => each.id === id);
  const sent = await sendOnce<unknown>({
    id: `address ${JSON.stringify(address)}`,
    send: save(API_URLS.addNewAddress, 'POST', {
      source: GOODS,
      ...address,
      customerNo: GLOBAL_DATA.customerNo[0],
    }),
    find: before && (async () => (await addresses.refetch()).filter(isNew).find(isLike(address))),
    texts: { made, notMade: 'We couldn’t add your address' },
  });
  return tellSaved(sent, made);
}

export async function updateAddress(address: StoreAddress): Promise<boolean> {
  const made = 'Address updated successfully';
  const sent = await sendNewest<unknown>({
    id: `address ${address.id}`,
    send: save(API_URLS.updateAddress, 'PUT', address),
    find: async () => (await addresses.refetch()).find(isLike(address)),
    texts: { made, notMade: 'We couldn’t change your address' },
  });
  return tellSaved(sent, made);
}

/** Sets the default address. Physical goods are delivered to the default shipping address at the time of the order. */
export const setDefaultAddress = (type: 'shipping' | 'billing', id: number): Promise<unknown> =>
  new APIService(`${API_URLS.setDefaultAddress}?addressId=${id}&type=${type}`, {
    method: 'POST',
  }).sendRequest();

/** Makes an address the delivery address of the next order. Returns false if the result is unknown. */
export async function deliverTo(id: number): Promise<boolean> {
  const sent = await sendNewest<unknown>({
    id: 'delivery address',
    send: () => setDefaultAddress('shipping', id),
    find: async () =>
      (await addresses.refetch()).find((each) => each.id === id && each.shippingAddress === true),
    texts: {
      made: 'Your delivery address has been updated',
      notMade: 'We couldn’t update your delivery address',
    },
  });
  return wasMade(sent);
}
