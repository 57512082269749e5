import { getUrlParams, isWithin } from '../../../core/helpers/pageAddress';

export interface IncomeCheck {
  /** URL of the external service's page that checks the income. */
  url: string;
  txnId: string;
}

/** Returns the result of an income check if the web page has reached the return URL, otherwise null. */
export function endOfCheck(
  url: string,
  { url: start, txnId }: IncomeCheck,
  returnUrl: string,
): { isProved: boolean } | null {
  if (url === start || !isWithin(returnUrl, url)) return null;
  const said = getUrlParams({ url, queries: ['txnId', 'status'] });
  return { isProved: said.txnId === txnId && said.status === 'true' };
}
