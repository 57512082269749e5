import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What the phone's own bars and its notch take at each edge. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;
