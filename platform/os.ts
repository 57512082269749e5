import { Platform } from 'react-native';

export interface Os {
  name: 'android' | 'ios';
}

/** What the app runs on, for all code above this folder. Ask `os.name` when it matters, don't keep the answer. */
export const os: Os = { name: Platform.OS === 'ios' ? 'ios' : 'android' };
