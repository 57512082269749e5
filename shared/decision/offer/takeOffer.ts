import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { errorPageFor } from '../../launch/router/answers';
import { deltaIn, openMissingForm, readMissingDetails } from '../../launch/router/checkDataToBeAsked';

/**
 * Returns a function that opens the next page after the applicant has accepted the offer: the page for the address, a
 * form for missing details, or the application status page (`StatusScreen`). Resets `isInFlow`, because the status page
 * would otherwise show the offer again.
 */
export async function takeOffer(
  navigation: AppNavigation,
  mayChangeAddress: boolean,
): Promise<(() => void) | undefined> {
  const { isInFlow } = GLOBAL_DATA;
  GLOBAL_DATA.isInFlow = false;
  if (mayChangeAddress) return () => navigation.navigate('AddressSelect');
  return isInFlow ? checkDataToBeAsked(navigation) : () => navigation.navigate('StatusScreen');
}

async function checkDataToBeAsked(navigation: AppNavigation): Promise<(() => void) | undefined> {
  try {
    const delta = deltaIn(await readMissingDetails());
    return () => openMissingForm(navigation, delta) || navigation.navigate('StatusScreen');
  } catch (error) {
    if (isSessionExpired(error)) return undefined;
    sendErrorToFirebase(`Error in checkDataToBeAsked in DirectOffer, ${error}`);
    return () => navigation.navigate('ErrorScreen', errorPageFor(error));
  }
}
