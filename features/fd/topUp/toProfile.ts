import type { AppNavigation } from '../../../core/navigation/AppNavigation';

/** Takes the pages of the top-up away: below the profile lies the home. */
export function toProfile(navigation: AppNavigation): void {
  navigation.navigate('HomeScreen');
  navigation.navigate('Profile');
}
