/*
 * Derives the card's material from the session's short code: one product variant is METAL, any
 * other value gives PLASTIC.
 */
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';

export type CardMaterial = 'PLASTIC' | 'METAL';

export function useCardMaterial(): CardMaterial {
  const variant = useSession((data) => data.shortCode);
  return variant === PRODUCT_CONSTANTS.variants.MC ? 'METAL' : 'PLASTIC';
}
