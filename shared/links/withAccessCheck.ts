import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { isForApplicants, isStepToCard } from '../../core/navigation/linkParams';
import { NavigationService } from '../../core/navigation/NavigationService';
import type { RouteName } from '../../core/navigation/Routes';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { toast } from '../../platform/toast';
import { isInterruptionBlocked } from '../../ui/interruptionBlock';
import { hasHome } from '../launch/router/goHome';
import type { RedirectNavigation } from './RedirectNavigation';

/**
 * Pages on which an applicant only waits or sees an error. If one of these pages is open and the applicant follows a
 * link that isn't allowed, `StatusScreen` opens, because the next step may be available.
 */
const waitingPages: readonly (string | undefined)[] = [
  'ErrorScreen',
  'AadharPanNotLinked',
  'LocationUnserviceable',
  'EmptyScreen',
  'OnboardingProcessing',
  'IneligibleUsers',
  'OfferExpired',
  'DirectCardReserved',
  'KycPending',
  'KycFailed',
  'FamilyApprovalPending',
  'LiteFDStatus',
  'RefundDetails',
] satisfies RouteName[];

/**
 * Opens a page for a link or a push notification if the customer may open the page. Otherwise shows the reason and
 * stays on the current page, because the customer may be entering an OTP or be in a video KYC call.
 */
export function openIfAllowed(name: string, open: () => void): void {
  const service = new NavigationService();
  const isApplicant = !hasHome();
  if (!isApplicant && GLOBAL_DATA.skipToUpi !== 'APPROVED') open();
  else if (isForApplicants(name)) {
    const isStep = name === 'StatusScreen' || isStepToCard(name);
    // While the customer enters an OTP, only the steps of the card application are blocked, because they would replace
    // the OTP page. All other pages open above it.
    if (isInterruptionBlocked('webSession') || (isStep && isInterruptionBlocked('code')))
      toast.show('Please finish this step before you open another page', 'long');
    else open();
  } else if (isApplicant && waitingPages.includes(service.currentRouteName)) service.navigate('StatusScreen');
  // A link to the home page only opens the app, so no message is needed.
  else if (name !== 'HomeScreen') toast.show('Only Quorvel card holders can open this page', 'long');
}

/**
 * Wraps a navigation object, so that `navigate` first checks with `openIfAllowed` whether the customer may open the
 * page. The check runs at the last moment, because some links need a request before their page opens.
 */
export const withAccessCheck = (navigation: RedirectNavigation): RedirectNavigation => ({
  navigate: ((name, ...params) =>
    openIfAllowed(name, () => navigation.navigate(name, ...params))) satisfies AppNavigation['navigate'],
  goBack: () => navigation.goBack(),
  pop: navigation.pop && ((count) => navigation.pop?.(count)),
  get currentRouteName() {
    return navigation.currentRouteName;
  },
});
