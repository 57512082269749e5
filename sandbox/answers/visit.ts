import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import { moveOn } from '../records/application';
import { dayRecord } from '../records/dates';
import type { Person } from '../records/person';
import { openStepOf, trackingOf, type Visit, type VisitAddress, visit } from '../records/visit';
import { addressesOf } from './firstCard';
import { completeKyc, kycOf } from './kyc';

// Simulates the backend endpoints for the home visit of the bank's agent, who checks an applicant's documents. The
// agent's page is in `kycPages.ts`.

const visitOf = (person: Person): Visit => kycOf(person).visit ?? visit();

export function changeVisit(person: Person, changes: Partial<Visit>): void {
  moveOn(person, { kyc: { ...kycOf(person), visit: { ...visitOf(person), ...changes } } });
}
/**
 * Simulates that the bank's agent approves the documents at the home visit. This also completes the applicant's KYC.
 */
export function approveVisit(person: Person): void {
  changeVisit(person, { progress: 'APPROVED' });
  completeKyc(person, ...kycOf(person).ways);
}

on('pkycCustomerStatus', 'GET', ({ person }) => ({ status: openStepOf(kycOf(person).visit) }));

const identityDocs = [
  { label: 'Passport', value: 'PASSPORT' },
  { label: 'Voter ID', value: 'VOTER_ID' },
  { label: 'Driving licence', value: 'DRIVING_LICENCE' },
];
/** Documents that tenants can show in addition to their proof of address. */
const rentalDocList = [
  { label: 'Rental agreement', value: 'Rental_Agreement' },
  { label: 'Latest utility bill', value: 'latest_Utility_bill', description: 'Not older than two months' },
];
on('pkycProofDocsList', 'GET', () => ({
  identity: identityDocs,
  address: [{ label: 'Job card issued by NREGA', value: 'NREGA_CARD' }],
}));
on('pkycProofDocsList_v1', 'GET', () => ({
  identityDocs,
  rentalDocList,
}));

const nameOf = (code: string) =>
  [...identityDocs, ...rentalDocList].find(({ value }) => value === code)?.label ?? code;

interface Papers {
  documentRequest: {
    document: { proofOfAddress: string; rentalAgreement: boolean; rentalDocList?: string | null };
    attemptToReschedule: boolean;
    reappointmentAttempt: boolean;
  };
}
on<Papers>('pkycSaveProofDocs', 'POST', ({ person, body: { documentRequest } }) => {
  const { document, reappointmentAttempt } = documentRequest;
  if (!/^[A-Z_]+$/.test(document.proofOfAddress)) return reply(400, {});
  // After a failed visit, `visit()` resets the booking, so that the applicant must choose the address and the time
  // again.
  changeVisit(person, {
    ...(reappointmentAttempt && visit()),
    document: document.proofOfAddress,
    // Some of the app's pages ask tenants which rental document they have. If the page didn't ask, the rental agreement
    // is used.
    rentalPaper: document.rentalAgreement ? (document.rentalDocList ?? 'Rental_Agreement') : null,
  });
  return reply(201, {});
});

const isServiced = (pinCode: unknown) => /^41\d{4}$/.test(String(pinCode));

interface Place<Address = VisitAddress> {
  addressRequest: { address: Address; attemptToReschedule?: boolean };
}
on<Place>('pkycSetVisitAddress', 'POST', ({ person, body: { addressRequest } }) => {
  if (!isServiced(addressRequest.address.pinCode)) return reply(412, {});
  changeVisit(person, { place: addressRequest.address, date: null, slot: null });
  return {};
});
on<Place>('pkycSaveAddress', 'POST', ({ person, query, body: { addressRequest } }) => {
  if (query.get('cardHolderToken') !== person.cardHolderToken) return reply(400, {});
  const { address } = addressRequest;
  if (!isServiced(address.pinCode)) return reply(403, {});
  const deliveryAddress = { ...address, city: 'Pune', state: 'Maharashtra' };
  addressesOf(person).unshift(deliveryAddress);
  return { deliveryAddress };
});

interface Time {
  scheduleRequest: {
    schedule: { dateSelected: string; slotSelected: number };
    attemptToReschedule: boolean;
  };
}
on<Time>('pkycSaveVisitSlot', 'POST', ({ person, body: { scheduleRequest } }) => {
  const { schedule, attemptToReschedule } = scheduleRequest;
  if (!schedule.dateSelected || !schedule.slotSelected) return reply(400, {});
  const { rescheduleCount, date, slot } = visitOf(person);
  // The app may send this request twice. A second request with the same time doesn't count as a change of the
  // appointment.
  const isMoved = date !== schedule.dateSelected || slot !== schedule.slotSelected;
  changeVisit(person, {
    date: schedule.dateSelected,
    slot: schedule.slotSelected,
    progress: 'BOOKED',
    rescheduleCount: rescheduleCount + (attemptToReschedule && isMoved ? 1 : 0),
  });
  return reply(201, {});
});

const MAX_RESCHEDULES = 2;
on('pkycApptSummary_v1', 'GET', ({ person }) => {
  const { place, date, slot, document, rentalPaper, progress, rescheduleCount } = visitOf(person);
  if (!date) return reply(404, {});
  return {
    canReschedule: progress === 'BOOKED' && rescheduleCount < MAX_RESCHEDULES,
    rescheduleCount,
    appointment: {
      ...person.address,
      pickupAddress: place,
      dateSelected: dayRecord(date),
      slotSelected: slot,
      orderNumber: `PK-${person.customerNo}`,
      docTypeList: ['PAN card', nameOf(document), ...(rentalPaper ? [nameOf(rentalPaper)] : [])],
    },
  };
});
on('trackPkycV2', 'GET', ({ person }) => {
  const { visit: booked } = kycOf(person);
  return { trackingStatus: booked?.date ? trackingOf(booked) : [] };
});

onOpen('onBoardingAssistantPkyc', 'GET', () =>
  helpPage(
    ['Who comes?', 'A bank agent. The agent tells you a code before you show any documents.'],
    ['What do I need?', 'Your PAN card and the document you choose. Copies are not accepted.'],
  ),
);
