/*
 * Combines the Auto-Pay state with the date from getTheDate into one row, and passes the same
 * status to both loggers and to openAutoPay on a tap. The status comes from the shared
 * autoPayStatus store, so the tile starts no request itself.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { BilledSummary } from '../../../shared/cardBill/lastBill';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import { getTheDate } from '../../../shared/repayment/autoPay/getTheDate';
import { openAutoPay } from '../../../shared/repayment/autoPay/openAutoPay';
import { ActionRow } from '../../../ui/boxes/ActionRow';

const pageName = 'QuorvelStatement';
const action = 'Action_AutoPay';

/**
 * Keys are lower case because the mandate status is lowercased before the lookup. The keys '',
 * "fetching" and "unread" also stand for states that the tile works out itself.
 */
const labels: Readonly<Record<string, string>> = {
  '': 'Set up Auto-Pay',
  fetching: 'Set up Auto-Pay',
  active: 'Active',
  inactive: 'Inactive',
  incomplete: 'Incomplete',
  inprogress: 'In Progress',
  created: 'In Progress',
  charged: 'In Progress',
  paused: 'Paused',
  pause: 'Paused',
  failed: 'Failed',
  expired: 'Re-activate',
  expiring: 'Renew',
  unread: 'We couldn’t check Auto-Pay. Tap to try again.',
};

interface AutoPayTileProps {
  bill: BilledSummary | undefined;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Shows the status of Auto-Pay. A tap opens the Auto-Pay page. If the bank hasn't activated Auto-Pay yet, the tile
 * looks as if the customer hadn't set it up.
 */
export function AutoPayTile({ bill, navigation }: AutoPayTileProps) {
  const { data, hasFailed } = autoPayStatus.useData();
  const entry = data?.[0]?.autopayBankActive ? data[0] : undefined;
  const mandate = entry?.cardholderRepaymentMandate?.status.toLowerCase() ?? '';
  // Loaded data wins over a failure: if data is present, hasFailed is ignored. "unread" needs a
  // failure without data, and "fetching" means neither has arrived.
  const status = data ? mandate : hasFailed ? 'unread' : 'fetching';
  // Object.hasOwn keeps inherited names such as "constructor" from matching. A status without a
  // label gets the general text.
  const label = Object.hasOwn(labels, status) ? labels[status] : 'Automatic bill payment';
  const due = getTheDate(entry, bill);

  const open = () => {
    EventLogger.actionEvent({ pageName, action, status });
    postHogCapture.tocuhEvent({ pageName, action, status });
    openAutoPay(navigation, status);
  };
  return (
    <ActionRow
      icon="refresh"
      title="Auto-Pay"
      text={[label, due.text].filter(Boolean).join('\n')}
      onPress={open}
    />
  );
}
