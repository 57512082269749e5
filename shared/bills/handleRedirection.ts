import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { BBPS_CATEGORY_ENUMS, billKindOf } from './BBPS_CATEGORY_ENUMS';
import { useRechargeStartStore } from './useRechargeStartStore';

type Navigator = Pick<AppNavigation, 'navigate'>;

export function openRecharge(
  navigation: Navigator,
  subCategory: string = BBPS_CATEGORY_ENUMS.MOBILE_PREPAID,
): void {
  useRechargeStartStore.setState({ subCategory });
  navigation.navigate('RechargeStart');
}

/**
 * Opens the page on which the payment of a bill starts. An unknown category code opens the page with all categories.
 */
export function handleRedirection(navigation: Navigator, code: string): void {
  const { isRecharge, start } = billKindOf(code);
  if (!Object.hasOwn(BBPS_CATEGORY_ENUMS, code)) navigation.navigate('BBPSEntry');
  else if (isRecharge) openRecharge(navigation);
  else if (start === 'BBPSHome') navigation.navigate(start, { subCategory: code });
  else navigation.navigate(start);
}
