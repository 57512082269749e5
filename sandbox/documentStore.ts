import { Hono } from 'hono';
import { answerRequest } from './answering';
import { reply } from './handlers';
import { finish } from './records/application';
import type { Person } from './records/person';
import { allPeople } from './state';

// Where the bank keeps its applicants' papers. An app with a signed link may write, and nobody else.

interface Document {
  owner: Person;
  bytes?: Uint8Array<ArrayBuffer>;
}
const documents = new Map<string, Document>();

/** A link to which one picture can be written, and the name that it gets. */
export function linkFor(owner: Person, type: string, host: string | null) {
  const fileName = `${type.toLowerCase()}-${documents.size + 1}.jpg`;
  documents.set(fileName, { owner });
  const address = `http://${host ?? 'localhost:8081'}/sandbox/documents/${fileName}`;
  return { fileName, uploadLink: `${address}?signature=${signatureOf(fileName)}` };
}

const signatureOf = (fileName: string) => btoa(fileName).replace(/=/g, '');

/** Whether that person's picture of the name has come. */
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
    // Of a PAN card nobody sends a notice.
    if (name.startsWith('pan') && allPeople().includes(document.owner)) finish(document.owner, 'PAN_PICTURE');
    return reply(200);
  });
});

/** For a developer who wants to see what arrived. */
documentStore.get('/:name', (c) => {
  const bytes = documents.get(c.req.param('name'))?.bytes;
  return bytes ? c.body(bytes, 200, { 'Content-Type': 'image/jpeg' }) : c.notFound();
});
