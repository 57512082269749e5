import { PRODUCT_CONSTANTS } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { checkInNested } from './lookups';

/** Notes the card's network from an answer, or the one that the bank issues where the answer names none. */
export function checkForNetwork(data: unknown, path = 'cardDetailsList[0].network'): void {
  const { banks, networks } = PRODUCT_CONSTANTS;
  const [exists, network] = checkInNested<string | null>(path, data);
  const ofTheBank = GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
  GLOBAL_DATA.network = exists ? (network ?? null) : ofTheBank;
}
