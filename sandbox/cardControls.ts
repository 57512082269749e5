/*
 * Answers the requests that read and change a card's controls and a customer's limits. Both are
 * created at first use and kept in weak maps by `Person` object, so a new `Person` object starts
 * with new ones. Changes are merged into the stored object itself, which the next read returns.
 */
import { on, reply, type SignedInCall } from './handlers';
import { type CardControl, cardControl, type Limits, limits } from './records/cardControl';
import type { Person } from './records/person';

// What a card may do, and how much at once.

const controls = new WeakMap<Person, Map<string, CardControl>>();
const limitsByPerson = new WeakMap<Person, Limits>();

/**
 * Doesn't check that the card belongs to the person. Callers do that first.
 */
export function controlsOf(person: Person, cardToken: string): CardControl {
  const own = controls.get(person) ?? new Map<string, CardControl>();
  controls.set(person, own);
  const control = own.get(cardToken) ?? cardControl(cardToken);
  own.set(cardToken, control);
  return control;
}

export function limitsOf(person: Person): Limits {
  const own = limitsByPerson.get(person) ?? limits(`vel-${person.cardHolderToken}`);
  limitsByPerson.set(person, own);
  return own;
}

type Fields = Record<string, unknown>;

/** What a change doesn't name stays as it was. */
function merge(into: Fields, changes: Fields): void {
  // Goes down into nested objects, which must already exist in `into`. A null replaces the old
  // value.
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

/**
 * Here `tail` is the token of the controls, not of the card, so the search covers all the person's
 * cards.
 */
const changeControls = ({ person, tail, body }: SignedInCall<{ controls: Fields }>) => {
  const control = person.cards
    .map(({ cardToken }) => controlsOf(person, cardToken))
    .find(({ token }) => token === tail);
  if (!control) return reply(404);
  merge(control.controls, body.controls);
  return {};
};
on('updateAuthControlsV4', 'PUT', changeControls);
on('updateAuthControlsV2', 'PUT', changeControls);

on('velocityListV2', 'GET', ({ person }) => ({ velocityProfile: [limitsOf(person)] }));

on<Fields>('velocityPutListV2', 'PUT', ({ person, tail, body }) => {
  const own = limitsOf(person);
  if (own.token !== tail) return reply(404);
  merge(own, body);
  return {};
});
