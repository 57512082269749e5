import { EventLogger } from '../../core/logging/EventLogger';
import type { AttributionLink } from '../../platform/attribution';
import { keyValueStore } from '../../platform/keyValueStore';

export const ATTRIBUTION_LINK_KEY = 'APPSFLYER_DEEPLINK';

type Step = 'LS' | 'API' | 'DL';
type Type = 'GET' | 'SAVE' | 'DELETE' | 'POST' | 'LINK' | 'DATA';
type Status = 'SUCCESS' | 'FAILED' | 'FOUND' | 'NOT_FOUND';

/**
 * Logs what happened to an attribution link. `step` is "LS" for an access to the phone's local storage, "API" for a
 * request to the backend, and "DL" for the link itself.
 */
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

/** Attribution link that is stored on the phone until the app can open it. A newer link replaces it. */
export const storedLink = {
  save: (link: AttributionLink) =>
    reported('SAVE', () => keyValueStore.set(ATTRIBUTION_LINK_KEY, JSON.stringify(link))),

  /** Returns null if no link is stored, and undefined if the stored link can't be read. */
  read: () =>
    reported('GET', async () => {
      const text = await keyValueStore.get(ATTRIBUTION_LINK_KEY);
      const link: AttributionLink | null = text === null ? null : JSON.parse(text);
      return link;
    }),

  /** Removes the link from the storage, unless a newer link has replaced it meanwhile. */
  remove: (link: AttributionLink) =>
    reported('DELETE', async () => {
      if ((await keyValueStore.get(ATTRIBUTION_LINK_KEY)) === JSON.stringify(link))
        await keyValueStore.remove(ATTRIBUTION_LINK_KEY);
    }),
};
