import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { dynamicLinks } from '../../../platform/dynamicLinks';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { deeplinkNavigator } from '../../../shared/links/deeplinkNavigator';
import { dynamicLinkhandler } from '../../../shared/links/dynamicLinkhandler';
import { withAccessCheck } from '../../../shared/links/withAccessCheck';

// Keys of the pages that a button in the chat can open. The key is the last segment of the button's path.
const redirectKeys = ['prof', 'rp', 'cc', 'bill', 'repay', 'edb', 'mobileRecharge', 'myFamily'];

const logPress = () => EventLogger.actionEvent({ action: 'Action_HaptikBot', pageName: 'Vynbot' });
const logFailure = (methodName: string, error: unknown) =>
  EventLogger.errorEvent({ pageName: 'VynBot', methodName, error });

/**
 * Opens the page for a button in the chat. The last segment of `path` is the key of the page. Unknown keys are ignored.
 */
export function navigateToScreen(navigation: ScreenNavigation, path: string): void {
  const key = path.split('/').pop() ?? '';
  const route = redirectKeys.includes(key) && deeplinkNavigator(key);
  if (route) withAccessCheck(navigation).navigate(route);
}

/** Opens a link from the chat. Links to this app open a page of the app, all others open in the browser. */
export async function navigationFunction(navigation: ScreenNavigation, url = ''): Promise<void> {
  logPress();
  const route = deeplinkNavigator(url);
  if (!dynamicLinks.isOwn(url)) {
    if (url) await openLink(url);
  } else if (route) {
    withAccessCheck(navigation).navigate(route);
  } else {
    try {
      await links.open(url);
    } catch {
      toast.show('Something went wrong! Please retry after some time', 'short');
      logFailure('navigationFunction', 'Unable to access the deeplink');
    }
  }
}

/** Resolves a dynamic link from the chat and opens the page to which it leads. */
export async function dynamicNavigation(navigation: ScreenNavigation, url = ''): Promise<void> {
  logPress();
  try {
    const link = await dynamicLinks.resolve(url);
    if (navigation.isFocused()) dynamicLinkhandler(link, navigation);
  } catch (error) {
    logFailure('dynamicNavigation', error);
  }
}
