import { application, type BankOffer, moveOn } from './application';
import { type Person, person } from './person';

/** Returns a person who has applied for the card. `status` follows from the application. */
export function applicant(details: Partial<Person>): Person {
  const made = person({
    flags: { existing: false, eligible: false, scoreUser: false, family: false },
    // The applicant can still choose to use only UPI, without the card.
    skipToUpi: 'PENDING',
    application: application({ waits: 1 }),
    ...details,
  });
  moveOn(made, {});
  return made;
}

const tenants = { SIB: 12, FED: 14, BOB: 15, SBM: 16, CSB: 17, IDIB: 18 };

/** Returns a bank's offer, for applicants who can choose between several banks. */
export const bankOffer = (bankCode: keyof typeof tenants, limit: number): BankOffer => ({
  decisionId: `d-${bankCode}`,
  productCode: 'QV',
  bankCode,
  bankId: tenants[bankCode],
  shortCode: 'PC',
  network: bankCode === 'CSB' ? 'MASTER_CARD' : 'VISA',
  limit,
});
