import { useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** Returns the safe area insets: the space that system bars and the notch need at each edge of the screen. */
export const useInsets = () => useContext(SafeAreaInsetsContext) ?? none;
