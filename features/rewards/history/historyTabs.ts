import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { booleanAt } from '../../../core/helpers/lookups';
import type { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import type { IconName } from '../../../ui/icons/Icon';

export type HistoryTab = keyof typeof ActivityHistoryTabsEnums;

interface TabLook {
  type: string;
  icon: IconName;
  /** Text for an empty list. */
  none: string;
}

/** Tabs of the history page, in their order. */
export const historyTabs: Readonly<Record<HistoryTab, TabLook>> = {
  Spends: { type: 'Spends', icon: 'credit-card', none: 'No points from purchases yet' },
  '5X': { type: '5X', icon: 'star', none: 'No 5X bonus yet' },
  Bonus: { type: 'Bonus', icon: 'redeem', none: 'No bonus points yet' },
  Archive: { type: 'Deals', icon: 'schedule', none: 'No ticking deals yet' },
  Referral: { type: 'Referral', icon: 'person', none: 'None of your friends has joined yet' },
  Used: { type: 'Used', icon: 'receipt', none: 'No redemptions yet' },
};

/** Returns the visible tabs. The remote configuration can hide tabs. */
export const activeTabs = (): HistoryTab[] =>
  (Object.keys(historyTabs) as HistoryTab[]).filter(
    (tab) => booleanAt(`${tab}.active`, remoteConfigValues.quorvelActivityTabs) !== false,
  );
