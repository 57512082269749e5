import { application, type BankOffer, moveOn } from './application';
import { type Person, person } from './person';

/** Returns a test customer who has applied for a card. `status` is calculated from `application`. */
export function applicant(details: Partial<Person>): Person {
  const made = person({
    flags: { existing: false, eligible: false, scoreUser: false, family: false },
    // "PENDING" means that the applicant can still decide to use UPI without the card.
    skipToUpi: 'PENDING',
    application: application({ waits: 1 }),
    ...details,
  });
  moveOn(made, {});
  return made;
}

const tenants = { SIB: 12, FED: 14, BOB: 15, SBM: 16, CSB: 17, IDIB: 18 };

/** Returns a bank's credit offer, for applicants who can choose between the offers of several banks. */
export const bankOffer = (bankCode: keyof typeof tenants, limit: number): BankOffer => ({
  decisionId: `d-${bankCode}`,
  productCode: 'QV',
  bankCode,
  bankId: tenants[bankCode],
  shortCode: 'PC',
  network: bankCode === 'CSB' ? 'MASTER_CARD' : 'VISA',
  limit,
});
