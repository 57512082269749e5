import { Platform } from 'react-native';

export interface Os {
  name: 'android' | 'ios';
}

/** The only place that knows what the app runs on. Ask `os.name` when it matters, don't keep the answer. */
export const os: Os = { name: Platform.OS === 'ios' ? 'ios' : 'android' };
