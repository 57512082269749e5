/*
 * Keeps the customers' addresses in memory and answers the requests to list, add, change, delete
 * and pick a default address. The handlers get a person's list from `addressesOf` and change that
 * array or its entries in place, so a later request sees the change. Orders of goods read the same
 * list and use its first shipping address.
 */
import { on, reply } from '../handlers';
import type { Person } from '../records/person';
import { perPerson } from '../state';

interface Address {
  id: number;
  shippingAddress: boolean;
  billingAddress: boolean;
  [field: string]: unknown;
}

/**
 * `details` is spread last, so its fields replace the defaults. A new address is neither the
 * shipping nor the billing default unless `details` says so.
 */
const addressOf = (person: Person, details: Partial<Address> & { id: number }): Address => ({
  fullName: `${person.firstName} ${person.lastName}`,
  mobileNo: person.mobile,
  type: 'Home',
  source: 'PHYSICAL_GOODS',
  service: 'PHYSICAL_GOODS',
  registered: false,
  customerNo: person.customerNo,
  shippingAddress: false,
  billingAddress: false,
  line1: '4 Lake Road',
  line2: '',
  city: 'Pune',
  state: 'Maharashtra',
  pincode: '411001',
  ...details,
});

export const addressesOf = perPerson((person): Address[] =>
  person.name === 'asha'
    ? [
        addressOf(person, { id: 12, shippingAddress: true }),
        addressOf(person, {
          id: 13,
          type: 'Office',
          source: 'BANK',
          line1: 'Sahyadri Tower, 14th floor',
          line2: 'Senapati Bapat Road, behind the old flour mill',
          pincode: '411016',
        }),
      ]
    : [],
);

on('getAddressFields', 'GET', () => ({
  fieldsMetadataList: [
    { key: 'fullName', title: 'Full name', placeholder: 'Receiver’s name', mandatory: true },
    { key: 'mobileNo', title: 'Mobile number', placeholder: 'For the courier', mandatory: true },
    { key: 'pincode', title: 'Pin code', placeholder: '411001', mandatory: true, type: 'PINCODE' },
    { key: 'line1', title: 'Address', placeholder: 'House and street', mandatory: true },
    { key: 'line2', title: 'Landmark', placeholder: 'Landmark', mandatory: false },
    { key: 'city', title: 'City', placeholder: 'Pune', mandatory: true },
    { key: 'state', title: 'State', placeholder: 'Maharashtra', mandatory: true },
    { key: 'type', title: 'Name of the address', placeholder: 'Home', mandatory: false },
  ],
}));

on('getAllAddresses', 'GET', ({ person }) => ({ addressList: addressesOf(person) }));

on<object>('addNewAddress', 'POST', ({ person, body }) => {
  const addresses = addressesOf(person);
  // `id` comes after `body`, so an id in the request is ignored.
  addresses.push(addressOf(person, { ...body, id: 12 + addresses.length }));
  return { success: true };
});

on<{ id: number }>('updateAddress', 'PUT', ({ person, body }) => {
  const address = addressesOf(person).find(({ id }) => id === body.id);
  if (!address) return reply(404);
  // Only the fields in the body are replaced, and the others keep their values.
  Object.assign(address, body);
  return { success: true };
});

on('deleteAddress', 'DELETE', ({ person, tail }) => {
  const addresses = addressesOf(person);
  // The path after the endpoint holds the id and the action, for example `13/delete`.
  const place = addresses.findIndex(({ id }) => tail === `${id}/delete`);
  if (place < 0) return reply(404);
  addresses.splice(place, 1);
  return {};
});

on('setDefaultAddress', 'POST', ({ person, query }) => {
  const addresses = addressesOf(person);
  const id = Number(query.get('addressId'));
  // This check must come before the loop. Otherwise an unknown id would clear the existing
  // default.
  if (!addresses.some((each) => each.id === id)) return reply(404);
  const marker = query.get('type') === 'billing' ? 'billingAddress' : 'shippingAddress';
  // Sets the marker on one address and clears it on the others, so there is one default of this
  // kind. The other marker stays as it is.
  for (const each of addresses) each[marker] = each.id === id;
  return {};
});
