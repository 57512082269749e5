import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** Returns the safe area insets, which are the space for system bars and the notch at each edge. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;
