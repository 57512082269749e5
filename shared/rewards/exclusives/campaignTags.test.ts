/*
 * Checks both labels of a campaign with dates relative to now, so the cases don't go stale.
 */
import { offerTagType, returnTextForCampaign } from './campaignTags';

const day = (fromNow: number) => new Date(Date.now() + fromNow * 86_400_000).toISOString();
const entry = (startAt: string, endAt: string, more: object = {}) => ({
  campaign: { startAt, endAt },
  ...more,
});
const over = entry(day(-9), day(-1));

// Reward statuses win over dates: with HIDDEN, a future campaign gets "claim" instead of "new".
test.each([
  [{ statusWiseCount: { PENDING: 1, CREDITED: 2 } }, 'credited'],
  [entry(day(1), day(2), { statusWiseCount: { HIDDEN: 1 } }), 'claim'],
  [entry(day(1), day(2), { statusWiseCount: null }), 'new'],
  [entry(day(2), day(1)), ''],
  [over, ''],
  [null, ''],
])('`offerTagType` returns the reward tag of a campaign (campaign %j, tag "%s")', (campaign, tag) =>
  expect(offerTagType(campaign)).toBe(tag),
);

// After the end, null rewards mean "Offer Expired", but 0 gives no label. Without dates, each
// comparison is false, so `{}` has none either.
test.each([
  [entry(day(1), day(2)), 'Upcoming'],
  [entry(day(-1), day(2)), 'Live Now'],
  [{ ...over, wonRewards: -1 }, 'Offer Ended'],
  [{ ...over, wonRewards: 0 }, null],
  [{ ...over, wonRewards: null }, 'Offer Expired'],
  [{}, null],
])(
  '`returnTextForCampaign` returns whether a campaign is upcoming, live or over (campaign: %j, label: %p)',
  (campaign, text) => expect(returnTextForCampaign(campaign).text).toBe(text),
);
