/*
 * Answers the requests of a card application by reading and changing the record of the person who
 * calls. The application form fills in that record, moves the application on and ends with the
 * bureau's answer. Apart from that, the applicant can look at the stored identity and either
 * confirm it or report it as wrong, and a report blocks the confirmation.
 */
import { on, reply } from '../handlers';
import { moveOn } from '../records/application';
import { allPeople, perPerson } from '../state';
import { bureauAnswer } from './bureau';

// Simulates the backend endpoints for the application form and for the check of the applicant's identity.

interface ApplicationBody {
  customerDetails: { firstName: string; lastName: string; dob: string; pan: string; gender: string };
  addressDetails: { line1: string; line2: string; line3: string; pinCode: string };
  ckycSearchDownloadConsent: boolean;
}

on<{ pan: string }>('applicationPan', 'POST', ({ person, body: { pan } }) => {
  const isSomeoneElses = allPeople().some((each) => each !== person && each.pan === pan);
  return reply(isSomeoneElses ? 422 : 200, {});
});

on<ApplicationBody>('apply_quorvel', 'POST', ({ person, body }) => {
  const { customerDetails, addressDetails, ckycSearchDownloadConsent } = body;
  // Date of birth and gender go into the application's details; the remaining fields are copied
  // onto the person.
  const { dob, gender, ...identity } = customerDetails;
  if (!ckycSearchDownloadConsent || !identity.pan) return reply(400, {});
  Object.assign(person, identity, { isNew: true });
  person.rewards.joinedCampaigns = [];
  Object.assign(person.address, addressDetails);
  const details = { ...person.application.details, dob, gender };
  moveOn(person, { hasApplied: true, details });
  return bureauAnswer(person);
});

const reports = perPerson(() => ({ isPanWrong: false }));

on('panDetails', 'GET', ({ person: { pan, firstName, lastName, application } }) => {
  // Dates are stored day first and sent year first: 14-08-1994 goes out as 1994/08/14.
  const { dob = '14-08-1994' } = application.details;
  return { pan, firstName, lastName, dob: String(dob).split('-').reverse().join('/') };
});
on<{ firstName: string; lastName: string; dob: string }>(
  'confirmPanDetails',
  'POST',
  ({ person, body: { dob, ...names } }) => {
    const { missingData, details } = person.application;
    // Nothing here clears the flag, so after a report each confirmation gets 417 and changes
    // nothing.
    if (reports(person).isPanWrong) return reply(417, {});
    Object.assign(person, names);
    moveOn(person, {
      missingData: missingData.filter((code) => code !== 'CPM'),
      details: { ...details, dob: dob.split('-').reverse().join('-') },
    });
    return {};
  },
);
on('reportIncorrectPan', 'POST', ({ person }) => {
  reports(person).isPanWrong = true;
  return {};
});
