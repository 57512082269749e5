import { spawn } from 'node:child_process';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

/** For a program that hangs. */
const TIME_LIMIT = 8 * 60_000;

/** Runs a program of the packages; answers all it printed, and rejects with that when it fails. */
export function run(program, options, { env = {}, folder = '.' } = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(process.execPath, [join(root, 'node_modules', program), ...options], {
      cwd: join(root, folder),
      stdio: ['ignore', 'pipe', 'pipe'],
      timeout: TIME_LIMIT,
      env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env },
    });
    let log = '';
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text) => {
        log += text;
      });
    // What it started may live on and keep its output open.
    child.on('exit', (_, signal) => signal && reject(new Error(`${log}\nStopped by ${signal}`)));
    child.on('close', (code) => (code === 0 ? resolve(log) : reject(new Error(log))));
  });
}

/** The app as customers get it: with a backend's address and without the sandbox. */
export const releaseSettings = {
  EXPO_PUBLIC_SANDBOX: '',
  EXPO_PUBLIC_BASE_URL: 'https://api.quorvel.example',
  EXPO_PUBLIC_IP_ECHO_URL: 'https://ip.quorvel.example',
  EXPO_PUBLIC_VIDEO_THUMBNAIL_URL: 'https://pictures.videos.example',
  EXPO_PUBLIC_VIDEO_EMBED_URL: 'https://player.videos.example/embed',
};

export function bundle(platforms, output, { env, folder } = {}) {
  const targets = platforms.flatMap((platform) => ['--platform', platform]);
  return run('expo/bin/cli', ['export', ...targets, '--output-dir', join(root, output)], { env, folder });
}
