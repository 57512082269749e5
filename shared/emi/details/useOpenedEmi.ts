import { useEffect } from 'react';
import { analytics } from '../../../platform/analytics';
import type { Emi } from '../Emi';

/** What a page of details was opened with, as the list has it now: it may have been closed since. */
export function useOpenedEmi<Row extends Emi>(
  opened: Row | undefined,
  list: readonly Row[] | undefined,
): Row | undefined {
  useEffect(() => {
    if (!opened) return;
    const { instalmentAmount, loanReferenceNumStr: loanReferenceNumber, tenure, tenureUnit } = opened;
    analytics.event('Page_EmiDetails', { instalmentAmount, loanReferenceNumber, tenure, tenureUnit });
  }, [opened]);
  return list?.find((each) => each.loanReferenceNumStr === opened?.loanReferenceNumStr) ?? opened;
}
