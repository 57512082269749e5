/*
 * Builds a fresh map of UPI buttons from the customer's next setup step, with each button stored
 * under the same action value that it carries as its `id`.
 */
import { type DashboardAction, dashboardActions } from '../bridge/upiEnums';
import type { UpiTile } from '../bridge/upiTiles';
import type { UpiAction, UpiManagementData } from './UpiManagement';

/**
 * The order of these names has no effect. The buttons follow the order of the entries in
 * `actionsFor`.
 */
const {
  SCAN_AND_PAY,
  UI_SEND_MONEY,
  CHECK_BALANCE,
  UI_UPI_TRANSACTION_HISTORY,
  COLLECT_REQUEST,
  COLLECT_MANDATE,
  LINK_RUPAY,
} = dashboardActions;

/**
 * `enabled` falls back to true only when it is omitted or undefined. "Link RuPay" passes the
 * result of a comparison, so without a next step it gets false, not the default.
 */
const action = (id: DashboardAction, text: string, icon: UpiAction['icon'], enabled = true): UpiAction => ({
  id,
  text,
  icon,
  enabled,
});

/**
 * Returns the buttons of the UPI section in display order. "Link RuPay" is only enabled if it is the next setup step.
 */
export const actionsFor = (next?: UpiTile | null): UpiManagementData['dashboardActions'] => ({
  [SCAN_AND_PAY]: action(SCAN_AND_PAY, 'Scan QR', 'qr-code-scanner'),
  [UI_SEND_MONEY]: action(UI_SEND_MONEY, 'Send Money', 'arrow-up-right'),
  [CHECK_BALANCE]: action(CHECK_BALANCE, 'Check Balance', 'account-balance'),
  [UI_UPI_TRANSACTION_HISTORY]: action(UI_UPI_TRANSACTION_HISTORY, 'History', 'history'),
  [COLLECT_REQUEST]: action(COLLECT_REQUEST, 'Requests', 'arrow-down-left'),
  [COLLECT_MANDATE]: action(COLLECT_MANDATE, 'Autopay', 'schedule'),
  [LINK_RUPAY]: action(
    LINK_RUPAY,
    'Link RuPay',
    'credit-card',
    next?.redirectionAction.redirectValue === LINK_RUPAY,
  ),
});
