import { Platform } from 'react-native';

export interface Os {
  name: 'android' | 'ios';
}

/** Operating system of the phone. Read `os.name` each time instead of storing the value, because tests change it. */
export const os: Os = { name: Platform.OS === 'ios' ? 'ios' : 'android' };
