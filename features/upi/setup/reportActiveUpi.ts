import { status } from '../../../shared/upi/bridge/upiEnums';
import { updateUpiStatus } from '../../../shared/upi/bridge/upiRequests';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

/** UPI has begun on this phone: the backend hears of it, and then the home. What fails here the next entry makes good. */
export async function reportActiveUpi(): Promise<void> {
  await updateUpiStatus({ status: status.ACTIVE }).catch(() => {});
  useUpiManagement
    .getState()
    .fetchLatestUpiState()
    .catch(() => {});
}
