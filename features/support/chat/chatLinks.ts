import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { dynamicLinks } from '../../../platform/dynamicLinks';
import { links } from '../../../platform/links';
import { toast } from '../../../platform/toast';
import { deeplinkNavigator } from '../../../shared/links/deeplinkNavigator';
import { dynamicLinkhandler } from '../../../shared/links/dynamicLinkhandler';
import { withAccessCheck } from '../../../shared/links/withAccessCheck';

// Where the buttons and links of a conversation lead.

const redirectKeys = ['prof', 'rp', 'cc', 'bill', 'repay', 'edb', 'mobileRecharge', 'myFamily'];

const logPress = () => EventLogger.actionEvent({ action: 'Action_HaptikBot', pageName: 'Vynbot' });
const logFailure = (methodName: string, error: unknown) =>
  EventLogger.errorEvent({ pageName: 'VynBot', methodName, error });

/** A button names a page by the last piece of its path. The bot knows more keys than the app follows. */
export function navigateToScreen(navigation: ScreenNavigation, path: string): void {
  const key = path.split('/').pop() ?? '';
  const route = redirectKeys.includes(key) && deeplinkNavigator(key);
  if (route) withAccessCheck(navigation).navigate(route);
}

/** Our own short links open their page; everything else opens outside. */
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
      toast.show('Something went wrong! Please retry after sometime', 'short');
      logFailure('navigationFunction', 'Unable to access the deeplink');
    }
  }
}

/** A link that carries the real one. */
export async function dynamicNavigation(navigation: ScreenNavigation, url = ''): Promise<void> {
  logPress();
  try {
    const link = await dynamicLinks.resolve(url);
    if (navigation.isFocused()) dynamicLinkhandler(link, navigation);
  } catch (error) {
    logFailure('dynamicNavigation', error);
  }
}
