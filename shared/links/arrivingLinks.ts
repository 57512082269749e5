import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { dynamicLinks } from '../../platform/dynamicLinks';
import { links } from '../../platform/links';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { handleIntentUrl, paymentTypeOf } from './handleIntentUrl';

interface LinkFollower {
  /** `startedApp`: the sign-in has looked at it already, for a payment. */
  onUrl(url: string, startedApp: boolean): void;
  onDynamicLink(link: { url: string }): void;
}

let follower: LinkFollower | null = null;
let held: [url: string, startedApp: boolean] | null = null;
/** The link that started the app, once it is done with: the phone names it for as long as the app runs. */
let spent: string | null = null;

const launchUrl = () => links.launchUrl().catch(() => null);

/** The home tab lives on under the pages of a new sign-in; what lies behind the sign-in must not open over them. */
const followerNow = () => (authSession.sessionId ? follower : null);

/**
 * From the start of the app on. A payment opens over any page of a customer who is signed in; everything else needs the
 * home tab and waits for it, as do all links for the sign-in. Of several the newest waits.
 */
export function listenForLinks(): Unsubscribe {
  const receive = (url: string, startedApp: boolean) => {
    const by = followerNow();
    if (by) by.onUrl(url, startedApp);
    else if (authSession.sessionId && !startedApp && paymentTypeOf(url)) handleIntentUrl(url);
    else held = [url, startedApp];
  };
  launchUrl().then((url) => url && !held && receive(url, true));
  const stops = [
    links.onUrl(({ url }) => receive(url, false)),
    dynamicLinks.onLink((link) => {
      const by = followerNow();
      if (by) by.onDynamicLink(link);
      else GLOBAL_DATA.dynamicLink = link.url;
    }),
  ];
  return () => {
    for (const stop of stops) stop();
  };
}

/**
 * The link that asks for a payment, for a sign-in that leads there before there is a home tab: the one that came last, and
 * the one that started the app only once.
 */
export async function takeWaitingPayment(): Promise<string | undefined> {
  const startedBy = await launchUrl();
  const newest = held?.[0];
  const url = [newest, startedBy === spent ? null : startedBy].find((each) => each && paymentTypeOf(each));
  if (!url) return undefined;
  if (url === newest) held = null;
  spent = startedBy;
  return url;
}

/** The phone has another customer: what still waits was tapped by the last one. */
export async function forgetLinks(): Promise<void> {
  held = null;
  GLOBAL_DATA.dynamicLink = null;
  spent = await launchUrl();
}

/** Takes the link that waits, and all that come until the answer is called. */
export function takeLinks(by: LinkFollower): Unsubscribe {
  follower = by;
  const waiting = held;
  held = null;
  if (waiting) by.onUrl(...waiting);
  return () => {
    if (follower === by) follower = null;
  };
}
