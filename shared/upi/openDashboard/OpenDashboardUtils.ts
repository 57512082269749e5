import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames } from '../../../core/errors/QuorvelError';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { SkipToUpi } from '../../../core/session/SessionRecord';

const skipUPIEnums = keysAsValues('APPROVED', 'DECLINED', 'PENDING');
const screenName = keysAsValues('OpenDashboard', 'HomeScreen', 'StatusScreen');

/** What belongs to the home for customers who use UPI only. */
export const OpenDashboardUtils = {
  /** What its sheets show. */
  uiStates: keysAsValues('HIDDEN', 'CONTENT', 'CHOOSE_FLOW', 'FEATURE_LOCKED', 'LOADING'),
  screenName,
  /** What the customer has answered to the offer of using UPI only. */
  skipUPIEnums,

  /** Where every UPI page leads back to. */
  getReturnScreen() {
    if (GLOBAL_DATA.skipToUpi === skipUPIEnums.APPROVED) return screenName.OpenDashboard;
    // A payment can come right after the sign-in, when nothing of the home is loaded.
    return GLOBAL_DATA.appDashboardState === null ? screenName.StatusScreen : screenName.HomeScreen;
  },

  /** Opens whatever the customer's application or card needs next. */
  navigateToQuorvel: () => new NavigationService().navigate(screenName.StatusScreen),

  async updateSkipToUpiFlag(skip: SkipToUpi): Promise<void> {
    try {
      await new APIService(API_URLS.updateSkipToUpi, { method: 'POST', queryParams: { skip } }).sendRequest();
    } catch (error) {
      if (isSessionExpired(error)) throw error;
      throw createQuorvelUPIError('Error in skip to upi flag update', errorNames.APIFailed, error);
    }
  },
};
