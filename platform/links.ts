import { Linking } from 'react-native';
import type { Unsubscribe } from './Unsubscribe';

export interface Links {
  /** Returns the link that started the app, or null. */
  launchUrl(): Promise<string | null>;
  /** Calls `fn` for each link that opens while the app runs. */
  onUrl(fn: (event: { url: string }) => void): Unsubscribe;
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
  openAppSettings(): Promise<void>;
}

export const links: Links = {
  launchUrl: () => Linking.getInitialURL(),
  onUrl(fn) {
    const subscription = Linking.addEventListener('url', fn);
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  open: async (url) => {
    await Linking.openURL(url);
  },
  openAppSettings: () => Linking.openSettings(),
};
