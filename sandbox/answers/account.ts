/*
 * Builds its replies from the person record, without assigning to that record here. The card
 * status carries most of the logic: one status is settled from several sources, and the dashboard
 * state and the list of cards follow from it. The smaller replies turn single properties of the
 * person into the feature and block code lists that the app expects.
 */
import { on } from '../handlers';
import { holdsCard } from '../records/application';
import { listedCard } from '../records/card';
import { cardStart, type Person } from '../records/person';
import { CARD_BANK } from '../records/upi';
import { paymentStatusOf } from './depositOrders';
import { moveStatusOf } from './moves';

// Simulates the backend endpoints that the app calls after the login, before the first page opens.

const productOf = ({ product, cards }: Person) => ({ ...product, networkCode: cards[0]?.network ?? 'VISA' });

const existingCards = ({ cards }: Person) => cards.filter((card) => card.cardStatus !== 'NOT_CREATED');

// The network of the first card overrides a network code in the stored product. A customer without
// cards gets "VISA".
on('customerProducts', 'GET', ({ person }) => ({ customerProductDetails: [productOf(person)] }));

on('cardStatus', 'GET', ({ person, headers }) => {
  // The header `network-mode` requests one card by its network, such as "RUPAY". The response then contains the full
  // card number.
  const network = headers.get('network-mode');
  if (network) {
    // Cards that haven't been created yet are included here, unlike in the masked list below. A
    // network without a card gives an empty list.
    const cards = person.cards.filter((card) => card.network === network);
    return { cardDetailsList: cards.map((card) => listedCard(card, { masked: false })) };
  }
  // The order sets the priority: a move to another card comes first, then a payment, then the
  // stored status. Each source must return null or undefined to let the next one decide.
  const status = moveStatusOf(person, headers) ?? paymentStatusOf(person) ?? person.status;
  const isCardHolder = status === 'CARD_HOLDER';
  // The conditional spreads add nothing if their condition is falsy, so those fields are absent
  // instead of null. `cardStart` is spread after the fixed fields and would override one with the
  // same name.
  return {
    status,
    subStatus: null,
    appDashboardState: isCardHolder ? 3 : 0,
    offeredNetwork: productOf(person).networkCode,
    firstName: person.firstName,
    lastName: person.lastName,
    mobileNumber: person.mobile,
    mobileNo: person.mobile,
    embosserNameLine1: (person.nameOnCard ?? person).firstName,
    embosserNameLine2: (person.nameOnCard ?? person).lastName,
    shortCode: person.shortCode,
    cardHolderToken: person.cardHolderToken,
    cardProductId: `cp-${person.cardHolderToken}`,
    cardProductEntityType: 3,
    allowAddressUpdate: !person.application.isAddressFixed,
    checkRevisedLimit: person.application.revisedLimit !== null,
    ...cardStart(person),
    ...(person.application.riskType && { riskType: person.application.riskType }),
    ...(person.move?.stage === 'MADE' && { isMigration: true }),
    ...(person.delivery && {
      awbNumber: person.delivery.awbNumber,
      newDeliveryDetails: { trackingActiveV2: !person.delivery.shippingActivityList },
    }),
    ...(holdsCard({ status })
      ? { cardDetailsList: existingCards(person).map((card) => listedCard(card, { masked: true })) }
      : {}),
  };
});

on('get_card_delivery_address', 'GET', ({ person: { address } }) => ({
  ...address,
  deliveryAddress: address,
}));
on('postInstalledApps', 'POST', () => ({}));

// The last three features hold empty objects, and their keys exist only if the customer qualifies.
// `rupayEnabled` is true for a RuPay card in any status, even one that isn't created yet.
on('getPersonalizedFeatures', 'GET', ({ person }) => ({
  UPI: {
    featureConfig: {
      upiEnabled: true,
      rupayEnabled: person.cards.some((card) => card.network === 'RUPAY'),
      isSwitchLive: person.isSwitchLive,
      iin: CARD_BANK,
    },
    name: 'UPI',
    id: 8,
    state: 'invited',
  },
  EMI: {},
  TRIP_MODE: {},
  ...(person.rekyc && { DEMOG: {} }),
  ...(person.rewards.hasPass && { VOREDOV: {} }),
  ...(person.rewards.fiveX?.hasRanges && { '5x_Ration': {} }),
}));
on('getBlockCodes', 'GET', ({ person }) => ({ blockCodes: person.curing ? [{ blockCode: 'KYD' }] : [] }));
// Depends on the same `curing` value as the block codes, so both lists are filled or empty
// together. The link uses the request's own host, so it leads back to the address that the app has
// called.
on('getBlockCodesCuring', 'GET', ({ person, headers }) => ({
  data: person.curing
    ? [
        {
          automatedCuringStatus: person.curing,
          captureLink: `http://${headers.get('host')}/sandbox/account-pages/curing`,
        },
      ]
    : [],
}));
