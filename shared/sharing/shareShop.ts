import { shareReferral } from './shareReferral';

/** Tells friends of the offers there, with the customer's own invitation. */
export const shareShop = (merchantName: string | undefined): Promise<void> =>
  shareReferral(
    'share',
    `Hey, I'm getting amazing offers at ${merchantName ?? 'a store nearby'}. You can avail the same too. Join me on Quorvel - `,
    null,
    false,
  );
