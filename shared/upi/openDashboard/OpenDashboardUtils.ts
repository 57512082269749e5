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

/** Helpers for `OpenDashboard`, the home page of customers who use only UPI. */
export const OpenDashboardUtils = {
  uiStates: keysAsValues('HIDDEN', 'CONTENT', 'CHOOSE_FLOW', 'FEATURE_LOCKED', 'LOADING'),
  screenName,
  /** Values for the customer's decision to use the app only for UPI. */
  skipUPIEnums,

  /** Returns the customer's home page, which UPI pages return to by default. */
  getReturnScreen() {
    if (GLOBAL_DATA.skipToUpi === skipUPIEnums.APPROVED) return screenName.OpenDashboard;
    // `appDashboardState` is null until the home page has loaded, for example if a payment starts right after the
    // login. `StatusScreen` then chooses the page to open.
    return GLOBAL_DATA.appDashboardState === null ? screenName.StatusScreen : screenName.HomeScreen;
  },

  /** Opens the next step of the customer's card application, or the card's home page. */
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
