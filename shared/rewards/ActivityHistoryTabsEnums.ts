/** The tabs of the rewards history, by the keys that banners and pushes name them with. */
export const ActivityHistoryTabsEnums = {
  Spends: 'Spends',
  '5X': '5X',
  Bonus: 'Bonus',
  Archive: 'Archive',
  Referral: 'Referral',
  Used: 'Used',
} as const;
