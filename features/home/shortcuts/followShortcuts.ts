import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { os } from '../../../platform/os';
import { shortcuts } from '../../../platform/shortcuts';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { openNamedScreen } from '../redirect/openNamedScreen';
import { SHORTCUT_ACTIONS, SHORTCUTS } from './SHORTCUTS';

type Navigator = Pick<AppNavigator, 'navigate'>;

/** While the home tab lives: the phone offers the shortcuts, and one that is pressed leads on from it. */
export function followShortcuts(navigation: Navigator): Unsubscribe {
  if (os.name !== 'android') return () => {};
  addShortcuts();
  handleAppShortCuts(navigation);
  return shortcuts.onOpenShortcut((id) => handleAppShortCuts(navigation, id));
}

/** Signing out removes them. */
async function addShortcuts(): Promise<void> {
  try {
    await shortcuts.setDynamicShortcuts([...SHORTCUTS]);
    await shortcuts.toggleAllShortCuts(true);
  } catch (error) {
    sendErrorToFirebase(`Error at addShortcuts() in AppShortcutsUtils | error :: ${error}`);
  }
}

/** Follows the shortcut that was pressed, or without an id the one that started the app. */
export function handleAppShortCuts(navigation: Navigator, pressedId?: string | null): void {
  shortcuts.handleShortcut((launchId) => {
    const action = SHORTCUT_ACTIONS.get(pressedId ?? launchId ?? '');
    if (!action) return;
    // Else the next home tab would follow it again.
    shortcuts.removeExtraOnShortcutClick().catch(() => {});
    EventLogger.actionEvent({ action: 'Action_Shortcut_Click', pageName: action.redirectTo });
    openNamedScreen(navigation, action.redirectTo, { ...action.redirectOptions });
  });
}
