/*
 * Holds the entries for the app icon's menu and, apart from them, a map from entry ids to the
 * route and options they stand for. Only the id string joins the two, and the compiler doesn't
 * compare them, so an id must be changed in both places.
 */
import type { RouteName } from '../../../core/navigation/Routes';
import type { Shortcut } from '../../../platform/shortcuts';

const shortcut = (id: string, short_label: string, long_label: string, icon_name: string): Shortcut => ({
  id,
  short_label,
  long_label,
  icon_folder_name: 'drawable',
  icon_name,
});

/** What a long press on the app's icon offers. */
export const SHORTCUTS: readonly Shortcut[] = [
  shortcut('copy_card_no_sc', 'Copy Card No', 'Copy Card Number', 'ic_copy_card_sc'),
  shortcut('offers_sc', 'Offers', 'Check Offers', 'ic_check_offer_sc'),
  shortcut('use_points_sc', 'Points', 'Use Points', 'ic_use_point_sc'),
  shortcut('card_controls_sc', 'Controls', 'Card Controls', 'ic_card_control_sc'),
];

interface ShortcutAction {
  redirectTo: RouteName;
  redirectOptions?: Readonly<Record<string, unknown>>;
}

/**
 * For example, 'copy_card_no_sc' gives PrimaryControls with autoCopyCardDetails set, and
 * 'offers_sc' a route without options.
 */
export const SHORTCUT_ACTIONS: ReadonlyMap<string, ShortcutAction> = new Map([
  ['copy_card_no_sc', { redirectTo: 'PrimaryControls', redirectOptions: { autoCopyCardDetails: true } }],
  ['offers_sc', { redirectTo: 'Offers' }],
  ['use_points_sc', { redirectTo: 'RedeemableTransactions' }],
  ['card_controls_sc', { redirectTo: 'QuorvelControls', redirectOptions: { openCardControls: true } }],
]);
