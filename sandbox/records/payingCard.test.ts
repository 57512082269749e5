/*
 * Checks which card may make a payment, or which text explains the refusal. Each table row pairs a
 * customer with a payment and a fragment of the expected refusal, and a row without a fragment
 * expects the customer's first card. The customers are built, shared or changed while the table is
 * created, before the tests run.
 */
import { type Card, card } from './card';
import { controlsOf, limitsOf } from './cardControl';
import { familyMember } from './familyMember';
import { payingCard } from './payingCard';
import { type Person, person } from './person';
import { shareAccount } from './sharedAccount';

const holder = (details: Partial<Card> = {}) => person({ cards: [card(details)], creditLimit: 60_000 });
const member = () => {
  const made = person({
    cards: [card()],
    product: { productCode: 'QV', tenantId: 12, bankCode: 'SIB', relationshipLevel: 1 },
  });
  // The member's own first name isn't Savita, so the row "abroad" passes only if the refusal takes
  // the name from the shared account's holder.
  const savita = person({ firstName: 'Savita', creditLimit: 60_000 });
  shareAccount(made, { holder: savita, member: familyMember({ firstName: 'Neel' }) });
  return made;
};
/**
 * Changes the customer in place and returns the same object, so that a table row can do it in one
 * expression. Each row needs its own customer, or the change would leak into other rows.
 */
const changed = (who: Person, change: (who: Person) => void) => {
  change(who);
  return who;
};
const domestic = (who: Person) => controlsOf(who, 'ct-v').controls.domestic;

// Loans have no `where`, so they skip the card's payment limits: 55,000 passes and 65,000 fails
// only at the available limit.
test.each<[string, Person, Parameters<typeof payingCard>[1], refusal: string | undefined]>([
  ['an active card', holder(), { amount: 1200, where: 'online' }, undefined],
  ['a payment without a card', person(), { amount: 1200 }, 'no card'],
  ['a locked card', holder({ cardStatus: 'SUSPENDED' }), { amount: 1200, where: 'by UPI' }, 'Unlock it'],
  ['a lost card', holder({ cardStatus: 'LOST' }), { amount: 1200, where: 'online' }, 'is blocked'],
  ['a closed card', holder({ cardState: 'CLOSED' }), { amount: 1200 }, 'is closed'],
  ['a virtual card in a store', holder({ virtual: true }), { amount: 1200, where: 'in stores' }, 'plastic'],
  ['a virtual card online', holder({ virtual: true }), { amount: 1200, where: 'online' }, undefined],
  [
    'a card with online payments switched off',
    changed(holder(), (who) => Object.assign(domestic(who), { allowEcom: false })),
    { amount: 1200, where: 'online' },
    'deactivated payments online',
  ],
  [
    'an amount above the customer’s own limit',
    changed(holder(), (who) => Object.assign(limitsOf(who), { amountLimit: 1000 })),
    { amount: 1200, where: 'by UPI' },
    '₹ 1,000.00',
  ],
  ['a loan above that limit', holder(), { amount: 55_000 }, undefined],
  ['an amount above the available limit', holder(), { amount: 65_000 }, 'more than your available limit'],
  ['a network without a card', holder(), { amount: 1200, network: 'RUPAY' }, 'no card'],
  ['an add-on card abroad', member(), { amount: 1200, where: 'online', isAbroad: true }, 'Savita has locked'],
  ['an add-on card in India', member(), { amount: 1200, where: 'in stores' }, undefined],
])(
  '`payingCard` returns the card that can pay, or the reason why no card can: %s',
  (_, who, payment, refusal) => {
    const answer = payingCard(who, payment);
    // `toBe` compares identity, so a copy of the card would fail.
    if (refusal) expect(answer.refusal).toContain(refusal);
    else expect(answer.card).toBe(who.cards[0]);
  },
);

// The hindrances are a text for the lost card and undefined for the second, so the search for
// undefined finds index 1.
test('if the customer’s first card was reported lost, `payingCard` returns their second card', () => {
  const cards = [card({ cardStatus: 'LOST' }), card({ cardToken: 'ct-r', network: 'RUPAY' })];
  const who = person({ cards });
  expect(payingCard(who, { amount: 10, where: 'online' }).card).toBe(cards[1]);
});
