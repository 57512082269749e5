/*
 * Lists a customer's card tokens, changes their status, and creates new ones for the merchants
 * that the customer selects. To create tokens, giveConsent must first store the selected merchant
 * ids under a consent id, and postTokeniseCards then checks its own ids against them. New tokens
 * go into the list behind tokensOf, which also feeds getAllTokens and, through holds, the merchant
 * list. Merchant ids carry a network prefix in getListedMerchants and postTokeniseCards, but not
 * inside the stored tokens.
 */
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import type { Card } from '../records/card';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints for card tokens, which merchants store instead of the card number.

type Network = Card['network'];
type Status = 'ACTIVE' | 'SUSPENDED' | 'DEACTIVATED';

interface Merchant {
  merchantId: string;
  merchantName: string;
  /** Result when the customer saves the card at this merchant. Undefined if the card is saved successfully. */
  statusCode?: 'PENDING' | 'FAILED' | 'FAILURE';
  icon?: string;
}

/**
 * The order matters, because tokensOf picks merchants by index and the RuPay list leaves out the
 * first three. The entries without an icon produce no logo address.
 */
const merchants: readonly Merchant[] = [
  { merchantId: 'm-1', merchantName: 'Shopz', icon: 'store-blue' },
  { merchantId: 'm-2', merchantName: 'Green Basket', icon: 'redeem-green' },
  { merchantId: 'm-3', merchantName: 'Raga Music', icon: 'play-arrow-amber' },
  { merchantId: 'm-4', merchantName: 'Matinee', statusCode: 'PENDING' },
  { merchantId: 'm-5', merchantName: 'Cloudbox Storage and Backup for Families', statusCode: 'FAILED' },
  { merchantId: 'm-6', merchantName: 'Yatra Cabs', icon: 'location-on-green' },
];

/** The test customer Odette has saved her card at 600 merchants, to test a very long list. */
const merchantsFor = ({ name }: Person): readonly Merchant[] =>
  name === 'odette'
    ? Array.from({ length: 600 }, (_, index) => ({
        merchantId: `m-${index}`,
        merchantName: `${merchants[index % 4].merchantName} ${index + 1}`,
        icon: merchants[index % 3].icon,
      }))
    : merchants;

interface Token {
  tokenReferenceId: string;
  merchant: Merchant;
  network: Network;
  status: Status;
  updatedAt?: string;
  /** True if the response contains only the merchant's id, without a name. */
  isNameless?: boolean;
}

/**
 * One counter for all customers, so no two tokens share a reference id. The first token gets tr-1.
 */
let made = 0;
/**
 * The details are spread last, so even an explicit undefined replaces a default. tokensOf uses
 * this to make a token without updatedAt.
 */
const token = (merchant: Merchant, network: Network, details: Partial<Token> = {}): Token => ({
  tokenReferenceId: `tr-${++made}`,
  merchant,
  network,
  status: 'ACTIVE',
  updatedAt: `${daysFromNow(-3)}T18:30:00`,
  ...details,
});

/**
 * For odette, 300 of the 600 merchants get a token, so her merchant list has both saved and
 * unsaved entries. For asha and tara, the five tokens cover all three statuses, a missing update
 * time and a missing name.
 */
const tokensOf = perPerson((person): Token[] => {
  const [first, second] = person.cards;
  if (person.name === 'odette')
    return merchantsFor(person)
      .slice(0, 300)
      .map((each) => token(each, first.network));
  if (person.name !== 'asha' && person.name !== 'tara') return [];
  // A customer with a single card gets all sample tokens on that card's network.
  const other = second ?? first;
  return [
    token(merchants[0], first.network),
    token(merchants[4], other.network, { updatedAt: undefined }),
    token(merchants[5], other.network, { isNameless: true }),
    token(merchants[2], first.network, { status: 'SUSPENDED' }),
    token(merchants[3], first.network, { status: 'DEACTIVATED' }),
  ];
});

on('getAllTokens', 'GET', ({ person, query, headers }) => {
  // Without the networks parameter, no network matches and all three lists are empty.
  const networks = query.get('networks')?.split(',') ?? [];
  // Spreading false adds nothing, so a nameless token gets neither merchantName nor merchantAlias.
  // The remaining fields in rest are the reference id and the update time.
  const listed = (status: Status) =>
    tokensOf(person)
      .filter((each) => each.status === status && networks.includes(each.network))
      .map(({ merchant, isNameless, network, status: _, ...rest }) => ({
        ...rest,
        tokenMerchantId: `t${merchant.merchantId}`,
        ...(!isNameless && {
          merchantName: `${merchant.merchantName} Retail`,
          merchantAlias: merchant.merchantName,
        }),
        merchantLogoUrl: merchant.icon && pictureAddress(headers.get('host'), `icons/${merchant.icon}`),
        createdAt: `${daysFromNow(-60)}T10:00:00`,
        requesterType: 'MERCHANT',
        requesterTypeDescription: 'Merchant',
        network,
        networkType: network,
      }));
  return {
    data: { ACTIVE: listed('ACTIVE'), SUSPENDED: listed('SUSPENDED'), DEACTIVATED: listed('DEACTIVATED') },
  };
});

