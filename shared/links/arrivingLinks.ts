import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { answerOfPhone } from '../../core/storage/answerOfPhone';
import { dynamicLinks } from '../../platform/dynamicLinks';
import { links } from '../../platform/links';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { handleIntentUrl, paymentTypeOf } from './handleIntentUrl';

interface LinkFollower {
  /**
   * Handles a link. `startedApp` is true if the link has started the app. Payment links must be ignored then, because
   * the app has already opened their payment during the login.
   */
  onUrl(url: string, startedApp: boolean): void;
  onDynamicLink(link: { url: string }): void;
}

let follower: LinkFollower | null = null;
let waitingLink: [url: string, startedApp: boolean] | null = null;
/**
 * Link that started the app, if it was already handled. The phone keeps returning this link until the app is closed,
 * but the app must not handle it twice.
 */
let handledLaunchUrl: string | null = null;

const launchUrl = () => links.launchUrl().catch(() => null);

/**
 * Returns the home tab's link handler, or null if the customer isn't logged in. The handler can exist before a login,
 * because the home tab stays mounted below the login pages.
 */
const activeFollower = () => (authSession.sessionId ? follower : null);

/**
 * Listens for deep links from the start of the app. The newest link is stored until the home tab is ready to open it.
 * After the login, payment links open immediately, even if the home tab isn't ready.
 */
export function listenForLinks(): Unsubscribe {
  const receive = (url: string, startedApp: boolean) => {
    const by = activeFollower();
    if (by) by.onUrl(url, startedApp);
    else if (authSession.sessionId && !startedApp && paymentTypeOf(url)) handleIntentUrl(url);
    else waitingLink = [url, startedApp];
  };
  launchUrl().then((url) => url && !waitingLink && receive(url, true));
  const stops = [
    links.onUrl(({ url }) => receive(url, false)),
    dynamicLinks.onLink((link) => {
      const by = activeFollower();
      if (by) by.onDynamicLink(link);
      else GLOBAL_DATA.dynamicLink = link.url;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/**
 * Returns the payment link that arrived before the login, or undefined if there is none. A link that started the app is
 * returned only once.
 */
export async function takeWaitingPayment(): Promise<string | undefined> {
  // If the phone doesn't respond in time, uses the link that the app already knows. Otherwise, this login would never
  // end, and the next login couldn't start.
  const startedBy = await answerOfPhone(launchUrl()).catch(() =>
    waitingLink?.[1] ? waitingLink[0] : handledLaunchUrl,
  );
  const newest = waitingLink?.[0];
  const url = [newest, startedBy === handledLaunchUrl ? null : startedBy].find(
    (each) => each && paymentTypeOf(each),
  );
  if (!url) return undefined;
  if (url === newest) waitingLink = null;
  handledLaunchUrl = startedBy;
  return url;
}

/** Discards all links that wait for the login, because they belong to the previous customer. */
export async function forgetLinks(): Promise<void> {
  waitingLink = null;
  GLOBAL_DATA.dynamicLink = null;
  handledLaunchUrl = await launchUrl();
}

/**
 * Subscribes a handler to deep links. If a link has already arrived, the handler receives it immediately. Returns a
 * function that unsubscribes the handler.
 */
export function takeLinks(by: LinkFollower): Unsubscribe {
  follower = by;
  const waiting = waitingLink;
  waitingLink = null;
  if (waiting) by.onUrl(...waiting);
  return () => {
    if (follower === by) follower = null;
  };
}
