import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { openLine } from './openLine';

// The server is stored in `globalThis`, because the sandbox's files are reloaded after each change but the port must
// stay open.
const shared = globalThis as typeof globalThis & {
  aggregator?: { openLine: typeof openLine; port?: Promise<number> };
};
shared.aggregator ??= { openLine };
const { aggregator } = shared;
aggregator.openLine = openLine;

/** Opens the WebSocket server on a port of its own, because the bundler rejects WebSocket connections on its port. */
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
    // Lets the process exit while the server is open.
    server.unref();
  });
}

/** Returns the WebSocket URL for a phone that reaches the backend as `host`. */
export async function aggregatorAddress(host: string | null): Promise<string> {
  aggregator.port ??= listen();
  const { hostname } = new URL(`http://${host ?? 'localhost'}`);
  return `ws://${hostname}:${await aggregator.port}`;
}
