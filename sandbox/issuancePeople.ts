/*
 * Builds the test customers who are waiting for a card: applicants who must still activate it, and
 * card holders whose plastic card is under way. Each entry in the two lists holds only what is
 * special about that customer. `whoIs` adds the personal data, and `applicant` or `person`
 * completes the record. Everyone's number follows from the position in the lists, with the second
 * list continuing where the first one ends.
 */
import { applicant } from './records/applicant';
import { type Application, application } from './records/application';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { type Delivery, delivery } from './records/delivery';
import { inboxMessage } from './records/inboxMessage';
import { type Person, person } from './records/person';
import { under } from './under';

interface Who extends Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'> {
  /**
   * Key in `tenants`. If it's left out, `whoIs` uses "SIB".
   */
  bankCode?: string;
}

/** Test customers whose card is ready and must be activated. */
const ready: (Who & { application: Partial<Application> })[] = [
  {
    name: 'neha',
    about: 'applicant whose card is ready',
    firstName: 'Neha',
    lastName: 'Kapoor',
    application: {},
  },
  {
    name: 'om',
    about: 'applicant whose card is ready; must verify the SIM first',
    firstName: 'Om',
    lastName: 'Prakash',
    bankCode: 'IDIB',
    application: { mustVerifySim: true },
  },
  {
    name: 'pia',
    about: 'applicant whose card is ready; must verify a bank account first',
    firstName: 'Pia',
    lastName: 'Dsouza',
    bankCode: 'BOB',
    application: { unverifiedAccount: { vendor: 'V1', isAskedLate: true } },
  },
  {
    name: 'zubin',
    about: 'applicant with long names and a high risk rating, whose card is ready',
    firstName: 'Venkatanarasimharaju',
    lastName: 'Krishnamoorthy Subramanian',
    application: { riskType: 'HIGH' },
  },
];

/**
 * Returns a delivery that also has the courier's own message. Only the older tracking page of the app shows this
 * message.
 */
const courier = (
  description: string,
  details: Partial<Delivery> = {},
  place: { location?: string; eventDate?: string } = {},
): Delivery => delivery('IN_TRANSIT', { shippingActivityList: [{ description, ...place }], ...details });

/** Test customers whose virtual card is active, but whose plastic card isn't delivered yet. */
const underWay: (Who &
  Partial<Pick<Person, 'address' | 'inbox'>> & { delivery: Delivery; number?: string })[] = [
  {
    name: 'qadir',
    about: 'card holder whose plastic card is on its way',
    firstName: 'Qadir',
    lastName: 'Ansari',
    delivery: delivery('IN_TRANSIT'),
    inbox: [
      inboxMessage({
        title: 'Your card is on its way',
        body: 'See what you can do with it once it arrives.',
        time: '1h ago',
        read: false,
        ctaText1: 'See more',
        ctaLink1: 'CardDeliveryStatus',
        cta1RedirectType: 'SCREEN',
      }),
    ],
  },
  {
    name: 'rita',
    about: 'card holder whose plastic card was returned by the courier',
    firstName: 'Rita',
    lastName: 'Fernandes',
    delivery: delivery('DELIVERYRETURNED'),
    address: {
      line1: 'Flat 1204, Tower 7, Lakeside Residency Cooperative Housing Society',
      line2: 'Old Mumbai Pune Highway, Sector 27 North',
      line3: 'Opposite Chandrashekhar Multispeciality Hospital',
      city: 'Pune',
      state: 'Maharashtra',
      pinCode: '411001',
    },
  },
  {
    name: 'tapan',
    about: 'card holder whose returned plastic card will be sent again',
    firstName: 'Tapan',
    lastName: 'Sen',
    delivery: delivery('DELIVERYRETURNED'),
  },
  {
    name: 'sunil',
    about: 'card holder whose plastic card was delivered; its QR code is KIT-7890',
    firstName: 'Sunil',
    lastName: 'Chhetri',
    number: '4111111111117890',
    delivery: courier(
      'SHIPMENT DELIVERED',
      { receivedBy: 'Ravi', statusList: delivery('DELIVERED').statusList },
      { location: 'Pune', eventDate: daysFromNow(0) },
    ),
  },
  {
    name: 'vimala',
    about: 'card holder who wasn’t at home when the courier came',
    firstName: 'Vimala',
    lastName: 'Raman',
    delivery: courier('DELIVERY ATTEMPTED-PREMISES CLOSED', { awbNumber: '1234567890123' }),
  },
  {
    name: 'rukmini',
    about: 'card holder whose plastic card is late',
    firstName: 'Rukmini',
    lastName: 'Devan',
    delivery: courier('DELAY CAUSED BEYOND CONTROL', { expectedDeliveryDate: daysFromNow(4) }),
  },
  {
    name: 'odette',
    about: 'card holder whose plastic card was returned; uses the older delivery page',
    firstName: 'Odette',
    lastName: 'Pinto',
    delivery: courier("RETURNED TO ORIGIN AT SHIPPER'S REQUEST"),
  },
  {
    name: 'pranav',
    about: 'card holder whose plastic card is on its way; uses the older delivery page',
    firstName: 'Pranav',
    lastName: 'Mistry',
    bankCode: 'FED',
    delivery: courier(
      'SHIPMENT ARRIVED',
      { expectedDeliveryDate: daysFromNow(2), latestStatus: 'In transit' },
      { location: 'Pune', eventDate: daysFromNow(0) },
    ),
  },
];

