import { getUrlParams, isWithin } from '../../../core/helpers/pageAddress';

/** A check of somebody's income that has begun. */
export interface IncomeCheck {
  /** The service's page. */
  url: string;
  txnId: string;
}

/** Whether the page has led to where checks end, and how this one did. */
export function endOfCheck(
  url: string,
  { url: start, txnId }: IncomeCheck,
  returnUrl: string,
): { isProved: boolean } | null {
  if (url === start || !isWithin(returnUrl, url)) return null;
  const said = getUrlParams({ url, queries: ['txnId', 'status'] });
  return { isProved: said.txnId === txnId && said.status === 'true' };
}
