import { Platform, ToastAndroid } from 'react-native';
import type { Unsubscribe } from './Unsubscribe';

type ToastDuration = 'short' | 'long';
type ToastListener = (text: string, duration: ToastDuration) => void;

interface Toast {
  show(text: string, duration?: ToastDuration): void;
  /** Where the system has no toasts the app draws them itself. */
  onShow(fn: ToastListener): Unsubscribe;
}

const listeners = new Set<ToastListener>();

export const toast: Toast = {
  show(text, duration = 'short') {
    if (Platform.OS === 'android') {
      ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
    } else {
      for (const listener of listeners) listener(text, duration);
    }
  },
  onShow(fn) {
    listeners.add(fn);
    return () => listeners.delete(fn);
  },
};
