/*
 * Changes a card's PIN in steps: send a code, validate it, then set the PIN with the same process
 * ID. Each person has one change at a time, so sending a new code replaces the earlier process and
 * its verification. Wrong codes are counted per person, across processes.
 */
import { on, reply } from './handlers';
import type { Person } from './records/person';

// The PIN of a physical card. A code by SMS proves who changes it.

/** No SMS leaves the sandbox: the code is always this one. */
const CODE = '123456';
const MAX_WRONG_CODES = 3;

interface PinChange {
  processId: string;
  isVerified: boolean;
}
const changes = new WeakMap<Person, PinChange>();
const wrongCodes = new WeakMap<Person, number>();

const isLockedOut = (person: Person) => (wrongCodes.get(person) ?? 0) >= MAX_WRONG_CODES;
let started = 0;

on('sendPinChangeOtp', 'POST', ({ person }) => {
  if (isLockedOut(person)) return reply(429);
  started += 1;
  const processId = `pp-${started}`;
  changes.set(person, { processId, isVerified: false });
  return { processId };
});

on<{ processId: string }>('resendPinChangeOtp', 'POST', ({ person, body }) => {
  if (isLockedOut(person)) return reply(429);
  return changes.get(person)?.processId === body.processId ? { otpSent: true } : reply(404);
});

on<{ processId: string; otp: string }>('validatePinChangeOtp', 'PUT', ({ person, body }) => {
  const change = changes.get(person);
  // Comes before the code is compared, so even the correct code gets 429 once the person is locked
  // out.
  if (isLockedOut(person)) return reply(429);
  if (change?.processId !== body.processId) return reply(404);
  if (body.otp !== CODE) {
    // The first and second wrong codes get 412, the third 429. A correct code doesn't reset the
    // count.
    wrongCodes.set(person, (wrongCodes.get(person) ?? 0) + 1);
    return reply(isLockedOut(person) ? 429 : 412);
  }
  change.isVerified = true;
  return reply(201, { otpVerified: true });
});

interface PinBody {
  processId: string;
  cardToken: string;
  cardHolderToken: string;
  pin: string;
}
on<PinBody>('set_update_card_pin', 'PUT', ({ person, body }) => {
  const change = changes.get(person);
  const card = person.cards.find(({ cardToken }) => cardToken === body.cardToken);
  if (!card || !change?.isVerified || change.processId !== body.processId) return reply(403);
  // The same digit four times, or the best known row of them.
  if (!/^\d{4}$/.test(body.pin) || /^(\d)\1{3}$/.test(body.pin) || body.pin === '1234') return reply(400);
  // A verified code sets one PIN. A rejected PIN returns earlier, so the customer can try another.
  changes.delete(person);
  card.cardState = 'PINSET';
  return reply(202, { setCardPinSuccess: true });
});
