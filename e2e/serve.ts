/*
 * Runs one HTTP server for the tests, in which the simulated backend gets each request first and
 * can pass it on to the static files of the built app.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { getRequestListener } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { sandbox } from '../sandbox/server';

/** Serves a built app and the simulated backend from this process, on a free port. */
export async function serve(folder = 'dist/sandbox'): Promise<{ address: string; stop: () => void }> {
  const files = new Hono().use(serveStatic({ root: folder }));
  const answerFile = getRequestListener(files.fetch);
  const server = createServer((request, response) =>
    sandbox(request, response, () => answerFile(request, response)),
  );
  // Port 0 lets the system choose, so the real port is known only once the server is listening.
  await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
  const { port } = server.address() as AddressInfo;
  return {
    address: `http://localhost:${port}`,
    stop: () => {
      // Stops new connections only. Open ones are ended separately, because they could keep the
      // process alive.
      server.close();
      server.closeAllConnections();
    },
  };
}
