import { showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { changeSetting } from '../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';
import type { Mandate } from '../../../shared/repayment/autoPay/Mandate';

interface Change {
  url: string;
  body?: object;
  /**
   * Returns true if the refetched mandate `now` shows the change. `now` is undefined if there is no mandate any more.
   */
  isMade: (now?: Mandate) => boolean;
  texts: { made: string; notMade: string };
}

/**
 * Sends a change of the mandate to the backend. Returns true if the mandate was changed. Otherwise, shows a message and
 * returns false.
 */
async function change({ mandateId }: Mandate, { url, body, isMade, texts }: Change): Promise<boolean> {
  const { isInForce, error } = await changeSetting({
    id: `auto-pay ${mandateId}`,
    send: () =>
      new APIService(url, {
        method: 'POST',
        body: { realId: GLOBAL_DATA.cardHolderToken, mandateId, ...body },
      }).sendRequest(),
    query: autoPayStatus,
    isInForce: ([entry]) => isMade(entry?.cardholderRepaymentMandate),
    texts,
  });
  if (isInForce === false) showErrorToast(error, {}, 'Please try after some time', 'long');
  return isInForce === true;
}

/** Changes of a mandate: the statuses that confirm the change, and the toasts for success and failure. */
const changes = {
  PAUSE: {
    states: ['paused', 'pause'],
    texts: { made: 'Auto-Pay is paused', notMade: 'We couldn’t pause Auto-Pay. Please try again.' },
  },
  ACTIVE: {
    states: ['active', 'expiring'],
    texts: { made: 'Auto-Pay is active again', notMade: 'We couldn’t resume Auto-Pay. Please try again.' },
  },
};

export const pauseOrResume = (mandate: Mandate, status: keyof typeof changes): Promise<boolean> =>
  change(mandate, {
    url: API_URLS.autoPayPauseResume,
    body: { status },
    isMade: (now) => changes[status].states.includes(now?.status.toLowerCase() ?? ''),
    texts: changes[status].texts,
  });

export const deactivate = (mandate: Mandate): Promise<boolean> =>
  change(mandate, {
    url: API_URLS.autoPayDeactivate,
    isMade: (now) => now?.mandateId !== mandate.mandateId,
    texts: {
      made: 'Auto-Pay is deactivated',
      notMade: 'We couldn’t deactivate Auto-Pay. Please try again.',
    },
  });
