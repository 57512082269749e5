/*
 * Links two records of the same relationship: an entry in the main card holder's `family` list and
 * the invited person's own account, matched by `realId` and `cardHolderToken`. An invitation
 * creates the entry and resets the person's application. Accepting and then saving an address move
 * both records on through `proceed`, and `familyApprove` activates the card and shares the
 * account. Some family members have no account of their own, so the card and spending endpoints
 * fall back to data kept with the main card holder.
 */
import { on, onOpen, reply, type SignedInCall } from '../handlers';
import { helpPage } from '../helpPage';
import { invited, moveOn } from '../records/application';
import { sumOf } from '../records/bill';
import { spendsSinceBill } from '../records/billing';
import { type CardControl, controlsOf } from '../records/cardControl';
import { type FamilyMember, familyMember } from '../records/familyMember';
import { availableOf, book, fee } from '../records/ledger';
import type { Person } from '../records/person';
import { shareAccount, shareOf } from '../records/sharedAccount';
import { allPeople, isMobile, personWithMobile } from '../state';
import { lockForMember } from './cardControls';

// Simulates the backend endpoints for add-on cards: invitations, spending controls, and the application of the invited
// person.

/**
 * Finds the main card holder who has invited a person, and the person's entry in the main card holder's family list.
 */
function membershipOf(person: Person): { holder: Person; member: FamilyMember } | undefined {
  // Stops at the first match, which relies on a person being in one family list at most.
  // `addFamilyDetails` keeps to this by refusing people who already have a membership. The status
  // isn't checked, so an entry with any status counts.
  for (const holder of allPeople()) {
    const member = holder.family.find(({ realId }) => realId === person.cardHolderToken);
    if (member) return { holder, member };
  }
  return undefined;
}

/** Returns the main card holder of the account. Returns `person` if they are the main card holder. */
export const holderOf = (person: Person): Person => membershipOf(person)?.holder ?? person;

/** Returns a family member's own account in the sandbox. Undefined for family members who can't log in there. */
const personOf = ({ realId }: FamilyMember) =>
  allPeople().find(({ cardHolderToken }) => cardHolderToken === realId);

/** Returns the monthly limit of a customer's card, and the amount that is left to spend. */
export function spendable(person: Person) {
  // An add-on card has the limit from the family entry, other cards the credit limit. Because of
  // `??`, a monthly limit of 0 would stay 0.
  const monthlyAmountLimit = shareOf(person)?.member.monthlyLimit ?? person.creditLimit;
  return { monthlyAmountLimit, availableBalance: availableOf(person) };
}

/**
 * Picks the fields for the app, so that the limit and card type stay out of the response.
 */
const listed = ({ realId, firstName, mobileNo, status, relationshipType }: FamilyMember) => ({
  ...{ realId, firstName, mobileNo, status, relationshipType },
});

on('familyList', 'GET', ({ person }) => {
  // Level 1 marks an add-on card holder, who can neither invite others nor see the family page.
  // For a main card holder, 'OPEN' allows both and 'CLOSED' neither. Another value shows the page
  // without allowing new members.
  const isMember = person.product.relationshipLevel === 1;
  const holder = holderOf(person);
  return {
    activeRelationships: person.family.map(listed),
    newFamilyMembersAllowed: !isMember && person.familyInvites === 'OPEN',
    // The bank "ZARA" has no add-on cards, so the app doesn't show the family page.
    familyScreenToBeShown:
      !isMember && person.familyInvites !== 'CLOSED' && person.product.bankCode !== 'ZARA',
    addOnMembersCount: person.family.filter(({ status }) => status === 'ACTIVATED').length,
    primaryCardholderName: `${holder.firstName} ${holder.lastName}`,
  };
});

on('familySuggestions', 'GET', ({ person }) => person.suggestedFamily);

/**
 * Also used on approval, so the fee that the app shows is the fee that is charged.
 */
const joiningFees = { FP: 0, FM: 1500 } as const;

on('familyCardType', 'GET', () => ({
  feeDetails: Object.entries(joiningFees).map(([logoShortCode, joiningFee]) => ({
    logoShortCode,
    joiningFee,
  })),
}));

interface Invitation {
  firstName: string;
  lastName: string | null;
  mobileNumber: string;
  relationShip?: string;
  limit: number;
  cardType: 'FP' | 'FM';
  bypassCreditOfferCheck: boolean;
}

