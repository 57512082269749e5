/*
 * Serves the usage controls of a card and the payment limits of a person, and writes changes into
 * the objects that controlsOf and limitsOf return. Later reads show a change only because those
 * functions give back the same object again. `merge` does the writing for controls and limits, so
 * a request needs to contain only the fields that change. The swipe-to-pay state and the bank's
 * suggestion are kept separately in `switches`.
 */
import { on, reply, type SignedInCall } from '../handlers';
import { type CardControl, controlsOf, limitsOf } from '../records/cardControl';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints for the usage controls and payment limits of cards.

const switches = perPerson(({ isNewToControls }) => ({
  swipeToPay: 'ENABLED' as 'ENABLED' | 'DISABLED',
  /** Usage controls that the bank suggests to switch on. */
  issuerOffer: isNewToControls ? { domestic: { allowEcom: true } } : {},
}));

type Fields = Record<string, unknown>;

/** Merges `changes` into `into`, including nested objects. Fields that `changes` doesn't contain keep their value. */
function merge(into: Fields, changes: Fields): void {
  // A nested object needs a counterpart in `into`, since the fields are written there. Arrays
  // count as objects and merge by index: [1, 2] merged into [3, 4, 5] gives [1, 2, 5]. Null
  // replaces the old value.
  for (const [key, value] of Object.entries(changes)) {
    if (typeof value === 'object' && value !== null) merge(into[key] as Fields, value as Fields);
    else into[key] = value;
  }
}

on('cardAuthControlsList', 'GET', ({ person, tail }) =>
  person.cards.some(({ cardToken }) => cardToken === tail)
    ? { authControl: [controlsOf(person, tail)] }
    : reply(404),
);

const changeControls = ({ person, tail, body }: SignedInCall<{ controls: Fields }>) => {
  // Searches only the person's own cards, so a token that belongs to someone else gets status 404.
  const control = person.cards
    .map(({ cardToken }) => controlsOf(person, cardToken))
    .find(({ token }) => token === tail);
  if (!control) return reply(404);
  merge(control.controls, body.controls);
  return {};
};
on('updateAuthControlsV4', 'PUT', changeControls);
on('updateAuthControlsV2', 'PUT', changeControls);

// Describes the first card only, and needs the person to have at least one.
on('authControlList', 'GET', ({ person }) => ({
  authControl: [controlsOf(person, person.cards[0].cardToken)],
}));

on('overLimit', 'GET', ({ person }) => {
  const { generic } = controlsOf(person, person.cards[0].cardToken).controls;
  return { overLimitLocked: generic.overLimitLocked, allowOverLimit: generic.allowOverLimit };
});
// Changes the same generic controls of the first card that the GET handler reads.
on<{ allowOverLimit: boolean }>('overLimit', 'PUT', ({ person, body }) => {
  controlsOf(person, person.cards[0].cardToken).controls.generic.allowOverLimit = body.allowOverLimit;
  return {};
});

const swipeControls = (person: Person) => ({
  controls: [{ type: 'swipe2pay', state: switches(person).swipeToPay }],
});
on('getAcsControlsState', 'GET', ({ person }) => swipeControls(person));
on<{ state: 'ENABLED' | 'DISABLED' }>('patchAcsControls', 'PATCH', ({ person, body }) => {
  switches(person).swipeToPay = body.state;
  return swipeControls(person);
});

on('getIssuerControls', 'GET', ({ person }) => ({ issuerAuthControls: switches(person).issuerOffer }));
on<Record<'domestic' | 'international', Fields | undefined>>('updateControls', 'PUT', (call) => {
  // The defaults matter: merging an undefined region would overwrite all its controls, whereas an
  // empty object leaves them alone.
  const { domestic = {}, international = {} } = call.body;
  // The suggestion ends once the customer has replied, so getIssuerControls returns an empty
  // object from then on.
  switches(call.person).issuerOffer = {};
  return changeControls({ ...call, body: { controls: { domestic, international } } });
});

/** Locks the usage controls that the main card holder doesn't allow for an add-on card. */
export function lockForMember(
  control: CardControl,
  allowed: Readonly<Record<string, Readonly<Record<string, boolean>>>>,
): void {
  for (const [domain, flags] of Object.entries(allowed)) {
    // Refers to the control's own object, so setting a lock below changes the card's controls
    // directly.
    const locks: Fields = control.controls[domain as 'domestic' | 'international'];
    for (const [flag, isAllowed] of Object.entries(flags)) {
      // allowEcom becomes ecomlockedbyparent. Both sides are compared in lower case, so the lock's
      // real key may be capitalised differently. Flags without a matching lock are skipped.
      const name = `${flag.slice('allow'.length)}LockedByParent`.toLowerCase();
      const lock = Object.keys(locks).find((key) => key.toLowerCase() === name);
      if (lock) locks[lock] = !isAllowed;
    }
  }
}

on('velocityList', 'GET', ({ person }) => ({ velocityProfile: [limitsOf(person)] }));
on('velocityListV2', 'GET', ({ person, query }) => ({
  velocityProfile: [limitsOf(person, query.get('velocityWindow') === 'DAY' ? 'day' : 'each')],
}));

on<Fields>('velocityPutListV2', 'PUT', ({ person, tail, body }) => {
  // Checked before the lookup, so these customers get status 403 whatever token they send.
  if (person.product.relationshipLevel === 1)
    return reply(403, { message: 'Only the main card holder can change these limits' });
  // The token in the tail decides which set of limits changes: the default one or the one for a
  // day.
  const own = [limitsOf(person), limitsOf(person, 'day')].find(({ token }) => token === tail);
  if (!own) return reply(404);
  merge(own, body);
  return {};
});
