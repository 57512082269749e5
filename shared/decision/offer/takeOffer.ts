import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { FD_OFFER_DATA } from '../../../core/records/FD_OFFER_DATA';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { errorPageFor } from '../../launch/router/answers';
import { deltaIn, openMissingForm, readMissingDetails } from '../../launch/router/checkDataToBeAsked';

/**
 * Goes on from an offer that the applicant wants: to the address, where it is still open, to what the bank lacks, or to
 * the router. Once it was pressed the router goes on by itself instead of showing the offer again.
 */
export async function takeOffer(navigation: ScreenNavigation, mayChangeAddress: boolean): Promise<void> {
  const { isInFlow } = GLOBAL_DATA;
  GLOBAL_DATA.isInFlow = false;
  if (mayChangeAddress) navigation.navigate('AddressSelect');
  else if (isInFlow) await checkDataToBeAsked(navigation);
  else navigation.navigate('StatusScreen');
}

async function checkDataToBeAsked(navigation: ScreenNavigation): Promise<void> {
  FD_OFFER_DATA.isStatus = false;
  try {
    const delta = deltaIn(await readMissingDetails());
    if (navigation.isFocused() && !openMissingForm(navigation, delta)) navigation.navigate('StatusScreen');
  } catch (error) {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in checkDataToBeAsked in DirectOffer, ${error}`);
    if (!navigation.isFocused()) return;
    navigation.navigate('ErrorScreen', errorPageFor(error));
  }
}
