import { on, reply, type SignedInCall } from '../handlers';
import { moveOn } from '../records/application';
import {
  appointmentOf,
  callStateOf,
  freeDates,
  freeSlots,
  hoursOf,
  type Kyc,
  type KycWay,
  kyc,
  nextWay,
} from '../records/kyc';
import type { Person } from '../records/person';

// Simulates the backend endpoints for identity verification (KYC). The web pages for KYC are in `kycPages.ts`.

export const kycOf = (person: Person): Kyc => {
  // Card holders have already completed KYC.
  const all = kyc();
  person.application.kyc ??= person.application.hasCard ? { ...all, done: all.ways, call: 'APPROVED' } : all;
  return person.application.kyc;
};

export function completeKyc(person: Person, ...ways: KycWay[]): void {
  const known = kycOf(person);
  moveOn(person, { kyc: { ...known, done: [...known.done, ...ways] } });
}
export function changeCall(person: Person, changes: Partial<Kyc>): void {
  moveOn(person, { kyc: { ...kycOf(person), ...changes } });
}

/**
 * Returns a response with status 412 if the applicant must complete KYC first, otherwise null. Called before the
 * backend creates the card holder (`isForCard` is false) and before it creates the card (`isForCard` is true).
 */
export function requireKyc(person: Person, isForCard: boolean): Response | null {
  const known = person.application.kyc;
  const kycMode = known && known.isAskedLate === isForCard && nextWay(known);
  return kycMode ? reply(412, { kycStatus: 'STEP_UP', kycMode, rewindRejectReason: null }) : null;
}

on('kycModes', 'GET', ({ person }) => {
  const { ways, done, alternatives } = kycOf(person);
  const others = alternatives.filter((way) => way === 'PHYSICAL_KYC');
  return [...ways.filter((way) => !done.includes(way)), ...others];
});
on('kycCardList', 'GET', ({ person }) => ({ kycModes: kycOf(person).ways }));

const pageOf = (headers: Headers, name: string) => `http://${headers.get('host')}/sandbox/kyc/${name}`;

on('aadharWebSdk', 'GET', ({ person, headers }) => ({
  url: pageOf(headers, 'aadhaar'),
  customer: person.mobile,
  bank: person.product.bankCode,
}));

/** The web page for Aadhaar verification adds the result to the transaction id: "tx-1.409" means status 409. */
on<{ transactionId?: string; errorCode?: string }>('aadharWebStatus', 'POST', ({ person, body }) => {
  const status = Number(body.transactionId?.split('.')[1] ?? 422);
  if (status === 200 || status === 226) completeKyc(person, 'AADHAAR_EKYC_WEB');
  return reply(status, { success: status === 200 });
});

on('getDigilockerLink', 'GET', ({ person, headers }) => ({
  link: `${pageOf(headers, 'digilocker')}?customer=${person.mobile}`,
}));
/**
 * Documents that applicants have shared on the DigiLocker page, by mobile number. Null if the applicant refused to
 * share documents.
 */
export const sharedDocuments = new Map<string, string[] | null>();
on('getAvailableDocument', 'GET', ({ person }) => ({
  documents: sharedDocuments.get(person.mobile) ?? null,
}));
on('downloadDigiDocument', 'GET', ({ person }) => {
  completeKyc(person, 'DIGILOCKER');
  return { success: true };
});

on('vkycStatus', 'GET', ({ person }) => {
  const known = kycOf(person);
  const next = nextWay(known);
  const isEarly = next === 'AADHAAR_EKYC_WEB' || next === 'DIGILOCKER';
  return {
    status: isEarly ? 'AADHAAR_REQUIRED' : callStateOf(known),
    ...hoursOf(known),
    askAlternateEmail: known.asksForEmail,
    alternativeKyc: known.alternatives,
    scheduleOptionEnabled: known.canSchedule,
    ...known.rejection,
    statusDesc: known.rejection?.rejectReason,
  };
});
on('vkycHolidayStatus', 'GET', ({ person }) => ({ holiday: kycOf(person).agents === 'ON_HOLIDAY' }));
on('vkycAppointmentStatus', 'GET', ({ person }) => ({ appointment: appointmentOf(kycOf(person)) }));
on('availableDates', 'GET', () => ({ availableDates: freeDates() }));
on('availableSlots', 'GET', ({ query }) => ({ availableSlots: freeSlots(query.get('date') ?? '') }));
interface Booking {
  appointmentDate: string;
  appointmentTime: string;
  slotId: string;
}
const book = ({ person, body: { slotId, ...booking } }: SignedInCall<Booking>) => {
  const slots = Object.values(freeSlots(booking.appointmentDate));
  if (!slots.some((slot) => slot.slotId === slotId && slot.numberOfSlots > 0)) return reply(409, {});
  changeCall(person, { call: 'APPOINTMENT_BOOKED', booking });
  return {};
};
on<Booking>('bookVkyc', 'POST', book);
on<Booking>('scheduleVkyc', 'POST', book);
on('agentAvailable', 'GET', ({ person, headers }) => {
  const { agents } = kycOf(person);
  if (agents === 'BUSY') return reply(412, {});
  if (agents === 'UNREACHABLE') return reply(500, {});
  const call = `${pageOf(headers, 'call')}?customer=${person.mobile}`;
  return { agentAvailability: { vkycLink: call } };
});
on('vkycDolater', 'POST', () => ({}));
on<{ altEmail: string }>('askAlternateEmail', 'POST', ({ person, body }) => {
  changeCall(person, { asksForEmail: false });
  return { savedAltEmail: body.altEmail };
});
on('optCkyc', 'POST', ({ person }) => {
  completeKyc(person, ...kycOf(person).ways);
  return {};
});

/** Formats an option as text: "Five_to_Ten_Lakh" → "Five to ten lakh". */
const inWords = (value: unknown) =>
  String(value ?? '')
    .replaceAll('_', ' ')
    .toLowerCase()
    .replace(/^./, (first) => first.toUpperCase());

/** Returns the applicant's personal details, which the bank's agent compares with the documents in the video call. */
on('getDelta', 'GET', ({ person: { application, address } }) => {
  const { details } = application;
  const nameOf = (whose: string) =>
    [details[`${whose}FName`], details[`${whose}LName`]].filter(Boolean).join(' ');
  return {
    fatherName: nameOf('father'),
    motherName: nameOf('mother'),
    spouseName: nameOf('spouse'),
    maritalStatus: inWords(details.maritalStatus),
    occupation: inWords(details.occupationType),
    annualIncome: inWords(details.annualIncome),
    address: [address.line1, address.line2, address.city, address.pinCode].filter(Boolean).join(', '),
  };
});

on('getRekycStatus', 'GET', ({ person }) => person.rekyc ?? { kycStatus: 'APPROVED', kycDue: false });
on('generateSession', 'GET', ({ person, headers }) => ({
  session: `ws-${person.mobile}`,
  url: `http://${headers.get('host')}/sandbox/account-pages/details`,
}));

/** The bank SBM identifies the applicant by this token when the applicant continues on the bank's website. */
on('fetchVendersUrl', 'GET', ({ person }) => ({ token: `hand-${person.mobile}` }));
