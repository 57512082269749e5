import type { Os } from './os';

/** A browser imitates a phone: Android, or the one that the address names with `?os=ios`. */
export const os: Os = {
  name: new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android',
};
