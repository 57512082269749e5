import { PRODUCT_CONSTANTS, type ProductType } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { checkInNested } from './lookups';

const { banks, networks, productObj } = PRODUCT_CONSTANTS;

const productTypes: readonly [ProductType, readonly string[]][] = [
  ['SECURED', productObj.SECURED],
  ['UNSECURED', productObj.UNSECURED],
];

/** Whether a deposit stands behind the product; the customer's own when none is named. */
export async function getProductType({ product }: { product?: string | null } = {}): Promise<ProductType> {
  const code = product ?? GLOBAL_DATA.product;
  const found = productTypes.find(([, codes]) => code !== null && codes.includes(code));
  if (!found) throw new Error(`ProductType : ${code} not found`);
  return found[0];
}

/** Notes the card's network from an answer, or the one that the bank issues where the answer names none. */
export function checkForNetwork(data: unknown, path = 'cardDetailsList[0].network'): void {
  const [exists, network] = checkInNested<string | null>(path, data);
  const ofTheBank = GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
  GLOBAL_DATA.network = exists ? (network ?? null) : ofTheBank;
}
