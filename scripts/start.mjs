import './checkNode.mjs';
import { spawn } from 'node:child_process';
import { findFreePort } from './findFreePort.mjs';
import { installMissing } from './installMissing.mjs';

installMissing();

const options = process.argv.slice(2);
// Accepts "--port 8090", "--port=8090" and "-p 8090".
const requested = options.join(' ').match(/(?:^| )(?:--port|-p)[ =](\d+)/)?.[1];
const port = await findFreePort(Number(requested ?? 8081));
const address = `http://localhost:${port}`;
console.log(`The app will be at ${address}`);

// Expo uses the last `--port`, so `port` has priority over a port in `options`.
const command = ['node_modules/expo/bin/cli', 'start', '--offline', ...options, '--port', `${port}`];
const server = spawn(process.execPath, command, {
  cwd: new URL('..', import.meta.url),
  stdio: 'inherit',
  env: { ...process.env, EXPO_PUBLIC_SANDBOX: '1', EXPO_NO_TELEMETRY: '1' },
});
server.on('exit', (code) => process.exit(code ?? 1));
process.on('SIGTERM', () => server.kill());
// Ignores Ctrl+C, because the development server also receives it and stops by itself. This script exits after the
// server.
process.on('SIGINT', () => {});

/** Fetches data from the simulated backend. Waits until the development server has started. */
async function ask(what) {
  for (;;) {
    try {
      const response = await fetch(`${address}/sandbox/${what}`);
      if (response.ok) return await response.json();
    } catch {
      // The development server hasn't started yet, so the loop tries again.
    }
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
}

const newApplicant = `  ${`${address}/?as=9812345678`.padEnd(46)}  a new applicant; any unknown mobile number works`;
const headings = new Map([['', [newApplicant]]]);
for (const { heading = 'More', name, about, mobile, pin, pan } of await ask('people')) {
  const line = `  ${`${address}/?as=${name}`.padEnd(36)} ${mobile}  PIN ${pin}  PAN ${pan}  ${about}`;
  headings.set(heading, [...(headings.get(heading) ?? []), line]);
}
// Prints the first group of test customers last, because a terminal shows only the end of a long list.
const [firstPeople, ...groups] = [...headings].map(([heading, lines]) =>
  [heading && `  ${heading}\n`, ...lines].join('\n'),
);
const codes = Object.entries(await ask('codes')).map(([code, use]) => `  ${code.padEnd(8)} ${use}`);
console.log(
  `\nOpen the app as one of these test customers:\n\n${groups.join('\n\n')}\n\nOTPs and other codes:\n\n${codes.join('\n')}`,
);
console.log(`\nStart with these:\n${firstPeople}\n`);
console.log('The first page takes up to a minute, because the app is built when you open it.\n');
