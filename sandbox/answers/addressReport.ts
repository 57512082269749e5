import { on, reply } from '../handlers';
import { moveOn } from '../records/application';

// Simulates the backend endpoints for the address that some applicants must send before the bank decides about the
// application.

on('reportAddress', 'GET', ({ person: { address } }) => [
  {
    line1: 'FLAT 5B SUNRISE',
    line2: 'mg road',
    line3: null,
    city: address.city.toUpperCase(),
    pinCode: 411001,
  },
  address,
]);

interface Report {
  addressDetails: { line1: string; line2: string; line3: string; pinCode: string; autofill: boolean };
}
on<Report>('reportAddress', 'POST', ({ person, body: { addressDetails } }) => {
  const { pinCode, autofill, line1, line2, line3 } = addressDetails;
  if (!/^[1-9]\d{5}$/.test(pinCode)) return reply(422, {});
  // An address without a house number is rejected, unless the applicant has selected it from suggestions.
  if (!autofill && !/\d/.test(line1 + line2 + line3)) return reply(417, {});
  Object.assign(person.address, { line1, line2, line3, pinCode });
  moveOn(person, { missingData: person.application.missingData.filter((each) => each !== 'CGM') });
  return {};
});

const localities: Readonly<Record<string, string[]>> = {
  Camp: ['East Street', 'MG Road'],
  'Koregaon Park': ['North Main Road', 'South Main Road', 'Lane 5', 'Lane 6', 'Lane 7'],
  'Bund Garden': [],
  Kothrud: ['Karve Road'],
};

on('autofillLocality', 'GET', ({ query }) =>
  query.get('pincode')?.startsWith('411')
    ? { city: 'Pune', localities: Object.keys(localities) }
    : { city: '', localities: [] },
);
on('autofillSubLocality', 'GET', ({ query }) => ({
  subLocalities: localities[query.get('locality') ?? ''] ?? [],
}));
