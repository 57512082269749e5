import { PRODUCT_CONSTANTS, type ProductType } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

const productTypes: readonly [ProductType, readonly string[]][] = [
  ['SECURED', PRODUCT_CONSTANTS.productObj.SECURED],
  ['UNSECURED', PRODUCT_CONSTANTS.productObj.UNSECURED],
];

/** Whether a deposit stands behind the product; the customer's own when none is named. */
export async function getProductType({ product }: { product?: string | null } = {}): Promise<ProductType> {
  const code = product ?? GLOBAL_DATA.product;
  const found = productTypes.find(([, codes]) => code !== null && codes.includes(code));
  if (!found) throw new Error(`ProductType : ${code} not found`);
  return found[0];
}