/**
 * The first list has four people, who get 470 to 473, and the second has eight, who get 474 to
 * 481. Inserting someone shifts the number of everybody after them, and with it their PAN and the
 * other data made from it. These numbers must not overlap with those of other test customers.
 */
const FIRST_NUMBER = 470;
/**
 * A bank code that isn't listed here would give a product without a tenant ID, and TypeScript
 * wouldn't report it, because any string is accepted as a key.
 */
const tenants: Record<string, number> = { SIB: 12, FED: 14, BOB: 15, IDIB: 18 };

function whoIs({ bankCode = 'SIB', ...who }: Who, number: number): Partial<Person> {
  return {
    ...who,
    email: `${who.name}.${who.lastName.split(' ')[0].toLowerCase()}@example.com`,
    pan: `ABCPK0${number}Z`,
    product: { productCode: 'QV', tenantId: tenants[bankCode], bankCode, relationshipLevel: 0 },
  };
}

/**
 * In both lists, one field is taken out before the rest goes to `whoIs`: `application`, because
 * it's merged with defaults, and `number`, because it belongs to the card and not to the person.
 */
export const issuancePeople = under('Getting the card', () => [
  ...ready.map(({ application: known, ...who }, index) => {
    const own = FIRST_NUMBER + index;
    // Picks just the identifying fields, so that nothing else of a finished card holder gets into
    // an applicant's record. The application then starts with address, offer and card settled, and
    // `known` comes last so that an entry can override or extend this.
    const { mobile, customerNo, cardHolderToken, phone } = cardHolder(own);
    return applicant({
      ...{ mobile, customerNo, cardHolderToken, phone },
      ...whoIs(who, own),
      application: application({ isAddressSettled: true, isOfferTaken: true, hasCard: true, ...known }),
    });
  }),
  ...underWay.map(({ number, ...who }, index) => {
    // Skips the numbers of the first list. For "qadir", the first entry, this is 470 + 4 + 0 =
    // 474.
    const own = FIRST_NUMBER + ready.length + index;
    // The order matters: `whoIs` follows `cardHolder`, so the customer's own name, email and
    // product replace the general ones. The virtual card's number ends in the customer's number,
    // such as 4474 for "qadir", unless the entry sets one. "sunil" does, so that his card ends in
    // the 7890 of his QR code.
    return person({
      ...cardHolder(own),
      ...whoIs(who, own),
      cards: [
        card({
          cardToken: `ct-v-${own}`,
          number: number ?? `4111111111114${own}`,
          virtual: true,
          cardState: 'EMBOSSED',
        }),
      ],
    });
  }),
]);
