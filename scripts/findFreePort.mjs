import { createServer } from 'node:net';

/** Error codes for a port that another program uses, or that the operating system has reserved. */
const taken = ['EADDRINUSE', 'EACCES'];

/** Returns true if this app can use the port, on all network addresses of this machine. */
const isFree = (port) =>
  new Promise((resolve, reject) => {
    const server = createServer();
    server.on('error', (error) => (taken.includes(error.code) ? resolve(false) : reject(error)));
    server.listen(port, () => server.close(() => resolve(true)));
  });

export async function findFreePort(port) {
  return (await isFree(port)) ? port : findFreePort(port + 1);
}
