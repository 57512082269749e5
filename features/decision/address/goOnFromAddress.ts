import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

const { securedProducts, banks } = PRODUCT_CONSTANTS;

/**
 * Opens the page that follows the delivery address. Applicants for a secured card then select a fixed deposit, except
 * at the bank SBM, which has its own pages for the deposit.
 */
export function goOnFromAddress(navigation: Pick<AppNavigation, 'navigate'>): void {
  const { product, bankCode } = GLOBAL_DATA;
  GLOBAL_DATA.isInFlow = false;
  navigation.navigate(
    product === securedProducts.QVL && bankCode !== banks.SBM ? 'FDSelection' : 'StatusScreen',
  );
}
