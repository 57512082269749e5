import type { RouteName } from '../../core/navigation/Routes';
import { crashReports } from '../../platform/crashReports';
import { openLink } from '../redirect/openLink';
import type { RedirectNavigator } from '../redirect/RedirectNavigator';
import { redirectTo, validateNotification } from '../redirect/redirectTo';
import { isTrustedPage } from './addresses';

const webTypes: readonly unknown[] = ['WEB', 'WEB_TRANSACTION', 'WEB_EXTERNAL'];
const closedScreens = new Set<unknown>([
  // They show whatever page, purchase or text they are given.
  'ExternalLink',
  'WebRedirection',
  'InternationalTransDeclined',
  'ErrorScreen',
  // The steps of a sign-up: on a phone that is signed in they set a new PIN without the old one, or sign it up for
  // the number that the link names.
  'SimVcActivated',
  'SimVerificationStatus',
  'VerifySimWelcomeScreen',
  'DirectWelcome',
  'EmailSignIn',
  'UpdateEmailAddress',
  'OTPScreen',
  'PanNumber',
  'SetAppPin',
  'AppPinExpired',
] satisfies RouteName[]);

/**
 * `redirectTo` for links, which anybody can write. Only our own sites open within the app and are told who the
 * customer is; other pages open outside, with their placeholders unfilled.
 */
export function redirectFromLink(
  navigation: RedirectNavigator,
  type: unknown,
  value: unknown,
  params: Record<string, unknown>,
): void {
  if (type === 'SCREEN' && closedScreens.has(value)) {
    crashReports.record(`A link may not open ${value}`);
  } else if (webTypes.includes(type) && !isTrustedPage(value)) {
    if (typeof value === 'string' && validateNotification(type)) openLink(value);
  } else redirectTo(navigation, type, value, params);
}
