import { useEffect } from 'react';
import { analytics } from '../../../platform/analytics';
import type { Emi } from '../Emi';

/**
 * Returns the current data of the opened EMI from `list`, because the EMI may have been foreclosed meanwhile. Also logs
 * that the page was opened.
 */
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
