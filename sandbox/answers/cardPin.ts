/*
 * Leads a PIN change through its steps: sending a code creates a process, a correct code verifies
 * it, and setting the PIN uses it up. Each step has to name the person's current process. Wrong
 * codes are counted per person, not per process, so starting again doesn't give new attempts.
 */
import { LONG_CODE } from '../codes';
import { on, reply } from '../handlers';
import type { Person } from '../records/person';
import { perPerson } from '../state';

// Simulates the backend endpoints that set the PIN of a plastic card after an OTP.

const MAX_WRONG_CODES = 3;

interface PinChange {
  processId: string;
  isVerified: boolean;
}
const pinOf = perPerson(() => ({ change: null as PinChange | null, wrongCodes: 0 }));

const isLockedOut = (person: Person) => pinOf(person).wrongCodes >= MAX_WRONG_CODES;
/**
 * Shared by all people, so no two processes get the same id while the module stays loaded.
 */
let started = 0;

on('sendPinChangeOtp', 'POST', ({ person }) => {
  if (isLockedOut(person)) return reply(429);
  started += 1;
  const processId = `pp-${started}`;
  // Replaces an unfinished change, whose id is no longer accepted afterwards.
  pinOf(person).change = { processId, isVerified: false };
  return { processId };
});

on<{ processId: string }>('resendPinChangeOtp', 'POST', ({ person, body }) => {
  if (isLockedOut(person)) return reply(429);
  return pinOf(person).change?.processId === body.processId ? { otpSent: true } : reply(404);
});

on<{ processId: string; otp: string }>('validatePinChangeOtp', 'PUT', ({ person, body }) => {
  const { change } = pinOf(person);
  if (isLockedOut(person)) return reply(429);
  if (change?.processId !== body.processId) return reply(404);
  if (body.otp !== LONG_CODE) {
    pinOf(person).wrongCodes += 1;
    // The count has already gone up here: the first two wrong codes get status 412, the third gets
    // 429.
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
  const { change } = pinOf(person);
  const card = person.cards.find(({ cardToken }) => cardToken === body.cardToken);
  if (!card || !change?.isVerified || change.processId !== body.processId) return reply(403);
  // Like a real bank, rejects PINs that are easy to guess: four equal digits, and "1234".
  if (!/^\d{4}$/.test(body.pin) || /^(\d)\1{3}$/.test(body.pin) || body.pin === '1234') return reply(400);
  // Makes a verified process usable once. A rejected PIN returns earlier, so the customer can try
  // another without a new code.
  pinOf(person).change = null;
  card.cardState = 'PINSET';
  return reply(202, { setCardPinSuccess: true });
});
