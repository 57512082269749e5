import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { paramsByMessage } from '../../core/navigation/linkParams';
import { isRouteName } from '../../core/navigation/navigate';

/** Opens the screen that a message of the backend names; each screen copes with missing parameters. */
export function openNamedScreen(
  navigation: Pick<AppNavigator, 'navigate'>,
  name: unknown,
  params?: object,
): void {
  const anywhere = navigation as { navigate(name: string, params?: object): void };
  const handed = isRouteName(name) && paramsByMessage(name, { ...params });
  if (handed) anywhere.navigate(name, params && handed);
  else sendErrorToFirebase(`A redirection names no screen that it may open: ${name}`);
}
