import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { changeSetting } from '../../../core/requests/changeSetting';
import { isRefusal } from '../../../core/requests/isRefusal';
import { readAtPress } from '../../../core/requests/readAtPress';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { type NetworkState, network } from '../../../platform/network';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { cardChanges } from '../../../shared/card/details/cardChanges';

const ownCard = () => new CardDetailsList().getPrimaryCardDetails();

async function sendCode(activationData: string): Promise<unknown> {
  const { cardToken, cardHolderToken } = GLOBAL_DATA;
  const body = { cardToken, cardHolderToken, activationMode: 'QR', activationData };
  const request = new APIService(API_URLS.activate_card, { method: 'PUT', body, successResp: [202] });
  try {
    return await request.sendRequest();
  } catch (error) {
    report(error, request.endPoint);
    throw error;
  }
}

async function send(activationData: string): Promise<unknown> {
  // If the bank has replaced the card, the list of cards contains the new token.
  const list = listedCards.fetchIfNeeded();
  await readAtPress(list, 5000);
  const { cardToken } = GLOBAL_DATA;
  try {
    return await sendCode(activationData);
  } catch (error) {
    if (!isRefusal(error)) throw error;
    // The request may have contained the token of a replaced card, if the list took longer than five seconds. Sends the
    // code again if the list contains a new token.
    await list;
    if (GLOBAL_DATA.cardToken === cardToken) throw error;
    return sendCode(activationData);
  }
}

/**
 * Reports a failed activation. If there was no response, the report also contains the type and state of the network
 * connection.
 */
async function report(error: unknown, endPoint: string): Promise<void> {
  if (isSessionExpired(error)) return;
  const responseStatus = httpStatusOf(error);
  if (responseStatus === undefined)
    sendErrorToFirebase(`Error in activatePhysicalCard in ActivateQuorvel, ${error}`);
  const { type, isConnected, isInternetReachable, isConnectionExpensive } =
    responseStatus === undefined ? await network.now() : ({} as Partial<NetworkState>);
  EventLogger.errorEvent({
    pageName: 'ActivateQuorvel',
    methodName: 'activatePhysicalCard',
    error: responseStatus === undefined ? String(error) : { responseStatus },
    endPoint,
    ...(type && { connectionType: type, isConnected, isInternetReachable, isConnectionExpensive }),
  });
}

function takeOver(): void {
  analytics.event('Conversion_CardActivated');
  GLOBAL_DATA.virtual[0] = false;
  const card = ownCard();
  if (!card) return;
  card.virtual = false;
  cardChanges.emitEvent('activated', card.network);
}

/** Activates the physical card with its QR code. "FAILED" means that the customer has already seen an error message. */
export async function activatePhysicalCard(code: string): Promise<'DONE' | 'WRONG_CODE' | 'FAILED'> {
  const { isInForce, error } = await changeSetting({
    id: 'plastic card',
    send: () => send(code),
    query: listedCards,
    isInForce: () => ownCard()?.virtual === false,
    note: takeOver,
    texts: {
      made: 'Your card is active',
      notMade: 'Your card isn’t active yet. Please scan the QR code again.',
    },
  });
  if (isInForce) return 'DONE';
  if (httpStatusOf(error) === 412) return 'WRONG_CODE';
  if (error) showErrorToast(error, {}, 'Please try after some time', 'long');
  return 'FAILED';
}
