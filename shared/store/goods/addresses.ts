import { needed } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { flagAt, numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { isRefusal } from '../../../core/requests/isRefusal';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { GOODS } from './productDetails';

/** Where the customer has goods delivered. Its further fields are those of the address form. */
export interface StoreAddress {
  id: number;
  fullName?: string;
  /** "Home" */
  type?: string;
  /** Other addresses come from elsewhere and can't be changed here. */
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
      fullName: textAt('fullName', record),
      type: textAt('type', record),
      source: textAt('source', record),
    },
  ];
};

export const addresses = createReading({
  request: () =>
    new APIService(API_URLS.getAllAddresses, {
      queryParams: { service: GOODS },
      validator: (answer) => needed(recordsAt('addressList', answer), 'addressList').flatMap(addressOf),
    }).sendRequest(),
});

export const isEditable = ({ source }: StoreAddress): boolean => source === GOODS;

/** Rejects where it wasn't made. One without an answer may have been: then the list tells. */
async function change(
  url: string,
  options: RequestOptions<unknown>,
  holds: (now: StoreAddress[]) => boolean = () => false,
): Promise<void> {
  try {
    await new APIService(url, options).sendRequest();
  } catch (error) {
    if (isRefusal(error) || !holds(await addresses.readAgain().catch(() => []))) throw error;
  }
}

function successValidator(answer: unknown): void {
  if (!needed(flagAt('success', answer), 'success'))
    throw createQuorvelError('The address was refused', services.VynStore, errorNames.LogicFailed);
}

async function tellSaved(text: string): Promise<void> {
  toast.show(text, 'long');
  await addresses.readAgain().catch(() => {});
}

/** `address`: the fields of its form. Once this resolves the new one stands in the list. */
export async function addNewAddress(address: object): Promise<void> {
  const before = addresses.known();
  const { customerNo } = GLOBAL_DATA;
  const body = { service: GOODS, source: GOODS, registered: false, ...address, customerNo: customerNo[0] };
  const options = { method: 'POST', body, validator: successValidator };
  await change(API_URLS.addNewAddress, options, (now) => before !== undefined && now.length > before.length);
  await tellSaved('Address added successfully');
}

export async function updateAddress(address: StoreAddress): Promise<void> {
  const body = { service: GOODS, registered: false, ...address };
  await change(API_URLS.updateAddress, { method: 'PUT', body, validator: successValidator }, (now) =>
    now.some((each) => Object.keys(address).every((field) => each[field] === address[field])),
  );
  await tellSaved('Address updated successfully');
}

export async function deleteAddress(id: number): Promise<void> {
  const others = (list: StoreAddress[]) => list.filter((each) => each.id !== id);
  const url = `${API_URLS.deleteAddress}/${id}/delete`;
  await change(url, { method: 'DELETE' }, (now) => others(now).length === now.length);
  addresses.change(others);
}

/** Goods travel to the one that is the default for shipping when the order is made. */
export const setDefaultAddress = (type: 'shipping' | 'billing', id: number): Promise<void> =>
  change(`${API_URLS.setDefaultAddress}?addressId=${id}&type=${type}`, { method: 'POST' }, (now) =>
    now.some((each) => each.id === id && each[`${type}Address`] === true),
  );
