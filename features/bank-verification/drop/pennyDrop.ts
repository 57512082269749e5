import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { PennyApiService } from '../../../shared/bank-verification/PennyApiService';
import { type PennyDrop, pennyDropValidator } from '../../../shared/bank-verification/pennyDrop';
import { sendRupee } from '../../../shared/bank-verification/sendRupee';

/**
 * Verifies a bank account by sending ₹1 to it. If the result is unknown, shows a message and returns undefined. The
 * caller then opens `StatusScreen`, which finds out if the account is verified.
 */
export const dropPenny = (url: string, account: Record<string, unknown>): Promise<PennyDrop | undefined> =>
  sendRupee({
    id: JSON.stringify(account),
    send: () =>
      new PennyApiService(url, {
        method: 'POST',
        body: account,
        validator: pennyDropValidator,
      }).sendRequest(),
    operation: 'dropPenny',
  });

/** Fetches the name of a UPI ID's owner. */
export const ownerOf = (vpa: string): Promise<string> =>
  new PennyApiService(API_URLS.pennyDropValidateVpa, {
    method: 'POST',
    body: { vpa },
    validator: (answer) => required(stringAt('verifiedName', answer), 'verifiedName'),
  }).sendRequest();

/** Logs that the page was opened as a step of the card application. */
export function logPennyPage(page: 'PennyDropDetails' | 'PennyDropIfsc'): void {
  analytics.event(`Page_${page}`);
  postHogCapture.screen({ pageName: `Page_${page}` });
  analytics.event('Onboarding_Status', { page });
}

export function logPennyDrop(page: string, statusValue: number | string, isProved: boolean): void {
  if (isProved) analytics.event('Conversion_PennyDrop');
  postHogCapture.conversion({ status: 'Conversion_PennyDrop', pageName: `Page_${page}`, statusValue });
}

export const NAME_ERROR = 'Error in name match';
