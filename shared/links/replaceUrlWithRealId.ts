import { getRandomUUID } from '../../core/helpers/getRandomUUID';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** Tells a partner's page which customer comes ("_realId_"), and with which click ("_clickId_"). */
export async function replaceUrlWithRealId(url: string): Promise<string> {
  const realId = GLOBAL_DATA.cardHolderToken ?? '';
  const clickId = realId + (await getRandomUUID());
  // As functions: "$" in a text would be read as a pattern.
  return url.replaceAll('_realId_', () => realId).replaceAll('_clickId_', () => clickId);
}
