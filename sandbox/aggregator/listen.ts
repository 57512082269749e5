import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { openLine } from './openLine';

// The sandbox's files are loaded anew after each change, while the port stays.
const shared = globalThis as typeof globalThis & {
  aggregator?: { openLine: typeof openLine; port?: Promise<number> };
};
shared.aggregator ??= { openLine };
const { aggregator } = shared;
aggregator.openLine = openLine;

/** On a port of its own: the bundler drops a caller who wants to talk on its own one. */
function listen(): Promise<number> {
  const server = createServer();
  new WebSocketServer({ server }).on('connection', (socket) => {
    const hear = aggregator.openLine({
      send: (text) => socket.send(text),
      drop: () => socket.terminate(),
    });
    socket.on('message', (data) => {
      hear(String(data)).catch((error) => console.error(`The aggregator failed: ${error.stack}`));
    });
  });
  return new Promise((resolve, reject) => {
    server.on('error', reject);
    server.listen(0, () => resolve((server.address() as AddressInfo).port));
    // It keeps nobody from ending.
    server.unref();
  });
}

/** Where a phone that reached the backend as `host` reaches the aggregator. */
export async function aggregatorAddress(host: string | null): Promise<string> {
  aggregator.port ??= listen();
  const { hostname } = new URL(`http://${host ?? 'localhost'}`);
  return `ws://${hostname}:${await aggregator.port}`;
}
