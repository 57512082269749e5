import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import type { PaySection } from '../../../core/config/remoteDefaults';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { dashboardActions } from '../bridge/upiEnums';
import { payItem } from './payItems';

const { SCAN_AND_PAY, UI_SEND_MONEY, CHECK_BALANCE, MANAGEMENT } = dashboardActions;

/** Payment shortcuts on the home page of customers who use only UPI and have no credit card. */
const upiSection: PaySection = {
  title: 'Pay',
  active: true,
  items: [
    payItem(SCAN_AND_PAY, 'Scan QR'),
    payItem(UI_SEND_MONEY, 'Send Money'),
    payItem(CHECK_BALANCE, 'Check Balance'),
    payItem(MANAGEMENT, 'Manage UPI'),
  ],
  viewAll: {
    ctaName: 'Manage UPI',
    title: 'Pay',
    active: true,
    redirectType: 'UPI',
    redirectValue: MANAGEMENT,
  },
};

/**
 * Returns the payment shortcuts of the remote config, without items that lack a title or an action. Null if the remote
 * config has no shortcuts.
 */
function configuredSection(): PaySection | null {
  const section = remoteConfigValues.paySectionConfig?.HomeScreen;
  const items = objectsAt('items', section)?.filter(
    (item) => stringAt('title', item) && stringAt('redirectType', item),
  );
  // This cast is safe, because the filter above has checked the items.
  return section && items ? { ...section, items: items as unknown as PaySection['items'] } : null;
}

interface Dashboard {
  /** Payment shortcuts that the home page shows. Null until the home page opens for the first time. */
  dashboardItems: PaySection | null;
  setDashboard(): void;
  changeState(changes: Partial<Pick<Dashboard, 'dashboardItems'>>): void;
  reset(): void;
}

/** Store for the payment shortcuts on the home page. */
export const useDashboardStore = createSessionStore<Dashboard>((set) => ({
  dashboardItems: null,
  setDashboard: () =>
    set({ dashboardItems: GLOBAL_DATA.skipToUpi === 'APPROVED' ? upiSection : configuredSection() }),
  changeState: (changes) => set(changes),
  reset: () => set({ dashboardItems: null }),
}));
