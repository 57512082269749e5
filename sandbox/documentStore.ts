import { Hono } from 'hono';
import { answerRequest } from './answering';
import { reply } from './handlers';
import { finish } from './records/application';
import type { Person } from './records/person';
import { allPeople } from './state';

// Simulates the file storage for applicants' pictures and documents. Uploads need a signed URL.

interface Document {
  owner: Person;
  bytes?: Uint8Array<ArrayBuffer>;
}
const documents = new Map<string, Document>();

/** Creates a file name for a picture. Returns this name and the signed URL to upload the picture. */
export function linkFor(owner: Person, type: string, host: string | null) {
  const fileName = `${type.toLowerCase()}-${documents.size + 1}.jpg`;
  documents.set(fileName, { owner });
  const address = `http://${host ?? 'localhost:8081'}/sandbox/documents/${fileName}`;
  return { fileName, uploadLink: `${address}?signature=${signatureOf(fileName)}` };
}

const signatureOf = (fileName: string) => btoa(fileName).replace(/=/g, '');

export const isStored = (person: Person, fileName: string): boolean => {
  const document = documents.get(fileName);
  return document?.owner === person && document.bytes !== undefined;
};

export const documentStore = new Hono();

documentStore.put('/:name', (c) => {
  const name = c.req.param('name');
  return answerRequest(c.req.raw, { key: 'documentStore', path: c.req.path, body: null }, async () => {
    const document = documents.get(name);
    const isSigned = c.req.query('signature') === signatureOf(name) && !c.req.header('authorization-info');
    if (!document || !isSigned) return c.text('SignatureDoesNotMatch', 403);
    const bytes = new Uint8Array(await c.req.arrayBuffer());
    const isJpeg = bytes[0] === 0xff && bytes[1] === 0xd8 && c.req.header('content-type') === 'image/jpeg';
    if (!isJpeg) return c.text('UnsupportedMediaType', 415);
    document.bytes = bytes;
    // The task "PAN_PICTURE" is complete as soon as the picture is uploaded, because the app sends no other request for
    // it.
    if (name.startsWith('pan') && allPeople().includes(document.owner)) finish(document.owner, 'PAN_PICTURE');
    return reply(200);
  });
});

/** Developers can open the uploaded pictures at this URL. */
documentStore.get('/:name', (c) => {
  const bytes = documents.get(c.req.param('name'))?.bytes;
  return bytes ? c.body(bytes, 200, { 'Content-Type': 'image/jpeg' }) : c.notFound();
});
