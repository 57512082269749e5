import { clipboard } from './clipboard';
import { onDeviceEvent, optionalNativeModule } from './optionalNativeModule';
import type { Unsubscribe } from './Unsubscribe';

export interface Shortcut {
  id: string;
  short_label: string;
  long_label: string;
  icon_folder_name: string;
  icon_name: string;
}

/** Shortcuts in the menu of the app icon, on Android only. Without the native module, there are no shortcuts. */
export interface Shortcuts {
  setDynamicShortcuts(shortcuts: Shortcut[]): Promise<void>;
  removeAllShortcuts(): Promise<void>;
  removeExtraOnShortcutClick(): Promise<void>;
  toggleAllShortCuts(enabled: boolean): Promise<void>;
  /** Calls `answer` with the id of the shortcut that started the app, or with null. */
  handleShortcut(answer: (id: string | null) => void): void;
  /** Calls `fn` when the customer opens a shortcut while the app runs. */
  onOpenShortcut(fn: (id: string) => void): Unsubscribe;
  /** Copies a text that Android must not show in its clipboard preview, such as a card number. */
  secureCopyToClipboard(text: string): void;
}

const MODULE = 'AppShortcutsModule';
const service = () => optionalNativeModule<Omit<Shortcuts, 'onOpenShortcut'>>(MODULE);

export const shortcuts: Shortcuts = {
  setDynamicShortcuts: async (list) => service()?.setDynamicShortcuts(list),
  removeAllShortcuts: async () => service()?.removeAllShortcuts(),
  removeExtraOnShortcutClick: async () => service()?.removeExtraOnShortcutClick(),
  toggleAllShortCuts: async (enabled) => service()?.toggleAllShortCuts(enabled),
  handleShortcut(answer) {
    const found = service();
    if (found) found.handleShortcut(answer);
    else answer(null);
  },
  onOpenShortcut: (fn) => onDeviceEvent(MODULE, 'openShortcut', fn),
  secureCopyToClipboard(text) {
    const found = service();
    if (found) found.secureCopyToClipboard(text);
    else clipboard.copy(text).catch(() => {});
  },
};
