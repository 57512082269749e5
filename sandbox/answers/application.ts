/*
 * Moves an application forward by reading and changing `person.application`, mostly through
 * `moveOn`. An applicant waits for the decision, supplies missing data, confirms one of the
 * offers, settles the address and accepts the credit offer, and the handlers refuse some steps
 * that come too early. A rewind leads back to the choice of offers. Confirming or accepting an
 * offer also writes the product or the credit limit to the person, which later replies read.
 */
import { on, reply } from '../handlers';
import { decisionOn, depositIn, moveOn, offerIdOf } from '../records/application';
import type { Person } from '../records/person';
import { bureauAnswer } from './bureau';
import { requireKyc } from './kyc';
import { moveOfferOf } from './moves';

// Simulates the backend endpoints for the card application, from the form to the first card. Each accepted request
// moves the application to its next step.

on('underwritingStatus', 'GET', ({ person }) => {
  const [status, body] = decisionOn(person);
  // Each reply with status 306 uses up one wait, so the app gets closer to the decision by asking
  // again. The decision is taken before the count drops: with 2 waits left, this reply still
  // reflects 2, and 1 is stored.
  if (status === 306) moveOn(person, { waits: person.application.waits - 1 });
  return reply(status, { cibilScore: 742, experianScore: 765, ...body });
});

on<{ reportType: 'CIBIL' | 'EXPERIAN' }>('creditReport', 'POST', ({ person, body: { reportType } }) => {
  // The applicant must first prove their identity to the bureau, so the report stays in the
  // missing data. The fields of `bureauAnswer` override the nulls before them.
  if (reportType === 'CIBIL' && person.application.bureauProof)
    return { kba: null, questionKey: null, questions: null, ...bureauAnswer(person) };
  const code = reportType === 'CIBIL' ? 'CCM' : 'CEM';
  // Removes only the code of the requested report. Asking for the same report twice does no harm,
  // because the filter then finds nothing to remove.
  moveOn(person, { missingData: person.application.missingData.filter((each) => each !== code) });
  return { kba: null, questionKey: null, questions: null };
});

interface Confirmation {
  decisions: { decisionId?: string; bankCode?: string }[];
  customerNumber: string[];
}

on<Confirmation>('offerConfirm', 'POST', ({ person, body: { decisions, customerNumber } }) => {
  const { choice, brokenLocks } = person.application;
  // Only the first decision and the first customer number in the request count.
  const chosen = choice.find(({ decisionId }) => decisionId === decisions[0]?.decisionId);
  if (!chosen || customerNumber[0] !== person.customerNo) return reply(400);

  const { bankCode, bankId: tenantId, productCode, shortCode, limit } = chosen;
  // A refused lock leaves the choice as it was, so the same offer can be sent again.
  if (brokenLocks[bankCode] === 'REFUSED') return reply(500, {});
  // The offer disappears from the choice, but the reply looks like a success. Product and limit
  // stay unchanged, so only the remaining choice shows that the offer wasn't taken.
  if (brokenLocks[bankCode] === 'TAKEN_BACK') {
    moveOn(person, { choice: choice.filter((offer) => offer !== chosen) });
    return {};
  }
  person.product = { ...person.product, productCode, tenantId, bankCode };
  person.shortCode = shortCode;
  person.creditLimit = limit;
  // An empty choice marks the decision as made. Sending the same confirmation again finds no offer
  // and gets status 400.
  moveOn(person, { choice: [] });
  return {};
});

on('reserveCard', 'POST', ({ person }) => {
  // The id ends with the last four digits of the mobile number: 9876543210 gives "PB-3210".
  const preBookingId = `PB-${person.mobile.slice(-4)}`;
  moveOn(person, { waitlist: { preBookingId } });
  return { reserved: true, preBookingId };
});

on('customerConfirmedAddress', 'GET', ({ person }) => ({ customerConfirmedAddress: person.address }));

interface AddressBody {
  addressDetails?: { line1: string; line2: string; line3: string; pinCode: string };
}

