import { EventLogger } from '../../core/logging/EventLogger';
import type { AttributionLink } from '../../platform/attribution';
import { keyValueStore } from '../../platform/keyValueStore';

export const ATTRIBUTION_LINK_KEY = 'APPSFLYER_DEEPLINK';

type Step = 'LS' | 'API' | 'DL';
type Type = 'GET' | 'SAVE' | 'DELETE' | 'POST' | 'LINK' | 'DATA';
type Status = 'SUCCESS' | 'FAILED' | 'FOUND' | 'NOT_FOUND';

/** How far an attribution link has come: on this phone (LS), at the backend (API), as a link (DL). */
export const reportLink = (step: Step, type: Type, status: Status) =>
  EventLogger.statusEvent({ statusKey: 'AppsFlyerDeepLink', statusValue: status, step, type });

async function reported<T>(type: Type, operation: () => Promise<T>): Promise<T | undefined> {
  try {
    const result = await operation();
    if (result !== null) reportLink('LS', type, 'SUCCESS');
    return result;
  } catch (error) {
    reportLink('LS', type, 'FAILED');
    const funcName = `${type} of the AppsFlyer link`;
    EventLogger.errorLog({ showMessage: false, error, funcName, fileName: 'storedLink' });
    return undefined;
  }
}

/** The link that waits on this phone until it can be followed. A newer one takes its place. */
export const storedLink = {
  save: (link: AttributionLink) =>
    reported('SAVE', () => keyValueStore.set(ATTRIBUTION_LINK_KEY, JSON.stringify(link))),

  /** Nothing, when none is stored or it can't be read. */
  read: () =>
    reported('GET', async () => {
      const text = await keyValueStore.get(ATTRIBUTION_LINK_KEY);
      const link: AttributionLink | null = text === null ? null : JSON.parse(text);
      return link;
    }),

  /** A link that came while this one was dealt with stays. */
  remove: (link: AttributionLink) =>
    reported('DELETE', async () => {
      if ((await keyValueStore.get(ATTRIBUTION_LINK_KEY)) === JSON.stringify(link))
        await keyValueStore.remove(ATTRIBUTION_LINK_KEY);
    }),
};
