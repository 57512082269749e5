/*
 * Requests the decision on the card application and opens one page, chosen by the status of the
 * answer. Where a status has two outcomes, the body or `mayApplicationArrive` settles which page
 * opens. A status without a case leads to the error page.
 */
import { checkForAllKeys } from '../../../core/helpers/lookups';
import { checkForNetwork } from '../../../core/helpers/product';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { loadPage } from '../../../core/navigation/loadPage';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { mayApplicationArrive } from '../../../shared/application/unansweredApplication';
import { getReasonScreen } from '../../../shared/decision/getReasonScreen';
import { navigateOfferScreen } from '../../../shared/decision/navigateOfferScreen';
import { requestDecision } from '../../../shared/decision/requestDecision';

/** Fetches the bank's decision on the card application and opens the page that shows it. */
export async function getTheUnderWritingStatus(navigation: AppNavigation): Promise<void> {
  const isSecured = PRODUCT_CONSTANTS.productObj.SECURED.some((code) => code === GLOBAL_DATA.product);
  // Called before the request, so that the page can load while the app waits for the decision. It
  // opens nothing, and the answer may still lead to another page.
  loadPage(isSecured ? getReasonScreen() : 'DirectOfferScreen');
  const { status, body } = await requestDecision();

  switch (status) {
    case 200:
      checkForNetwork(body, 'network');
      return navigateOfferScreen({ data: body, navigation });
    case 201:
    case 206:
      // The body decides here: a 206 with an empty body opens IneligibleUsers.
      return navigation.navigate(checkForAllKeys(body) ? 'ApplicationStatus' : 'IneligibleUsers');
    case 202:
      return body.reserved === true
        ? navigation.navigate('DirectCardReserved', { data: body })
        : navigation.navigate('CardOfferReserved', { data: body });
    case 203:
      return navigation.navigate('AadharPanNotLinked', { calledFrom: 'statusScreen' });
    case 306:
      return navigation.navigate('ApplicationStatus');
    case 410:
      return navigation.navigate('OfferExpired');
    case 412:
      return navigation.navigate('LocationUnserviceable');
    case 417:
      // If the response to an application was lost just now, the application may still arrive, so
      // the applicant waits on the status page instead of starting again.
      return navigation.navigate(mayApplicationArrive() ? 'ApplicationStatus' : 'BasicDetails');
    case 420:
    case 422:
      // Only an explicit true selects the page with the device reason; a missing flag means
      // IneligibleUsers.
      return body.isDeviceDedupe === true
        ? navigation.navigate('EmptyScreen', { reason: 'DEVICE_DEDUPE' })
        : navigation.navigate('IneligibleUsers');
    default:
      return navigation.navigate('ErrorScreen');
  }
}
