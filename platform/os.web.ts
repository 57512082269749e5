import type { Os } from './os';

/** A browser simulates Android, or an iPhone if the URL contains `?os=ios`. */
export const os: Os = {
  name: new URLSearchParams(globalThis.location?.search).get('os') === 'ios' ? 'ios' : 'android',
};
