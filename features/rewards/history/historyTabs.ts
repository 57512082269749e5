import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { booleanAt } from '../../../core/helpers/lookups';
import type { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import type { IconName } from '../../../ui/icons/Icon';

export type HistoryTab = keyof typeof ActivityHistoryTabsEnums;

interface TabLook {
  type: string;
  icon: IconName;
  /** Text that the tab shows if it has no rows. */
  none: string;
}

/** Icon and texts for each tab of the points history. The tabs are shown in this order. */
export const historyTabs: Readonly<Record<HistoryTab, TabLook>> = {
  Spends: { type: 'Spends', icon: 'credit-card', none: 'You haven’t earned points from purchases yet' },
  '5X': { type: '5X', icon: 'star', none: 'You haven’t earned 5X bonus points yet' },
  Bonus: { type: 'Bonus', icon: 'redeem', none: 'You haven’t earned bonus points yet' },
  Archive: { type: 'Deals', icon: 'schedule', none: 'You have no past deals' },
  Referral: { type: 'Referral', icon: 'person', none: 'None of your friends have joined Quorvel yet' },
  Used: { type: 'Used', icon: 'receipt', none: 'No redemptions yet' },
};

/** Returns the tabs of the points history, without the tabs that the remote config hides. */
export const activeTabs = (): HistoryTab[] =>
  (Object.keys(historyTabs) as HistoryTab[]).filter(
    (tab) => booleanAt(`${tab}.active`, remoteConfigValues.quorvelActivityTabs) !== false,
  );
