import { PRODUCT_CONSTANTS, type ProductType } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { checkInNested } from './lookups';

const { banks, networks, productObj } = PRODUCT_CONSTANTS;

const productTypes: readonly [ProductType, readonly string[]][] = [
  ['SECURED', productObj.SECURED],
  ['UNSECURED', productObj.UNSECURED],
];

/**
 * Returns "SECURED" if a fixed deposit secures the card product, else "UNSECURED". Without a `product`, checks the
 * customer's own card.
 */
export async function getProductType({ product }: { product?: string | null } = {}): Promise<ProductType> {
  const code = product ?? GLOBAL_DATA.product;
  const found = productTypes.find(([, codes]) => code !== null && codes.includes(code));
  if (!found) throw new Error(`ProductType : ${code} not found`);
  return found[0];
}

/**
 * Stores the card network from a response in `GLOBAL_DATA`. If the response has no network, stores the default network
 * of the bank.
 */
export function checkForNetwork(data: unknown, path = 'cardDetailsList[0].network'): void {
  const [exists, network] = checkInNested<string | null>(path, data);
  const ofTheBank = GLOBAL_DATA.bankCode === banks.CSB ? networks.MASTER_CARD : networks.VISA;
  GLOBAL_DATA.network = exists ? (network ?? null) : ofTheBank;
}
