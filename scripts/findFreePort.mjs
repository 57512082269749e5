import { createServer } from 'node:net';

/** Returns true if no program uses the port, on any network address of this machine. */
const isFree = (port) =>
  new Promise((resolve, reject) => {
    const server = createServer();
    server.on('error', (error) => (error.code === 'EADDRINUSE' ? resolve(false) : reject(error)));
    server.listen(port, () => server.close(() => resolve(true)));
  });

export async function findFreePort(port) {
  return (await isFree(port)) ? port : findFreePort(port + 1);
}
