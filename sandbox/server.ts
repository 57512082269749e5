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

/** Stores the sessions in a file, so that customers stay logged in when the development server is restarted. */
export function keepSignInsIn(file: string): void {
  let kept = '';
  try {
    kept = readFileSync(file, 'utf8');
    restoreSignIns(kept);
  } catch {
    // The file doesn't exist yet, or has an old format. All customers must log in again.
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

/**
 * Middleware that handles requests to the simulated backend. All other requests go to the bundler or the file server.
 */
export function sandbox(request: IncomingMessage, response: ServerResponse, next: () => void): void {
  // URLs that end with ".bundle" or ".map" belong to the bundler, which also uses the path `/sandbox` for the code in
  // this folder.
  if (/^\/(quorvel|sandbox)\/(?!.*\.(bundle|map)\b)/.test(request.url ?? '')) answer(request, response);
  else next();
}
