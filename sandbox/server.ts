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

/** Stores the sign-ins in a file, so that customers stay signed in after a restart of the server. */
export function keepSignInsIn(file: string): void {
  let kept = '';
  try {
    kept = readFileSync(file, 'utf8');
    restoreSignIns(kept);
  } catch {
    // The file is missing or has an old format, so everyone must sign in again.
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

/** Handles the requests for the simulated backend. Other requests go to the bundler or the file server. */
export function sandbox(request: IncomingMessage, response: ServerResponse, next: () => void): void {
  // The bundler also uses the path /sandbox, for the code of the pages in this folder.
  if (/^\/(quorvel|sandbox)\/(?!.*\.(bundle|map)\b)/.test(request.url ?? '')) answer(request, response);
  else next();
}
