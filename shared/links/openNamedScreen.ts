import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { isRouteName } from '../../core/navigation/navigate';

/** Opens the screen that a message of the backend names; each screen copes with missing parameters. */
export function openNamedScreen(
  navigation: Pick<AppNavigator, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  if (isRouteName(name)) anywhere.navigate(name, params);
  else sendErrorToFirebase(`A redirection names no screen: ${name}`);
}
