import { OpenDashboardModal } from '../OpenDashboardModal';
import { RupayStatusModal } from './RupayStatusModal';

/** The sheets of UPI that may open over any page. */
export const UpiSheets = () => (
  <>
    <RupayStatusModal />
    <OpenDashboardModal />
  </>
);