on<Invitation>('addFamilyDetails', 'POST', ({ person, body }) => {
  const { firstName, lastName, mobileNumber, relationShip, limit, cardType, bypassCreditOfferCheck } = body;
  // The main card holder's credit limit is the highest value allowed: with 50,000, a limit of
  // 50,000 passes and 50,001 gets 400. `isInteger` also refuses strings and missing values.
  const isLimit = Number.isInteger(limit) && limit > 0 && limit <= person.creditLimit;
  if (!firstName || !relationShip || !isMobile(mobileNumber) || !isLimit) return reply(400, {});
  if (person.familyInvites !== 'OPEN') return reply(403, {});
  // An entry with an ended status doesn't count as a duplicate here.
  if (person.family.some(({ mobileNo, status }) => mobileNo === mobileNumber && !hasEnded.includes(status)))
    return reply(204);

  const relative = personWithMobile(mobileNumber);
  const { application, flags, product } = relative;
  // Refuses the customer's own number, people who already have a card, and people who are already
  // in a family list.
  if (relative === person || application.hasCard || membershipOf(relative)) return reply(412, {});
  // A person with an open offer of their own would lose it by being invited. The first request
  // therefore gets 417 with the bank code and changes nothing; repeating it with
  // `bypassCreditOfferCheck` goes ahead.
  const hasOffer = application.hasApplied && !application.refusal && relative.status === 'OFFER';
  if (hasOffer && !bypassCreditOfferCheck)
    return new Response(product.bankCode.toLowerCase(), { status: 417 });

  // `realId` must be the relative's `cardHolderToken`, because `membershipOf` and `personOf` find
  // each other's records by it.
  person.family.push(
    familyMember({
      realId: relative.cardHolderToken,
      firstName,
      lastName: lastName ?? undefined,
      mobileNo: mobileNumber,
      status: 'INVITED',
      relationshipType: relationShip,
      cardType,
      monthlyLimit: limit,
    }),
  );
  Object.assign(relative, { firstName, lastName: lastName ?? '' });
  // A copy, so that setting level 1 doesn't change the main card holder's own product.
  relative.product = { ...person.product, relationshipLevel: 1 };
  flags.family = true;
  moveOn(relative, invited());
  return {};
});

/**
 * Declared below its first use, which works because the handler above reads it only when a request
 * arrives.
 */
const hasEnded: readonly FamilyMember['status'][] = ['DECLINED', 'OFFER_EXPIRED', 'INVITATION_EXPIRED'];

on<{ addOnRealId: string }>('familyApprove', 'PUT', ({ person, body }) => {
  const member = person.family.find(({ realId }) => realId === body.addOnRealId);
  // Only a waiting request can be approved, so a repeated approval gets 404 and can't book the fee
  // twice.
  if (member?.status !== 'APPROVAL_REQUESTED') return reply(404, {});
  member.status = 'ACTIVATED';
  const joiningFee = joiningFees[member.cardType];
  // The main card holder pays: an 'FM' card books 1,500, while an 'FP' card costs 0 and leaves no
  // entry in the ledger.
  if (joiningFee > 0) book(person, fee(`Card of ${member.firstName}`, joiningFee));
  const approved = personOf(member);
  // Without an account or an invitation there is nothing more to update, and the approval ends
  // with the family entry.
  if (approved?.application.invitation) {
    shareAccount(approved, { holder: person, member });
    moveOn(approved, {
      invitation: { ...approved.application.invitation, isApproved: true },
      hasCard: true,
    });
  }
  return listed(member);
});

// Endpoints for the main card holder, who can only change add-on cards of their own account.

interface MembersCard {
  cardToken: string;
  cardStatus: string;
  network: string;
  control: CardControl;
}

/**
 * Returns no cards before activation. Cards of a member's own account come with the controls kept
 * for that member.
 */
function cardsOf(holder: Person, member: FamilyMember): MembersCard[] {
  if (member.status !== 'ACTIVATED') return [];
  const person = personOf(member);
  if (person && person.cards.length > 0)
    return person.cards.map((card) => ({ ...card, control: controlsOf(person, card.cardToken) }));
  // Stands for the card of a member who has no cards in an account. The token is derived from
  // `realId`, so it is the same in each request, and its controls are kept with the main card
  // holder.
  const cardToken = `ct-${member.realId}`;
  return [{ cardToken, cardStatus: 'ACTIVE', network: 'VISA', control: controlsOf(holder, cardToken) }];
}

/**
 * Searching only this list keeps the control endpoints to the customer's own family: a token from
 * elsewhere gets 404.
 */
const membersCards = (holder: Person): MembersCard[] =>
  holder.family.flatMap((member) => cardsOf(holder, member));

on('familyCardStatus', 'GET', ({ person, query }) => {
  const member = person.family.find(({ realId }) => realId === query.get('addOnRealId'));
  const cards = member ? cardsOf(person, member) : [];
  if (cards.length === 0) return reply(404, {});
  const details = cards.map(({ cardToken, cardStatus, network }) => [cardToken, { cardStatus, network }]);
  return { cards: Object.fromEntries(details) };
});

on('family_auth_control_list', 'GET', ({ person, query }) => {
  const card = membersCards(person).find(({ cardToken }) => cardToken === query.get('cardtoken'));
  return card ? { authControl: [card.control] } : reply(404, {});
});
on<{ controls: Record<string, Record<string, boolean>> }>(
  'family_auth_control_modify',
  'PUT',
  ({ person, tail, body }) => {
    const card = membersCards(person).find(({ control }) => control.parentAuthControlToken === tail);
    if (!card) return reply(404, {});
    lockForMember(card.control, body.controls);
    return {};
  },
);

/**
 * The endpoints name the member differently in the query, hence `key`. A missing parameter gives
 * null, which matches no member.
 */
