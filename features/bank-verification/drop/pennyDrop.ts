import { needed } from '../../../core/errors/basicValidators';
import { flagAt, textAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { analytics } from '../../../platform/analytics';

/** What became of the rupee that the bank sent. */
export interface PennyDrop {
  status: boolean;
  nameMatched: boolean;
  transactionId?: string;
  transactionDateTime?: string;
}

export function pennyDropValidator(answer: unknown): PennyDrop {
  return {
    status: needed(flagAt('status', answer), 'status'),
    nameMatched: flagAt('nameMatched', answer) === true,
    transactionId: textAt('pennyDropTxnRefId', answer) ?? textAt('pennyDropTxnId', answer),
    transactionDateTime: textAt('timeStamp', answer),
  };
}

/** The page shows: analytics follow the applicants' road by it. */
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
