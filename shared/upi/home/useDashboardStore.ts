import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import type { PaySection } from '../../../core/config/remoteDefaults';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { dashboardActions } from '../bridge/upiEnums';
import { payItem } from './payItems';

const { SCAN_AND_PAY, UI_SEND_MONEY, CHECK_BALANCE, MANAGEMENT } = dashboardActions;

/** For customers who use UPI only. */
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

/** The configured section without what can't be drawn or followed; null where there is none. */
function configuredSection(): PaySection | null {
  const section = remoteConfigValues.paySectionConfig?.HomeScreen;
  const items = objectsAt('items', section)?.filter(
    (item) => stringAt('title', item) && stringAt('redirectType', item),
  );
  return section && items ? { ...section, items: items as unknown as PaySection['items'] } : null; // Just looked at.
}

interface Dashboard {
  /** The pay section in force; null before the home opens. */
  dashboardItems: PaySection | null;
  setDashboard(): void;
  changeState(changes: Partial<Pick<Dashboard, 'dashboardItems'>>): void;
  reset(): void;
}

/** The shortcuts to paying. */
export const useDashboardStore = createSessionStore<Dashboard>((set) => ({
  dashboardItems: null,
  setDashboard: () =>
    set({ dashboardItems: GLOBAL_DATA.skipToUpi === 'APPROVED' ? upiSection : configuredSection() }),
  changeState: (changes) => set(changes),
  reset: () => set({ dashboardItems: null }),
}));
