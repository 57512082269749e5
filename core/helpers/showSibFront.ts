import { PRODUCT_CONSTANTS } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { getProductType } from './getProductType';

/** Whether the bank's logo is printed on the front of this customer's card. */
export async function showSibFront(): Promise<boolean> {
  const { bankCode, product, shortCode } = GLOBAL_DATA;
  if (!PRODUCT_CONSTANTS.bankHavingLogoInFront.some((bank) => bank === bankCode)) return false;
  return (await getProductType()) === 'SECURED'
    ? product === PRODUCT_CONSTANTS.securedProducts.QVL_NO_FD
    : shortCode === PRODUCT_CONSTANTS.variants.PQ;
}
