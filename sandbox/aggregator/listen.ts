import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { openLine } from './openLine';

// The WebSocket server of the simulated account aggregator is stored in `globalThis`, because the sandbox's files are
// reloaded after each change, but the port must stay open.
const shared = globalThis as typeof globalThis & {
  aggregator?: { openLine: typeof openLine; port?: Promise<number> };
};
shared.aggregator ??= { openLine };
const { aggregator } = shared;
aggregator.openLine = openLine;

/**
 * Starts the WebSocket server on its own port, because the bundler rejects WebSocket connections on the bundler's port.
 */
function listen(): Promise<number> {
  const server = createServer();
  new WebSocketServer({ server }).on('connection', (socket) => {
    const handleMessage = aggregator.openLine({
      send: (text) => socket.send(text),
      drop: () => socket.terminate(),
    });
    socket.on('message', (data) => {
      handleMessage(String(data)).catch((error) => console.error(`The aggregator failed: ${error.stack}`));
    });
  });
  return new Promise((resolve, reject) => {
    server.on('error', reject);
    server.listen(0, () => resolve((server.address() as AddressInfo).port));
    // `unref` lets the Node.js process exit while the server is still open.
    server.unref();
  });
}

/** Returns the WebSocket URL of the account aggregator. `host` is the host name that the phone uses for the backend. */
export async function aggregatorAddress(host: string | null): Promise<string> {
  aggregator.port ??= listen();
  const { hostname } = new URL(`http://${host ?? 'localhost'}`);
  return `ws://${hostname}:${await aggregator.port}`;
}
