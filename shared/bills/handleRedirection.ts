import type { AppNavigator } from '../../core/navigation/AppNavigator';

/** Opens the payment of the bills of one category. */
export function handleRedirection(navigation: Pick<AppNavigator, 'navigate'>, code: string): void {
  navigation.navigate('BBPSEntry', code ? { code } : undefined);
}
