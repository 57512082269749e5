import type { AppNavigator } from '../../../core/navigation/AppNavigator';

/** Takes the pages of the top-up away: below the profile lies the home. */
export function toProfile(navigation: AppNavigator): void {
  navigation.navigate('HomeScreen');
  navigation.navigate('Profile');
}
