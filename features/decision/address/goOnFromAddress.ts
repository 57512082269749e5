import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

const { securedProducts, banks } = PRODUCT_CONSTANTS;

/**
 * Opens the page after the delivery address. For secured cards, this is the selection of a fixed deposit, but the bank
 * SBM has its own pages for the deposit.
 */
export function goOnFromAddress(navigation: Pick<AppNavigation, 'navigate'>): void {
  const { product, bankCode } = GLOBAL_DATA;
  GLOBAL_DATA.isInFlow = false;
  navigation.navigate(
    product === securedProducts.QVL && bankCode !== banks.SBM ? 'FDSelection' : 'StatusScreen',
  );
}
