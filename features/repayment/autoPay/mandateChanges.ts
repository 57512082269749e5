import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { tellFailure } from '../../../core/errors/tellFailure';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { Mandate } from '../../../shared/repayment/AutoPayState';
import { autoPayStatus } from '../../../shared/repayment/autoPay/autoPayStatus';

const post = (url: string, body: object) =>
  new APIService(url, {
    method: 'POST',
    body: { realId: GLOBAL_DATA.cardHolderToken, ...body },
  }).sendRequest();

/**
 * Makes a change to the mandate; true once it holds. Else the customer has read what is known. `isMade` is asked of the
 * customer's present mandate, if there is one.
 */
async function change(send: () => Promise<unknown>, isMade: (now?: Mandate) => boolean): Promise<boolean> {
  const holds = async () => isMade((await autoPayStatus.readAgain())[0]?.cardholderRepaymentMandate);
  const outcome = await makeChange(send, holds);
  autoPayStatus.markOld();
  if (outcome.is !== 'refused') return outcome.is === 'made' || outcome.holds === true;
  const { error } = outcome;
  // What was changed before is refused too: a phone may send a request twice whose answer was lost.
  if (!isSessionExpired(error) && (await holds().catch(() => false))) return true;
  tellFailure(error, {}, 'Please try after sometime', 'long');
  return false;
}

/** In which states a mandate is after it. */
const statesAfter = { PAUSE: ['paused', 'pause'], ACTIVE: ['active', 'expiring'] };

export const pauseOrResume = ({ mandateId }: Mandate, status: 'PAUSE' | 'ACTIVE'): Promise<boolean> =>
  change(
    () => post(API_URLS.autoPayPauseResume, { status, mandateId }),
    (now) => statesAfter[status].includes(now?.status.toLowerCase() ?? ''),
  );

export const deactivate = ({ mandateId }: Mandate): Promise<boolean> =>
  change(
    () => post(API_URLS.autoPayDeactivate, { mandateId }),
    (now) => now?.mandateId !== mandateId,
  );
