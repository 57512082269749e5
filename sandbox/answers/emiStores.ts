/*
 * Answers the search for stores by city from a fixed table.
 */
import { on } from '../handlers';

// Stores where customers can pay in EMIs, by city.
const oemStores: Readonly<Record<string, object[]>> = {
  pune: [
    {
      STORE_NAME: 'Kaveri Electronics, FC Road',
      ADDRESS1: '1207 Fergusson College Road, Shivajinagar',
      STORE_STATE: 'Maharashtra',
      PINCODE: 411004,
      CONTACT: '9822000011',
    },
    {
      STORE_NAME: 'Deccan Mobiles',
      ADDRESS1: 'Camp',
      STORE_STATE: 'Maharashtra',
      PINCODE: '',
      CONTACT: null,
    },
  ],
};
// The keys of the table must be in lower case: "Pune" is looked up as `pune`. A city without an
// entry gets an empty list, not an error.
on('oemStores', 'GET', ({ query }) => ({ stores: oemStores[query.get('city')?.toLowerCase() ?? ''] ?? [] }));
