import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import type { AttributionLink } from '../../../platform/attribution';
import { redirectUser } from './redirectUser';
import { reportLink, storedLink } from './storedLink';

interface Replay {
  status: 'SUCCESS' | 'ALREADY_SUCCESS' | 'FAILED';
  type?: string;
}

/** Each start of the app reports one link. */
let isReported = false;
let replaying: Promise<Replay> | undefined;

/** Follows the link that was stored before the sign-in; one that leads nowhere goes to the backend. */
export function handleDeepLinkdata(): Promise<Replay> {
  // Two screens ask, and one link must not open twice.
  replaying ??= replay().finally(() => {
    replaying = undefined;
  });
  return replaying;
}

async function replay(): Promise<Replay> {
  const link = await storedLink.read();
  if (link && redirectUser(link)) {
    await storedLink.remove(link);
    return { status: 'SUCCESS' };
  }
  if (isReported) return { status: 'ALREADY_SUCCESS' };
  if (!link) return { status: 'FAILED', type: 'condition did not match' };

  isReported = await post(link);
  reportLink('API', 'POST', isReported ? 'SUCCESS' : 'FAILED');
  if (!isReported) return { status: 'FAILED', type: 'api failed' };
  await storedLink.remove(link);
  return { status: 'SUCCESS' };
}

async function post(link: AttributionLink): Promise<boolean> {
  const failure = { showMessage: false, funcName: 'postLink', fileName: 'handleDeepLinkdata' };
  try {
    const { status } = await apiFetchInstance(API_URLS.attribution, 'POST', link);
    if (status !== 200)
      EventLogger.errorLog({ ...failure, type: EventLogger.errorTypes.API, respStatus: status });
    return status === 200;
  } catch (error) {
    EventLogger.errorLog({ ...failure, error });
    return false;
  }
}
