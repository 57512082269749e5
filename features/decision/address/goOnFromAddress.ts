import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

const { securedProducts, banks } = PRODUCT_CONSTANTS;

/**
 * Opens the next page after the address. A secured card needs a fixed deposit, which the applicant selects next. SBM
 * has its own pages for that.
 */
export function goOnFromAddress(navigation: Pick<AppNavigation, 'navigate'>): void {
  const { product, bankCode } = GLOBAL_DATA;
  GLOBAL_DATA.isInFlow = false;
  navigation.navigate(
    product === securedProducts.QVL && bankCode !== banks.SBM ? 'FDSelection' : 'StatusScreen',
  );
}
