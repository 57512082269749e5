import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { BBPS_CATEGORY_ENUMS } from './BBPS_CATEGORY_ENUMS';
import { useRechargeStartStore } from './useRechargeStartStore';

type Navigator = Pick<AppNavigator, 'navigate'>;

const { MOBILE_PREPAID, MOBILE_POSTPAID } = BBPS_CATEGORY_ENUMS;

export function openRecharge(navigation: Navigator, subCategory: string = MOBILE_PREPAID): void {
  useRechargeStartStore.setState({ subCategory });
  navigation.navigate('RechargeStart');
}

/**
 * Opens the page that begins the payment of a bill of one category; a code that nobody knows leads to all categories.
 */
export function handleRedirection(navigation: Navigator, code: string): void {
  const isKnown = Object.hasOwn(BBPS_CATEGORY_ENUMS, code);
  if (code === MOBILE_PREPAID) openRecharge(navigation);
  else if (code === MOBILE_POSTPAID) navigation.navigate('PostpaidRecharge');
  else if (isKnown) navigation.navigate('BBPSHome', { subCategory: code });
  else navigation.navigate('BBPSEntry');
}
