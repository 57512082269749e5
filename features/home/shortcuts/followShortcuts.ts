import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { ParamsArgument, RouteName } from '../../../core/navigation/Routes';
import { authSession } from '../../../core/session/authSession';
import { os } from '../../../platform/os';
import { type Shortcut, shortcuts } from '../../../platform/shortcuts';
import type { Unsubscribe } from '../../../platform/Unsubscribe';

const shortcut = (id: string, short_label: string, long_label: string, icon_name: string): Shortcut => ({
  id,
  short_label,
  long_label,
  icon_folder_name: 'drawable',
  icon_name,
});

/** App shortcuts, which Android shows when the customer presses the app icon for a long time. */
const SHORTCUTS: readonly Shortcut[] = [
  shortcut('copy_card_no_sc', 'Copy Card No', 'Copy Card Number', 'ic_copy_card_sc'),
  shortcut('offers_sc', 'Offers', 'Check Offers', 'ic_check_offer_sc'),
  shortcut('use_points_sc', 'Points', 'Use Points', 'ic_use_point_sc'),
  shortcut('card_controls_sc', 'Controls', 'Card Controls', 'ic_card_control_sc'),
];

type Navigator = Pick<AppNavigation, 'navigate'>;

interface ShortcutAction {
  pageName: RouteName;
  open(navigation: Navigator): void;
}

const to = <Name extends RouteName>(pageName: Name, ...params: ParamsArgument<Name>): ShortcutAction => ({
  pageName,
  open: (navigation: Navigator) => navigation.navigate(pageName, ...params),
});

const SHORTCUT_ACTIONS: ReadonlyMap<string, ShortcutAction> = new Map([
  ['copy_card_no_sc', to('PrimaryControls', { autoCopyCardDetails: true })],
  ['offers_sc', to('Offers')],
  ['use_points_sc', to('RedeemableTransactions')],
  ['card_controls_sc', to('QuorvelControls')],
]);

/**
 * Adds the app shortcuts, and opens their pages when the customer presses them. Returns a function that removes the
 * listener. Android only.
 */
export function followShortcuts(navigation: Navigator): Unsubscribe {
  if (os.name !== 'android') return () => {};
  addShortcuts();
  handleAppShortCuts(navigation);
  return shortcuts.onOpenShortcut((id) => handleAppShortCuts(navigation, id));
}

/** Adds the app shortcuts. They disappear again at logout. */
async function addShortcuts(): Promise<void> {
  try {
    await shortcuts.setDynamicShortcuts([...SHORTCUTS]);
    await shortcuts.toggleAllShortCuts(true);
  } catch (error) {
    sendErrorToFirebase(`Error at addShortcuts() in AppShortcutsUtils | error :: ${error}`);
  }
}

/** Opens the page of a shortcut. If `pressedId` is missing, opens the page of the shortcut that started the app. */
function handleAppShortCuts(navigation: Navigator, pressedId?: string | null): void {
  // Ignores shortcuts after logout, because the home tab stays mounted below the login pages.
  if (!authSession.sessionId) return;
  shortcuts.handleShortcut((launchId) => {
    const action = SHORTCUT_ACTIONS.get(pressedId ?? launchId ?? '');
    if (!action) return;
    // Deletes the stored shortcut. Otherwise the home tab would open the same page again the next time it mounts.
    shortcuts.removeExtraOnShortcutClick().catch(() => {});
    EventLogger.actionEvent({ action: 'Action_Shortcut_Click', pageName: action.pageName });
    action.open(navigation);
  });
}
