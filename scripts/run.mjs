import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** However long the tests take, each soon prints a line: a program that is silent for this long hangs. */
const MAX_SILENCE_MS = 15 * 60_000;

/**
 * Runs a program of the packages; answers all it printed, and rejects with that when it fails. One that `isPatient`
 * works in what the others leave of the machine.
 */
export function run(program, options, { env = {}, folder = '.', isPatient = false } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [join(root, 'node_modules', program), ...options], {
      cwd: join(root, folder),
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
    });
    if (isPatient && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
    let log = '';
    const fail = (how) => reject(new Error(`${log}\n${program} ${how}`));
    // Some programs end well when they are told to end.
    const watch = setTimeout(() => {
      fail(`was silent for ${MAX_SILENCE_MS / 60_000} minutes`);
      child.kill();
    }, MAX_SILENCE_MS).unref();
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text) => {
        log += text;
        watch.refresh();
      });
    // What it started may live on and keep its output open.
    child.on('exit', (_, signal) => signal && fail(`was ended by ${signal}`));
    child.on('close', (code) => (code === 0 ? resolve(log) : fail(`ended with code ${code}`)));
  });
}

export function bundle(platform, output, how) {
  return run('expo/bin/cli', ['export', '--platform', platform, '--output-dir', join(root, output)], how);
}
