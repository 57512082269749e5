import type { PermissionAnswer, PermissionAnswers, PermissionName, Permissions } from './permissions';

interface BrowserPermission {
  name: string;
  /** Makes the browser show its permission dialog. Read the result with `navigator.permissions`. */
  ask(): Promise<unknown>;
}

async function useOnce(what: MediaStreamConstraints) {
  const stream = await navigator.mediaDevices.getUserMedia(what);
  for (const track of stream.getTracks()) track.stop();
}

const askForPlace = () => new Promise((done) => navigator.geolocation.getCurrentPosition(done, done));

/** Permissions that exist in a browser. All others are "unavailable". */
const known: Partial<Record<PermissionName, BrowserPermission>> = {
  CAMERA: { name: 'camera', ask: () => useOnce({ video: true }) },
  MICROPHONE: { name: 'microphone', ask: () => useOnce({ audio: true }) },
  LOCATION: { name: 'geolocation', ask: askForPlace },
  POST_NOTIFICATIONS: { name: 'notifications', ask: () => Notification.requestPermission() },
};

/**
 * Converts the permission states of browsers. "denied" becomes "blocked", because a browser doesn't ask again after a
 * refusal.
 */
const answers: Record<PermissionState, PermissionAnswer> = {
  granted: 'granted',
  denied: 'blocked',
  prompt: 'denied',
};

async function check(name: PermissionName): Promise<PermissionAnswer> {
  const permission = known[name];
  if (!permission) return 'unavailable';
  // Cast to `never`, because TypeScript's type lacks some permission names.
  const { state } = await navigator.permissions.query({ name: permission.name as never });
  return answers[state];
}

async function request(name: PermissionName): Promise<PermissionAnswer> {
  try {
    await known[name]?.ask();
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotFoundError') return 'unavailable';
  }
  return check(name);
}

export const permissions: Permissions = {
  check,
  request,
  async requestMany(names) {
    const all: PermissionAnswers = {};
    for (const name of names) all[name] = await request(name);
    return all;
  },
};