on<{ tokenStatus: Status; cardTokenRefId: string }>('updateCardToken', 'PUT', ({ person, body }) => {
  // An unknown reference id leaves found undefined, which fails the network check below and gets
  // the same 400 as a token of another network.
  const found = tokensOf(person).find(({ tokenReferenceId }) => tokenReferenceId === body.cardTokenRefId);
  // Customers can only change Visa tokens in the app. To change tokens of other networks, they must contact support.
  if (found?.network !== 'VISA') return reply(400, {});
  // Changes the stored token itself, so the next getAllTokens request lists it under its new
  // status.
  Object.assign(found, { status: body.tokenStatus, updatedAt: new Date().toISOString() });
  return {};
});

/**
 * Compares merchant ids instead of objects, because merchantsFor builds new objects on each call
 * for odette. A deactivated token doesn't count, so the customer can save the card at that
 * merchant again.
 */
const holds = (person: Person, network: Network, { merchantId }: Merchant) =>
  tokensOf(person).some(
    (each) =>
      each.merchant.merchantId === merchantId && each.network === network && each.status !== 'DEACTIVATED',
  );
const providerOf = (network: Network) => `prov-${network}`;

// Merchants without a token come first, because false sorts as 0 and true as 1. The slice also
// makes a copy, without which sort would reorder the shared merchants array. For RuPay it starts
// at index 3, which leaves m-4, m-5 and m-6 of the six standard merchants.
on('getListedMerchants', 'GET', ({ person, tail, headers }) => {
  const network = tail as Network;
  // The network comes straight from the address, so this check also rejects text that isn't a
  // network at all.
  if (!person.cards.some((card) => card.network === network)) return reply(400, {});
  return {
    // Fewer merchants accept RuPay tokens.
    merchants: merchantsFor(person)
      .slice(network === 'RUPAY' ? 3 : 0)
      .sort((one, other) => Number(holds(person, network, one)) - Number(holds(person, network, other)))
      .map((merchant) => ({
        merchantId: `${network}-${merchant.merchantId}`,
        merchantName: merchant.merchantName,
        logoUrl: merchant.icon && pictureAddress(headers.get('host'), `icons/${merchant.icon}`),
        isTokenized: holds(person, network, merchant),
      })),
    pushProvisioningProvider: providerOf(network),
  };
});

/**
 * Maps each consent id to the merchant ids it covers, with their network prefix and in the order
 * they were sent.
 */
const consentsOf = perPerson(() => new Map<string, string[]>());

export interface ConsentBody {
  consentType?: string;
  additionalDetails?: { merchantIds: string[] };
}

/**
 * Stores the consent that the customer has confirmed with an OTP, and returns the response fields with the consent's
 * id. Returns an empty object if the OTP confirmed something else.
 */
export function giveConsent(person: Person, { consentType, additionalDetails }: ConsentBody): object {
  if (consentType !== 'PROVISION_TOKEN' || !additionalDetails) return {};
  const consents = consentsOf(person);
  // Numbering by size gives unique ids as long as no consent is removed from the map: the first is
  // cn-1, the second cn-2.
  const consentId = `cn-${consents.size + 1}`;
  consents.set(consentId, additionalDetails.merchantIds);
  return { consent: { consentId } };
}

interface Push {
  merchants: string[];
  cardNetwork: Network;
  provisioningProvider: string;
  consentId: string;
}

// A consent stays stored after use. Sending the same request again passes both checks, but
// merchants that now have a token answer ALREADY_TOKENIZED.
on<Push>('postTokeniseCards', 'POST', ({ person, body, headers }) => {
  // The ids are compared with the consent as joined text, so they must be the same and in the same
  // order. An unknown consent id gives undefined, which never equals the joined text, and leads to
  // 409.
  const { merchants: ids, cardNetwork, provisioningProvider, consentId } = body;
  if (provisioningProvider !== providerOf(cardNetwork)) return reply(400, {});
  // Each consent is only valid for the merchants that the customer selected before the OTP.
  if (consentsOf(person).get(consentId)?.join() !== ids.join()) return reply(409, {});
  return {
    merchants: ids.map((id) => {
      // The prefix must fit the network of the request: 'VISA-m-1' is found for VISA but not for
      // RUPAY.
      const merchant = merchantsFor(person).find(({ merchantId }) => id === `${cardNetwork}-${merchantId}`);
      // An unknown id fails alone, and the other merchants in the request are still processed.
      if (!merchant) return { statusCode: 'FAILED', merchantName: id };
      const { merchantName, icon } = merchant;
      const answer = {
        merchantName,
        logoUrl: icon && pictureAddress(headers.get('host'), `icons/${icon}`),
      };
      // This check comes before the merchant's fixed result. Asha already has a token at m-5, so
      // on that network the answer is ALREADY_TOKENIZED and not FAILED. It also catches an id that
      // occurs twice in one request, because the first one has stored its token by then.
      if (holds(person, cardNetwork, merchant)) return { ...answer, statusCode: 'ALREADY_TOKENIZED' };
      // No token is stored for these merchants, not even when the result is PENDING.
      if (merchant.statusCode) return { ...answer, statusCode: merchant.statusCode };
      // Puts the new token at the front, so that it is listed first.
      tokensOf(person).unshift(token(merchant, cardNetwork));
      return { ...answer, statusCode: 'SUCCESS' };
    }),
  };
});
