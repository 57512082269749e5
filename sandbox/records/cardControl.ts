import type { Person } from './person';

// Controls of the simulated cards: payment limits, and switches for payment types such as online payments.

const channels = () => ({
  allowATM: true,
  atmLocked: false,
  atmLockedByParent: false,
  allowContactless: true,
  contactlessLocked: false,
  contactlessLockedByParent: false,
  allowEcom: true,
  ecomLocked: false,
  ecomLockedByParent: false,
  allowPOS: true,
  posLocked: false,
  posLockedByParent: false,
  allowDebit: true,
  debitLockedByParent: false,
});

const cardControl = (cardToken: string) => ({
  token: `ctl-${cardToken}`,
  parentAuthControlToken: `par-${cardToken}`,
  controls: {
    domestic: { ...channels(), allowBharatQR: true, bharatQRLocked: false, bharatQRLockedByParent: false },
    international: channels(),
    generic: {
      allowSwipeToPay: true,
      swipeToPayLocked: false,
      allowOverLimit: true,
      overLimitLocked: false,
    },
  },
});
export type CardControl = ReturnType<typeof cardControl>;

/**
 * Returns the default per transaction limits, in rupees: `amountLimit` for all payments, and a separate limit for each
 * type of payment.
 */
const limits = (token: string) => ({
  token,
  amountLimit: 50_000,
  transactionLimits: {
    domesticTransactionLimits: {
      ecomLimit: 40_000,
      posLimit: 30_000,
      atmLimit: 10_000,
      contactlessLimit: 5000,
      bharatQRLimit: 20_000,
      ecomCofLimit: 15_000,
      tapAndPayLimit: 5000,
    },
    internationalTransactionLimits: {
      ecomLimit: 40_000,
      posLimit: 30_000,
      atmLimit: 10_000,
      contactlessLimit: 5000,
      ecomCofLimit: 15_000,
      tapAndPayLimit: 5000,
    },
  },
});
type Limits = ReturnType<typeof limits>;

/** Returns the usage controls of a new card. Some types of payments are switched off. */
function newControl({ cards, product, isNewToControls }: Person, cardToken: string): CardControl {
  const control = cardControl(cardToken);
  const { domestic, international } = control.controls;
  const card = cards.find((each) => each.cardToken === cardToken);
  // Add-on card holders can only pay abroad after the main card holder has allowed it. A card that isn't in `cards` is
  // an add-on card, because only the customer's own cards are in this list.
  if (!card || product.relationshipLevel === 1)
    Object.assign(international, {
      atmLockedByParent: true,
      contactlessLockedByParent: true,
      ecomLockedByParent: true,
      posLockedByParent: true,
    });
  if (card?.virtual) lockForPlastic(control, true);
  // Switches off online payments for the test customers to whom the app suggests switching them on.
  if (isNewToControls || (card?.virtual && card.cardLevelType === 'FLOATER')) domestic.allowEcom = false;
  return control;
}

/** Locks or unlocks the payment types that need a plastic card: ATMs, contactless payments and card machines. */
export function lockForPlastic({ controls }: CardControl, isLocked: boolean): void {
  for (const domain of [controls.domestic, controls.international])
    Object.assign(domain, { atmLocked: isLocked, contactlessLocked: isLocked, posLocked: isLocked });
}

const known = new WeakMap<Person, Map<string, CardControl>>();

export function controlsOf(person: Person, cardToken: string): CardControl {
  const own = known.get(person) ?? new Map<string, CardControl>();
  known.set(person, own);
  const control = own.get(cardToken) ?? newControl(person, cardToken);
  own.set(cardToken, control);
  return control;
}

const limitsByPerson = new WeakMap<Person, { each: Limits; day: Limits }>();

/** Returns the customer's payment limits: for each payment ("each"), or for all payments of a day ("day"). */
export function limitsOf(person: Person, window: 'each' | 'day' = 'each'): Limits {
  const { cardHolderToken } = person;
  const own = limitsByPerson.get(person) ?? {
    each: limits(`vel-${cardHolderToken}`),
    day: limits(`vel-day-${cardHolderToken}`),
  };
  limitsByPerson.set(person, own);
  return own[window];
}
