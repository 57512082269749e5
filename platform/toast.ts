import { Platform, ToastAndroid } from 'react-native';
import type { Unsubscribe } from './Unsubscribe';

type ToastDuration = 'short' | 'long';
type ToastListener = (text: string, duration: ToastDuration) => void;

interface Toast {
  show(text: string, duration?: ToastDuration): void;
  /** Calls `fn` for each toast on systems without native toasts, so that the app can draw the toast itself. */
  onShow(fn: ToastListener): Unsubscribe;
}

const listeners = new Set<ToastListener>();

/** Number of characters that fit into the two lines of an Android toast. */
const ANDROID_TOAST_LENGTH = 70;

/** Splits a long text into parts that fit into an Android toast. Only splits the text between sentences. */
function splitForAndroid(text: string): string[] {
  const parts: string[] = [];
  for (const sentence of text.split(/(?<=[.!?…])\s+(?=[\p{Lu}₹])/u)) {
    const longer = [...parts.slice(-1), sentence].join(' ');
    if (longer.length <= ANDROID_TOAST_LENGTH) parts.splice(-1, 1, longer);
    else parts.push(sentence);
  }
  return parts;
}

export const toast: Toast = {
  show(text, duration = 'short') {
    if (Platform.OS === 'android') {
      // Shows a long text as several toasts, one after the other.
      for (const part of splitForAndroid(text)) {
        ToastAndroid.show(part, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
      }
    } else {
      for (const listener of listeners) listener(text, duration);
    }
  },
  onShow(fn) {
    listeners.add(fn);
    return () => listeners.delete(fn);
  },
};
