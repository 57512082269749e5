/** Tabs of the rewards history. Banners and push notifications refer to the tabs by these keys. */
export const ActivityHistoryTabsEnums = {
  Spends: 'Spends',
  '5X': '5X',
  Bonus: 'Bonus',
  Archive: 'Archive',
  Referral: 'Referral',
  Used: 'Used',
} as const;
