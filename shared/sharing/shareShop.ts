/*
 * Shares an invitation that names a shop. `isPlain` is false, so the referral link is added.
 */
import { shareReferral } from './shareReferral';

export const shareShop = (merchantName: string | undefined): Promise<void> =>
  shareReferral(
    'share',
    `Hey, I'm getting amazing offers at ${merchantName ?? 'a store nearby'}. You can avail the same too. Join me on Quorvel - `,
    null,
    false,
  );
