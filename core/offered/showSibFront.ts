import { getProductType } from '../helpers/product';
import { PRODUCT_CONSTANTS } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';

const { bankHavingLogoInFront, securedProducts, variants } = PRODUCT_CONSTANTS;

/** Returns true if the bank's logo is printed on the front of the customer's card. */
export async function showSibFront(): Promise<boolean> {
  const { bankCode, product, shortCode } = GLOBAL_DATA;
  if (!bankHavingLogoInFront.some((bank) => bank === bankCode)) return false;
  return (await getProductType()) === 'SECURED'
    ? product === securedProducts.QVL_NO_FD
    : shortCode === variants.PQ;
}
