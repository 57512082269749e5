import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { stringAt } from '../../../core/helpers/lookups';
import { webOriginOf } from '../../../core/links/addresses';
import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { StoreService } from '../../../shared/orders/StoreService';

const FAILED = 'Something went wrong';

/** Opens the receipt of an order in the browser. Shows a toast if the receipt can't be loaded. */
export async function getDownloadReceipt(orderNo: string, service: StoreService): Promise<void> {
  if (service === 'BILL')
    EventLogger.actionEvent({ action: 'Receipt_Downloaded', pageName: 'TransactionDetailRechargePrePaid' });
  try {
    const url = await new APIService(API_URLS.generateRentReceipt, {
      method: APIService.requestMethods.POST,
      body: { service, orderNo, customerNo: GLOBAL_DATA.customerNo[0] },
      // Accepts error statuses, because the backend sometimes returns the URL of the receipt together with an error
      // status.
      successResp: [200, 400, 500, 502],
      validator(answer, { status }) {
        const receipt = stringAt('url', answer);
        const isThere = webOriginOf(receipt) !== null;
        if (status !== 200 || !isThere) showToast(FAILED);
        return isThere ? receipt : undefined;
      },
    }).sendRequest();
    if (url) await openLink(url);
  } catch (error) {
    if (!isSessionExpired(error)) showToast(FAILED);
  }
}
