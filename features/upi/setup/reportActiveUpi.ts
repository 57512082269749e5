import { status } from '../bridge/upiEnums';
import { updateUpiStatus } from '../bridge/upiRequests';
import { useUpiManagement } from '../useUpiManagement';

/** UPI has begun on this phone: the company hears of it, and then the home. What fails here the next entry makes good. */
export async function reportActiveUpi(): Promise<void> {
  await updateUpiStatus({ status: status.ACTIVE }).catch(() => {});
  useUpiManagement
    .getState()
    .fetchLatestUpiState()
    .catch(() => {});
}
