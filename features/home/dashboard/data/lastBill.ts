/*
 * Loads the customer's latest bill and copies it both into the session's records and into the home
 * tab's store. A bill that isn't overdue ends the work there. For an overdue one, control goes on
 * to the settlement summary, the repayment offers or both, and the bill's placeholder stays until
 * that is known. Failures are reported and end the placeholder too, so the tab doesn't keep
 * waiting.
 */
import { checkInNested } from '../../../../core/helpers/lookups';
import { BILL_SUMMARY_DATA, type BillLastStatus } from '../../../../core/records/BILL_SUMMARY_DATA';
import { CAMPAIGN_DATA } from '../../../../core/records/CAMPAIGN_DATA';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { toast } from '../../../../platform/toast';
import { AutoPayState } from '../../../repayment/AutoPayState';
import { getLattestSttleSummry } from '../../../repayment/getLattestSttleSummry';
import { RepaymentOfferState } from '../../../repayment/RepaymentOfferState';
import { noteExpiry, readHome, reportHome } from './readHome';
import { useHomeTab } from './useHomeTab';

const endPlaceholder = () => useHomeTab.setState({ showBillPlaceholder: false });

export async function getLastBillStatus(): Promise<void> {
  // Without the fallback, a missing id would be sent as the word "null" or "undefined".
  const entity = encodeURIComponent(GLOBAL_DATA.cardProductId ?? '');
  const request = readHome<BillLastStatus>(`${API_URLS.customerBillLastStatus}/?entity=${entity}`);
  // Cleared once the request has started but before its answer, so a refresh that is asked for in
  // the meantime isn't lost.
  RepaymentOfferState.refreshBalanceApi = false;
  try {
    // The await keeps takeBill inside this try. If the settlement summary fails, the error is
    // reported and the placeholder still ends; a plain return would skip both.
    const { status, data } = await request;
    // A record that says nothing must not look like nothing to pay.
    if (status === 200 && (data.billedSummary || data.currentOutstanding)) return await takeBill(data);
    // A 200 with an empty record also gets here and is reported with its status.
    if (!noteExpiry(status)) reportHome('getLastBillStatus', status);
  } catch (error) {
    reportHome('getLastBillStatus', error);
  }
  endPlaceholder();
}

async function takeBill(bill: BillLastStatus): Promise<void> {
  const { statementState, tad, mad, everB2, everNPA } = bill.billedSummary ?? {};
  BILL_SUMMARY_DATA.billLastStatus[0] = bill;
  // A missing amount becomes null, while a due of 0 stays 0.
  AutoPayState.tad = tad ?? null;
  AutoPayState.mad = mad ?? null;
  useHomeTab.setState({ billLastStatus: bill });

  // A bill without a status takes this branch too.
  if (statementState !== 'OVERDUE') {
    // What was offered for a bill that has been paid since is over.
    useHomeTab.setState({ repaymentEligibility: false, showSttlSummryBanner: false });
    return endPlaceholder();
  }
  CAMPAIGN_DATA.overdue = true;
  // Awaited so that the caller's promise settles only after the offers are in the store.
  await (everB2 || everNPA ? handleB2() : getRepaymentData());
}

/** Long overdue: a settlement may run, and then nothing else is offered. */
async function handleB2(): Promise<void> {
  const { showSttlBanner, callRepaymentApi } = await getLattestSttleSummry();
  // Here the repayment offers are loaded after all, and getRepaymentData then ends the
  // placeholder.
  if (callRepaymentApi) {
    useHomeTab.setState({ showSttlSummryBanner: false });
    return getRepaymentData();
  }
  useHomeTab.setState({ showSttlSummryBanner: showSttlBanner, repaymentEligibility: false });
  endPlaceholder();
}

interface RepaymentAnswer {
  offers: typeof RepaymentOfferState.offers;
  offersCount: number;
  billDetails: typeof RepaymentOfferState.billDetails;
}

async function getRepaymentData(): Promise<void> {
  try {
    const { status, data } = await readHome<RepaymentAnswer>(
      `${API_URLS.repaymentOffer}/?fetchBillStatus=true`,
    );
    if (status === 200) takeOffers(data);
    else if (!noteExpiry(status)) toast.show('Service Unavailable', 'long');
  } catch (error) {
    toast.show('Error in Service', 'long');
    reportHome('getRepaymentData', error);
  }
  endPlaceholder();
}

/**
 * The defaults replace only fields that are missing, not those that are null.
 */
function takeOffers({ offers = null, offersCount = 0, billDetails = null }: Partial<RepaymentAnswer>): void {
  Object.assign(RepaymentOfferState, {
    offers,
    billDetails,
    latestStagestate: null,
    conversionAllowed: checkInNested('EMI.planDetails[0].conversionAllowed', offers, true),
    offerCount: offersCount,
    offerShown: offersCount > 1 ? 'moreThanOneOffer' : 'oneOffer',
  });
  // Needs both a filled record and a count: an empty offers object with a count of 2 gives false.
  // The value of offerShown can't tell this, because it is 'oneOffer' for a count of 0 as well.
  const hasOffers = Object.keys(offers ?? {}).length > 0 && offersCount >= 1;
  useHomeTab.setState({ repaymentEligibility: hasOffers });
}