on<AddressBody>('changeAddress', 'POST', ({ person, body: { addressDetails } }) => {
  // A PIN code has six digits and doesn't begin with 0: "411001" passes, "011001" gets status 422.
  // A request without an address confirms the stored one, because `Object.assign` ignores
  // undefined.
  if (addressDetails && !/^[1-9]\d{5}$/.test(addressDetails.pinCode)) return reply(422, {});
  Object.assign(person.address, addressDetails);
  // Applicants for a card with a fixed deposit accept the credit offer later, after they have chosen the deposit.
  const { deposit, isOfferTaken } = person.application;
  moveOn(person, { isAddressSettled: true, isOfferTaken: isOfferTaken || !deposit });
  return reply(201, {});
});

on('createCardHolderExisting', 'POST', ({ person }) => {
  const { firstName, lastName, cardHolderToken, application } = person;
  // Checked before anything is changed, so an application with an open rewind can't take the offer
  // here.
  if (application.rewind)
    return reply(412, { kycStatus: 'REWIND', rewindRejectReason: application.rewind.reason });
  // Recorded before the KYC check, so the offer stays taken even if `requireKyc` returns a reply
  // that must be handled first.
  if (!application.isOfferTaken) moveOn(person, { isOfferTaken: true });
  const question = requireKyc(person, false);
  if (question) return question;
  return reply(201, { cardHolder: { firstName, lastName, token: cardHolderToken } });
});

on('checkRevisedOffer', 'GET', ({ person }) => {
  const { revisedLimit } = person.application;
  // Compares with null, so a revised limit of 0 would still count as a revision.
  return revisedLimit === null
    ? { offerStatus: 'UNCHANGED' }
    : { offerStatus: 'REVISE_CREDIT_LIMIT', revisedCreditLimit: revisedLimit };
});

on('offerRewind', 'GET', ({ person, query }) => {
  const { rewind } = person.application;
  // Also covers an application without a rewind: its reason is undefined, while a missing query
  // parameter is null, so the two never match.
  if (rewind?.reason !== query.get('offerType')) return reply(404, {});
  return { header: rewind.header, subHeader: rewind.subHeader };
});
on('acceptOfferRewind', 'POST', ({ person }) => {
  const { rewind } = person.application;
  if (!rewind) return reply(404, {});
  // Puts the offers of the rewind up for choice and withdraws the earlier acceptance, so the
  // applicant goes through `offerConfirm` again.
  moveOn(person, { rewind: null, choice: rewind.choice, isOfferTaken: false });
  return {};
});

/**
 * Returns the applicant's credit offer. If the URL ends with "/migration", returns a card holder's offer to move to
 * another bank's card.
 */
on('fetch_credit_offer', 'GET', ({ person, tail }) => {
  if (!tail.endsWith('/migration')) return { offer: cardHoldersOffer(person) };
  // Status 412 means that the customer keeps the present card, because there is no other card to move to.
  const offer = moveOfferOf(person);
  return offer ? { offer } : reply(412, {});
});
on('accept_credit_offer', 'POST', ({ person }) => {
  // Only a deposit that is explicitly unconfirmed blocks the offer. Applications without a deposit
  // pass.
  if (person.application.deposit?.isConfirmed === false) return reply(404, {});
  const offer = cardHoldersOffer(person);
  // Stores the limit that was offered, which makes a revised limit the customer's actual one.
  person.creditLimit = offer.approvedOffer;
  moveOn(person, { hasCard: true });
  return reply(202, { offer });
});

/**
 * A revised limit replaces the stored one in the offer. The deposit fields appear only if the
 * application has a deposit.
 */
function cardHoldersOffer(person: Person) {
  const { creditLimit, application } = person;
  const { deposit, revisedLimit } = application;
  return {
    offerId: offerIdOf(person),
    network: 'VISA',
    approvedOffer: revisedLimit ?? creditLimit,
    ...(deposit && {
      ...depositIn(person, deposit),
      fdInterestRate: deposit.interestRate,
      tenureYears: deposit.tenureYears,
    }),
  };
}
