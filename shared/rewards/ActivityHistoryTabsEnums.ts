/** Tabs of the reward points history. Banners and push notifications use these keys to open a tab. */
export const ActivityHistoryTabsEnums = {
  Spends: 'Spends',
  '5X': '5X',
  Bonus: 'Bonus',
  Archive: 'Archive',
  Referral: 'Referral',
  Used: 'Used',
} as const;
