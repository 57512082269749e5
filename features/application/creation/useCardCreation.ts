import { useEffect, useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { AnswerInfo } from '../../../core/requests/APIService';
import type { Answer } from '../../../core/requests/apiFetchInstance';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { postCardProductAddressDeclaration } from '../../../shared/application/delivery/addressRequests';
import { askAccount } from '../../../shared/card/details/askAccount';
import {
  readCardProductToken,
  readCreateCardToken,
  sendCardCreation,
} from '../../../shared/card/details/cardCreation';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { asRecord } from '../../../shared/launch/router/answers';
import { getChannelsAndVendors } from '../../../shared/launch/router/getChannelsAndVendors';

const fileName = 'FinalizedAddress';
/**
 * Timeout of the request that creates the card, in milliseconds. The request is slow, because the bank first opens an
 * account for the card.
 */
const CREATION_TIMEOUT_MS = 150_000;

/** Fetches the token for creating a card. Each token creates only one card. */
function getCreateCardToken(cardProductToken: string): Promise<string> {
  analytics.event('ValueCheck_cardProduct', { cardProductState: cardProductToken });
  return readCreateCardToken(cardProductToken, GLOBAL_DATA.network);
}

/**
 * Returns true if the account has no card yet. Call this function if the backend refuses to create a card, because the
 * first of two requests may have created the card: if the connection breaks, the phone can send a request twice, and
 * the backend then refuses the second one.
 */
const waitsForCard = async () => stringAt('status', await askAccount(asRecord)) === 'DELIVERY_ADDRESS';

const asAnswer = (data: unknown, { status }: AnswerInfo): Answer => ({ status, data });

/** Fetches the tokens that are needed for a new card, creates the card and opens the next page. */
export function useCardCreation(navigation: ScreenNavigation) {
  const [cardHolderToken] = useState(GLOBAL_DATA.cardHolderToken);
  const [tokens, setTokens] = useState<{ product: string; card: string } | null>(null);
  const { isBusy, run } = useTask();
  /**
   * True if the card may already exist, because the result of the request is unknown. The button then opens
   * `StatusScreen`, which checks the account.
   */
  const [mayExist, setMayExist] = useState(false);

  useEffect(() => {
    let isGone = false;
    const fetchTokens = async () => {
      try {
        const product = await fetchWithRetry(readCardProductToken);
        const card = await fetchWithRetry(() => getCreateCardToken(product));
        if (!isGone) setTokens({ product, card });
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in getCardProduct in ${fileName} ${error}`);
        if (!isGone) navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
      }
    };
    fetchTokens();
    return () => {
      isGone = true;
    };
  }, [navigation]);

  async function onClickCreateCard(caSameAsPa: boolean | null): Promise<void> {
    if (mayExist) return navigation.navigate('StatusScreen');
    if (!tokens) return;
    if (caSameAsPa === null) return toast.show('Please select address declaration', 'long');
    await run(async () => {
      analytics.event('Action_CreateCard');
      const declaration = await postCardProductAddressDeclaration(caSameAsPa, fileName);
      if (declaration === 'taken') return createCard(tokens.card, tokens.product);
      if (declaration !== 'sessionExpired') return () => navigation.navigate('ErrorScreen');
    });
  }

  /** Creates the card. Returns a function that opens the next page, or undefined to stay on this page. */
  async function createCard(token: string, cardProductToken: string): Promise<(() => void) | undefined> {
    const card = { token, cardProductToken, cardHolderToken, network: GLOBAL_DATA.network };
    const options = { timeout: CREATION_TIMEOUT_MS, validator: asAnswer, handleErrorResp: asAnswer };
    try {
      return await takeAnswer(await sendCardCreation(card, options));
    } catch (error) {
      if (isSessionExpired(error)) return undefined;
      setMayExist(true);
      EventLogger.errorLog({ error, funcName: 'onClickCreateCard', fileName });
      return undefined;
    }
  }

  async function takeAnswer(res: Answer): Promise<(() => void) | undefined> {
    const { status, data } = res;
    if (status === 201) analytics.event('Conversion_CardCreated');
    // After these statuses, a card exists or may exist. The next press then checks the account instead of creating a
    // second card.
    if (status === 201 || status >= 500) setMayExist(true);
    if (status === 500) toast.show('Please try after some time', 'long');
    else if (status === 404) toast.show('Error in Generating Card!', 'long');
    else if (![201, 403, 406, 412].includes(status)) toast.show('Error in Service', 'long');
    const nextPages: Readonly<Record<number, () => void>> = {
      201: () => navigation.navigate('StatusScreen'),
      406: () => navigation.navigate('OnboardingProcessing', { reason: 'CIF_FAILURE' }),
      412: () => kyc.handleKycForCardCreation({ res, navigation }),
    };
    return status === 403 ? findReason(required(objectAt('', data), 'reason')) : nextPages[status];
  }

  async function findReason(reason: Readonly<Record<string, unknown>>): Promise<() => void> {
    if (reason.panAadhaarLinkStatus === false)
      return () => navigation.navigate('AadharPanNotLinked', { calledFrom: 'FinalizedAddress' });
    if (reason.redirectToChannels === true) {
      const openWay = await getChannelsAndVendors();
      return () => openWay(navigation);
    }
    const page = (await waitsForCard()) ? 'PosidexAppLock' : 'StatusScreen';
    return () => navigation.navigate(page);
  }

  return { canCreate: tokens !== null || mayExist, showCardCreation: isBusy, mayExist, onClickCreateCard };
}
