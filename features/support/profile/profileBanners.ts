/*
 * Holds the texts, icons, buttons and log events of the banners on the profile page. The banners
 * about the credit limit are constants, picked by key, while the invitation is built from the
 * referral programme because its reward varies. `revisionOf` returns one of the keys of
 * `limitBanners`, so its result can be used directly as an index.
 */
import type { RouteName } from '../../../core/navigation/Routes';
import { isLowerLimit } from '../../../shared/card/limit/limitOffer';
import { inviteReward } from '../../../shared/rewards/referral/inviteReward';
import type { ReferralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import type { IconName } from '../../../ui/icons/Icon';

/**
 * Extract keeps only names that exist in `RouteName`. A banner that redirects to another page
 * needs its route added here.
 */
type PlainRoute = Extract<RouteName, 'ReferralProgram' | 'IncreaseLimit' | 'LimitIncreaseLandingPage'>;

export interface ProfileBanner {
  title: string;
  body: string;
  icon: IconName;
  /** Button of the banner. Undefined if the banner only shows information. */
  button?: { title: string; redirectTo: PlainRoute } | { title: string; action: 'notify' };
  /**
   * Values are strings, which is why `topup` is "true" or "false" and not a boolean.
   */
  event: Record<string, string>;
}

/**
 * The defaults cover most banners: `limitEvent('ReviseLimitClicked')` gives type "PQ" and topup
 * "false". Only `largerDeposit` overrides them.
 */
const limitEvent = (action: string, type = 'PQ', topup = 'false') => ({ action, type, topup });

/**
 * `satisfies` checks each entry against `ProfileBanner` but keeps the exact keys, so a misspelt
 * key is a type error. Renaming `decreaseLimit` or `increaseLimit` also requires a change in
 * `revisionOf`.
 */
export const limitBanners = {
  notifyMe: {
    title: 'Increase Credit Limit',
    body: 'Credit limit upgrades are offered to eligible users every 6 months. Click on Notify me to get timely alerts!',
    icon: 'notifications',
    button: { title: 'Notify me', action: 'notify' },
    event: limitEvent('NotifyForCLIOffer'),
  },
  notified: {
    title: 'Increase Credit Limit',
    body: "We've received your request to inform you about credit limit increase offers",
    icon: 'check-circle',
    event: limitEvent('IncreaseLimitClicked'),
  },
  decreaseLimit: {
    title: 'Revise Credit Limit',
    body: 'New credit limit available.\nGo right ahead and update it.',
    icon: 'tune',
    button: { title: 'Proceed Now', redirectTo: 'IncreaseLimit' },
    event: limitEvent('ReviseLimitClicked'),
  },
  increaseLimit: {
    title: 'Get a higher credit limit',
    body: 'Increase your purchasing power with a higher credit limit.',
    icon: 'arrow-upward',
    button: { title: 'Increase Now', redirectTo: 'IncreaseLimit' },
    event: limitEvent('IncreaseLimitClicked'),
  },
  largerDeposit: {
    title: 'Increase Credit Limit',
    body: 'Want a higher credit limit?\nGo right ahead and increase it.',
    icon: 'arrow-upward',
    button: { title: 'Proceed Now', redirectTo: 'LimitIncreaseLandingPage' },
    event: limitEvent('IncreaseLimitClicked', 'FD', 'true'),
  },
} satisfies Record<string, ProfileBanner>;

/**
 * The line break separates the reward from the condition. For 1234567.8 points the first line is
 * "Get 12,34,567 reward points".
 */
export const referralBanner = (programme: ReferralProgramme): ProfileBanner => ({
  title: 'Invite your friends',
  body: `Get ${inviteReward(programme)}\nwhen your friend activates their Quorvel card.`,
  icon: 'redeem',
  button: { title: 'Send Invite', redirectTo: 'ReferralProgram' },
  event: { action: 'InviteDBProfile' },
});

/**
 * Returns whether the approved credit limit is an increase or a decrease. A limit that equals the current one counts as
 * an increase.
 */
export const revisionOf = (approved: number, present: number | null) =>
  isLowerLimit(approved, present) ? 'decreaseLimit' : 'increaseLimit';
