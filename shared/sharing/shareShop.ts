import { shareReferral } from './shareReferral';

/** Invites a friend to use the offers of a store. The message contains the customer's referral link. */
export const shareShop = (merchantName: string | undefined): Promise<void> =>
  shareReferral(
    'share',
    `Hey, I'm getting amazing offers at ${merchantName ?? 'a store nearby'}. You can avail the same too. Join me on Quorvel - `,
    null,
    false,
  );
