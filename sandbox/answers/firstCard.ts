import { on, reply, type SignedInCall } from '../handlers';
import { finish, moveOn } from '../records/application';
import type { Person } from '../records/person';
import type { VisitAddress } from '../records/visit';
import { perPerson } from '../state';
import { requireKyc } from './kyc';

// Simulates the backend endpoints for the delivery address and the creation of the first card.

type Address = VisitAddress;

/**
 * Returns the addresses that the bank has for a customer. As in real data, the type of a field differs between
 * addresses: `pinCode` can be a number or a string.
 */
export const addressesOf = perPerson<Address[]>(({ address, isNew }) => {
  const ownAddress = { id: 1, ...address };
  return isNew ? [ownAddress] : [ownAddress, ...otherAddresses];
});

const otherAddresses: readonly Address[] = [
  { id: 2, pinCode: 411004, line1: '12 Law College Road', line2: 'Erandwane', line3: null, city: 'Pune' },
  {
    id: 3,
    line1: 'House 7, Riverside',
    line2: 'Koregaon Park',
    city: 'Pune',
    state: 'MH',
    pinCode: '411001',
  },
];

on('retrieve_card_holder_addresses', 'GET', ({ person }) => ({ customerAddresses: addressesOf(person) }));

on<{ caSameAsPa: unknown }>('get_card_holder_address_declaration', 'POST', ({ body: { caSameAsPa } }) =>
  reply(typeof caSameAsPa === 'boolean' ? 200 : 400, {}),
);

const isPune = (pinCode: unknown) => /^41\d{4}$/.test(String(pinCode));

on<{ addressList: Address[] }>('save_card_holder_address', 'POST', ({ person, query, body }) => {
  if (query.get('cardHolderToken') !== person.cardHolderToken) return reply(400);
  const known = addressesOf(person);
  const addressList = body.addressList.map(
    (each, index): Address => ({
      id: known.length + index + 1,
      ...each,
    }),
  );
  const disallowedPincodePresent = !addressList.every(({ pinCode }) => isPune(pinCode));
  if (!disallowedPincodePresent) known.push(...addressList);
  return { disallowedPincodePresent, addressList };
});

on<{ address: Address }>('set_card_delivery_address', 'PUT', ({ person, body: { address } }) => {
  const isOwn = address.id === undefined || addressesOf(person).some(({ id }) => id === address.id);
  if (!isOwn) return reply(400);
  if (!isPune(address.pinCode)) return reply(403);
  const { id: _, ...taken } = address;
  const { city, state } = person.address;
  Object.assign(person.address, { line2: '', line3: '', city, state }, taken);
  finish(person, 'ADDRESS', 'ADDRESS_CHOICE');
  return {};
});

/** Tokens that allow the app to create a card. Each token creates only one card. */
const creationTokens = perPerson<Set<string>>(() => new Set());
let lastToken = 0;

export function firstCardToken(person: Person): string | undefined {
  if (!person.application.tasks.includes('DELIVERY_ADDRESS')) return undefined;
  const token = `cc-${++lastToken}`;
  creationTokens(person).add(token);
  return token;
}

interface Creation {
  cardParams: { cardHolderToken?: string; token?: string; cardActions: string };
}

/** Creates the first card. Returns undefined if the request is about an existing card. */
export function createFirstCard({ person, tail, body }: SignedInCall<Creation>): Response | undefined {
  const token = tail.split('/')[0];
  if (!token.startsWith('cc-')) return undefined;
  const { cardHolderToken, token: named } = body.cardParams;
  if (cardHolderToken !== person.cardHolderToken || named !== token) return reply(400);
  const question = requireKyc(person, true);
  if (question) return question;
  if (!creationTokens(person).delete(token)) return reply(403, {});
  moveOn(person, { tasks: [], hasCard: true });
  return reply(201, {});
}
