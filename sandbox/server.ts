import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { dirname } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { aggregatorAddress } from './aggregator/listen';
import { NO_ANSWER } from './answering';
import { aggregatorAt } from './answers/accountAggregator';
import { company } from './company';
import { restoreSignIns, saveSignIns } from './sessions';
import { newcomers } from './state';

aggregatorAt.addressFor = aggregatorAddress;
newcomers.tell = ({ mobile, firstName, lastName, email, pan }) =>
  console.info(`${mobile} is now the number of ${firstName} ${lastName}, who is new: ${email}, PAN ${pan}`);

let keep = () => {};

/** A customer who is signed in stays so when the backend is started again. */
export function keepSignInsIn(file: string): void {
  let kept = '';
  try {
    kept = readFileSync(file, 'utf8');
    restoreSignIns(kept);
  } catch {
    // The first start, or a file of an older form: everybody signs in anew.
  }
  keep = () => {
    const now = saveSignIns();
    if (now === kept) return;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, now, { mode: 0o600 });
    kept = now;
  };
}

const answer = getRequestListener(async (request, { outgoing }) => {
  const response = await company.fetch(request);
  keep();
  if (response.headers.has(NO_ANSWER)) outgoing.destroy();
  return response;
});

/** Stands in front of the bundler or of a server of built files, and leaves to it what isn't the backend's. */
export function sandbox(request: IncomingMessage, response: ServerResponse, next: () => void): void {
  // The bundler names the code of the sandbox's own pages after their files in this folder.
  if (/^\/(quorvel|sandbox)\/(?!.*\.(bundle|map)\b)/.test(request.url ?? '')) answer(request, response);
  else next();
}
