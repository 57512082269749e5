import { status } from '../../../shared/upi/bridge/upiEnums';
import { updateUpiStatus } from '../../../shared/upi/bridge/upiRequests';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';

/**
 * Reports to the backend that UPI is active on this phone, then updates the home page. Errors are ignored, because the
 * app sends both requests again when UPI starts the next time.
 */
export async function reportActiveUpi(): Promise<void> {
  await updateUpiStatus({ status: status.ACTIVE }).catch(() => {});
  useUpiManagement
    .getState()
    .fetchLatestUpiState()
    .catch(() => {});
}
