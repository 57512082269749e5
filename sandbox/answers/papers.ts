import { isStored, linkFor } from '../documentStore';
import { on, reply } from '../handlers';
import { livenessKeys } from '../liveness';
import { finish } from '../records/application';

// Simulates the backend endpoints for uploading an applicant's pictures, and for the name on the card.

on('retrieve_doc_upload_url', 'GET', ({ person, query, headers }) =>
  query.get('documentFormat') === 'JPG'
    ? { signedUrlMeta: linkFor(person, query.get('documentType') ?? '', headers.get('host')) }
    : reply(400),
);

interface Notice {
  documentType: string;
  documentName: string;
}
on<Notice>('notify_successful_doc_upload', 'POST', ({ person, body: { documentType, documentName } }) => {
  if (documentType !== 'PHOTO' || !isStored(person, documentName)) return reply(400);
  finish(person, 'SELFIE');
  return {};
});

on('sdkInitParameters', 'GET', ({ tail }) => (tail === 'IDFY/default/params' ? livenessKeys : reply(404)));

interface Name {
  firstName: string;
  lastName: string;
}
on<Name>('updateEmbossingName', 'PUT', ({ person, body: { firstName, lastName } }) => {
  if (firstName.length + lastName.length > 26) return reply(400);
  // Applicants can shorten their first name on the card, but they can't choose another name.
  const nameMatched = person.firstName.toUpperCase().startsWith(firstName.toUpperCase());
  if (nameMatched) {
    person.nameOnCard = { firstName, lastName };
    finish(person, 'NAME_ON_CARD');
  }
  return reply(202, { nameMatched });
});