const memberIn = ({ person, query }: SignedInCall, key: string) =>
  person.family.find(({ realId, status }) => status === 'ACTIVATED' && realId === query.get(key));

on('family_velocity_list', 'GET', (call) => {
  // The request can also be about an add-on card that the main card holder hasn't approved yet.
  const asked = call.person.family.find(
    ({ realId, status }) => status === 'APPROVAL_REQUESTED' && realId === call.query.get('id'),
  );
  const member = asked ?? memberIn(call, 'id');
  if (!member) return reply(404, {});
  return { velocityProfiles: [{ token: `vel-${member.realId}`, amountLimit: member.monthlyLimit }] };
});
on<{ amountLimit: number }>('family_velocity_modify', 'PUT', (call) => {
  const member = memberIn(call as SignedInCall, 'addOnRealId');
  const { amountLimit } = call.body;
  // Expects the token that `family_velocity_list` returned for the same member.
  if (!member || call.query.get('velocityControlToken') !== `vel-${member.realId}`) return reply(404, {});
  // Written as a negation so that a missing or non-numeric amount, for which the comparisons are
  // false, also gets 400.
  if (!(amountLimit > 0 && amountLimit <= call.person.creditLimit)) return reply(400, {});
  member.monthlyLimit = amountLimit;
  return {};
});

on('miniStatement_v2', 'GET', (call) => {
  const member = memberIn(call, 'cardholdertoken');
  if (!member || call.headers.get('relationship-level') !== '1') return reply(404, {});
  const person = personOf(member);
  if (person) return { transactionDetails: spendable(person) };
  const { monthlyLimit: monthlyAmountLimit, realId } = member;
  // Without an account, the member's spends are found among the main card holder's, by spender.
  // Spends without a spender don't match.
  const spent = spendsSinceBill(call.person).filter(({ spender }) => spender?.realId === realId);
  // Spends are added as negative amounts: a limit of 10,000 with spends of 2,500 and 1,200 leaves
  // 6,300.
  const availableBalance = sumOf(monthlyAmountLimit, ...spent.map(({ amount }) => -amount));
  return { transactionDetails: { monthlyAmountLimit, availableBalance } };
});

// Endpoints for people who were invited to an add-on card.

on('familySecondaryDetails', 'GET', ({ person }) => {
  const membership = membershipOf(person);
  if (!membership) return reply(404, {});
  const { holder, member } = membership;
  return {
    primaryName: `${holder.firstName} ${holder.lastName}`.toLowerCase(),
    limit: member.monthlyLimit,
  };
});

/**
 * Moves an invited person to the next step. Updates both the person's application and the main card holder's family
 * list.
 */
function proceed(person: Person, status: FamilyMember['status'], done: 'isAccepted' | 'hasAddress'): boolean {
  const { invitation, missingDetails } = person.application;
  const membership = membershipOf(person);
  // Checked before the first change, so that either both records move on or neither does.
  if (!invitation || !membership) return false;
  membership.member.status = status;
  moveOn(person, {
    invitation: { ...invitation, [done]: true },
    // The delivery address is the last personal detail that an invited person has to enter.
    missingDetails: done === 'hasAddress' ? [] : missingDetails,
  });
  return true;
}

/** Accepts the invitation, although this is a GET request. */
on('familyAcceptInvite', 'GET', ({ person }) =>
  proceed(person, 'INVITE_ACCEPTED', 'isAccepted') ? {} : reply(404, {}),
);

on('familyPrimaryAddress', 'GET', ({ person }) => {
  const holder = membershipOf(person)?.holder;
  // The address is spread last, so the empty strings only fill in fields that it lacks.
  return holder ? { landmark: '', line3: '', ...holder.address } : reply(404, {});
});

interface Delivery {
  addressList: { line1?: string; line2?: string; line3?: string; pinCode?: string }[];
}
on<Delivery>('familySaveAddress', 'POST', ({ person, query, body: { addressList } }) => {
  if (query.get('cardHolderToken') !== person.cardHolderToken) return reply(400, {});
  // Only the first address is used. The empty defaults make sure that old second and third lines
  // are overwritten.
  const { line1, line2 = '', line3 = '', pinCode } = addressList[0];
  if (!line1 || !pinCode) return reply(400, {});
  // Add-on cards are only delivered to PIN codes that begin with 4.
  const disallowedPincodePresent = !/^4\d{5}$/.test(pinCode);
  // Returns before anything is saved, so the person can try another PIN code: 411001 passes,
  // 560001 doesn't.
  if (disallowedPincodePresent) return { disallowedPincodePresent };
  // Comes before the address is stored, so that a person without an invitation gets 404 and keeps
  // the old address.
  if (!proceed(person, 'APPROVAL_REQUESTED', 'hasAddress')) return reply(404, {});
  Object.assign(person.address, { line1, line2, line3, pinCode });
  return { disallowedPincodePresent };
});

onOpen('liteTermsAndConditions', 'GET', () =>
  helpPage(
    ['Who pays what I spend?', 'Your spends are on the main card holder’s bill.'],
    ['Who sees what I buy?', 'The main card holder can see your purchases and lock your card.'],
  ),
);
