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
 * Pages on which an applicant only waits, or reads that something went wrong. The applicant loses nothing if the router
 * fetches the account again, and the next step may have come with the message.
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
 * Opens a page for a link or a message. Somebody without a card reads why it doesn't open and stays where they are, for
 * that may be the middle of a step: a code that is awaited, a call with the bank.
 */
export function openIfAllowed(name: string, open: () => void): void {
  const service = new NavigationService();
  const isApplicant = !hasHome();
  if (!isApplicant && GLOBAL_DATA.skipToUpi !== 'APPROVED') open();
  else if (isForApplicants(name)) {
    const isStep = name === 'StatusScreen' || isStepToCard(name);
    // Other pages open above the one that awaits a code.
    if (isInterruptionBlocked('webSession') || (isStep && isInterruptionBlocked('code')))
      toast.show('Please finish this step first', 'long');
    else open();
  } else if (isApplicant && waitingPages.includes(service.currentRouteName)) service.navigate('StatusScreen');
  // Somebody who is led home only wanted the app, and has it in front.
  else if (name !== 'HomeScreen') toast.show('This is only for card holders', 'long');
}

/** The same for whatever a redirection opens, at that moment: some ask the backend first. */
export const withAccessCheck = (navigation: RedirectNavigation): RedirectNavigation => ({
  navigate: ((name, ...params) =>
    openIfAllowed(name, () => navigation.navigate(name, ...params))) satisfies AppNavigation['navigate'],
  goBack: () => navigation.goBack(),
  pop: navigation.pop && ((count) => navigation.pop?.(count)),
  get currentRouteName() {
    return navigation.currentRouteName;
  },
});
