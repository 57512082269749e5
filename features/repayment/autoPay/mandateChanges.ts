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

/** Makes a change to the mandate; true once the company has made it. Else the customer has read what is known. */
async function change(send: () => Promise<unknown>): Promise<boolean> {
  const outcome = await makeChange(send, autoPayStatus.readAgain);
  if (outcome.is === 'refused') tellFailure(outcome.error, {}, 'Please try after sometime', 'long');
  autoPayStatus.markOld();
  return outcome.is === 'made';
}

export const pauseOrResume = ({ mandateId }: Mandate, status: 'PAUSE' | 'ACTIVE'): Promise<boolean> =>
  change(() => post(API_URLS.autoPayPauseResume, { status, mandateId }));

export const deactivate = ({ mandateId }: Mandate): Promise<boolean> =>
  change(() => post(API_URLS.autoPayDeactivate, { mandateId }));
