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
  const savita = person({ firstName: 'Savita', creditLimit: 60_000 });
  shareAccount(made, { holder: savita, member: familyMember({ firstName: 'Neel' }) });
  return made;
};
const changed = (who: Person, change: (who: Person) => void) => {
  change(who);
  return who;
};
const domestic = (who: Person) => controlsOf(who, 'ct-v').controls.domestic;

test.each<[string, Person, Parameters<typeof payingCard>[1], refusal: string | undefined]>([
  ['a card that may', holder(), { amount: 1200, where: 'online' }, undefined],
  ['somebody without one', person(), { amount: 1200 }, 'no card'],
  ['a locked card', holder({ cardStatus: 'SUSPENDED' }), { amount: 1200, where: 'by UPI' }, 'Unlock it'],
  ['a lost card', holder({ cardStatus: 'LOST' }), { amount: 1200, where: 'online' }, 'is blocked'],
  ['a closed card', holder({ cardState: 'CLOSED' }), { amount: 1200 }, 'is closed'],
  [
    'a card that is virtual so far',
    holder({ virtual: true }),
    { amount: 1200, where: 'in stores' },
    'plastic',
  ],
  ['the same in the app', holder({ virtual: true }), { amount: 1200, where: 'online' }, undefined],
  [
    'a card that is switched off online',
    changed(holder(), (who) => Object.assign(domestic(who), { allowEcom: false })),
    { amount: 1200, where: 'online' },
    'deactivated payments online',
  ],
  [
    'more than the customer allows at once',
    changed(holder(), (who) => Object.assign(limitsOf(who), { amountLimit: 1000 })),
    { amount: 1200, where: 'by UPI' },
    '₹ 1,000.00',
  ],
  ['a loan, whatever that limit', holder(), { amount: 55_000 }, undefined],
  ['more than is left', holder(), { amount: 65_000 }, 'more than your available limit'],
  ['a card of the other network', holder(), { amount: 1200, network: 'RUPAY' }, 'no card'],
  ['a member abroad', member(), { amount: 1200, where: 'online', isAbroad: true }, 'Savita has locked'],
  ['a member at home', member(), { amount: 1200, where: 'in stores' }, undefined],
])('%s pays, or says why not', (_, who, payment, refusal) => {
  const answer = payingCard(who, payment);
  if (refusal) expect(answer.refusal).toContain(refusal);
  else expect(answer.card).toBe(who.cards[0]);
});

test('another card pays where the first one may not', () => {
  const cards = [card({ cardStatus: 'LOST' }), card({ cardToken: 'ct-r', network: 'RUPAY' })];
  const who = person({ cards });
  expect(payingCard(who, { amount: 10, where: 'online' }).card).toBe(cards[1]);
});
