import { getRandomUUID } from '../../core/helpers/getRandomUUID';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** Replaces the placeholders "_realId_" (customer id) and "_clickId_" (id of this press) in a partner's URL. */
export async function replaceUrlWithRealId(url: string): Promise<string> {
  const realId = GLOBAL_DATA.cardHolderToken ?? '';
  const clickId = realId + (await getRandomUUID());
  // Uses functions, because `replaceAll` would interpret "$" in a replacement text.
  return url.replaceAll('_realId_', () => realId).replaceAll('_clickId_', () => clickId);
}
