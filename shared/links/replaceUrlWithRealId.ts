import { getRandomUUID } from '../../core/helpers/getRandomUUID';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/**
 * Replaces the placeholders in a partner's URL: "_realId_" by the customer's id, and "_clickId_" by a new id for each
 * press.
 */
export async function replaceUrlWithRealId(url: string): Promise<string> {
  const realId = GLOBAL_DATA.cardHolderToken ?? '';
  const clickId = realId + (await getRandomUUID());
  // The replacements are functions, because `replaceAll` would interpret a "$" in a replacement text.
  return url.replaceAll('_realId_', () => realId).replaceAll('_clickId_', () => clickId);
}
