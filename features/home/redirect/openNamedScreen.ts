import { withoutQueries } from '../../../core/logging/withoutQueries';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { isRouteName } from '../../../core/navigation/navigate';
import { crashReports } from '../../../platform/crashReports';

/** Opens the screen that a message of the backend names; each screen copes with missing parameters. */
export function openNamedScreen(
  navigation: Pick<AppNavigator, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  if (isRouteName(name)) anywhere.navigate(name, params);
  else crashReports.record(withoutQueries(`A redirection names no screen: ${name}`));
}
