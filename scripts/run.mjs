import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** If a program prints nothing for this time, it counts as hanging. Even slow tests print a line more often. */
const MAX_SILENCE_MS = 15 * 60_000;

/**
 * Runs a program from `node_modules`. Resolves with the program's output, or rejects with the output if the program
 * fails. If `isPatient` is true, the program gets a lower priority.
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
    // Rejects before the program is killed, because some programs exit with code 0 when they are killed.
    const watch = setTimeout(() => {
      fail(`was silent for ${MAX_SILENCE_MS / 60_000} minutes`);
      child.kill();
    }, MAX_SILENCE_MS).unref();
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text) => {
        log += text;
        watch.refresh();
      });
    // Reports a killed program here, because "close" may never be emitted while a child process of the program is still
    // running.
    child.on('exit', (_, signal) => signal && fail(`was ended by ${signal}`));
    child.on('close', (code) => (code === 0 ? resolve(log) : fail(`ended with code ${code}`)));
  });
}

export function bundle(platform, output, how) {
  return run('expo/bin/cli', ['export', '--platform', platform, '--output-dir', join(root, output)], how);
}
