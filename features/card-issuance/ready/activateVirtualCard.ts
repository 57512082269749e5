import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isUnanswered } from '../../../core/errors/isUnanswered';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { changeSetting } from '../../../core/requests/changeSetting';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { cardChanges } from '../../../shared/card/details/cardChanges';

/**
 * Result of the activation. SIM_FIRST: the card is active, but the customer must verify their SIM. BANK_ACCOUNT_FIRST:
 * the customer must verify a bank account before the activation. FAILED: the card isn't active, and the customer has
 * seen an error message.
 */
export type Activation = 'DONE' | 'SIM_FIRST' | 'BANK_ACCOUNT_FIRST' | 'FAILED';

const ownCard = () => new CardDetailsList().getPrimaryCardDetails();

async function send(): Promise<unknown> {
  const card = ownCard();
  if (!card) throw createQuorvelError('There is no card yet', services.CardDetails, errorNames.MissingValues);
  const { cardHolderToken } = GLOBAL_DATA;
  return card.updateCardStatus({ cardHolderToken, controlsConsent: false, cardActions: 'ACTIVATE' });
}

const ACTIVATED = 'Conversion_VirtualActivated';

/** Updates the session and the card's data after the activation. */
function takeOver(productType: ProductType): void {
  GLOBAL_DATA.virtual[0] = true;
  GLOBAL_DATA.cardStatus[0] = 'ACTIVE';
  const card = ownCard();
  if (card) card.virtual = true;
  cardChanges.emitEvent('activated', card?.network);
  // `controlsConsent` is always true, because customers can only activate the card after giving this consent.
  analytics.event(ACTIVATED, { controlsConsent: true });
  attribution.event(ACTIVATED);
  if (!GLOBAL_DATA.isMigrationFlow) logAppsFlyerEvent(`VC_ACTIVATED_${productType}`);
}

/** Activates the customer's new virtual card for online payments. */
export async function activateVirtualCard(productType: ProductType): Promise<Activation> {
  let needsSim = false;
  const { isInForce, error } = await changeSetting({
    id: 'virtual card',
    send: () =>
      send().catch((refusal) => {
        if (isUnanswered(refusal))
          sendErrorToFirebase(`Error in activateVirtualCard in QuorvelReady, ${refusal}`);
        if (httpStatusOf(refusal) !== 428) throw refusal;
        needsSim = true;
      }),
    query: listedCards,
    isInForce: () => ownCard()?.cardStatus === 'ACTIVE',
    note() {
      takeOver(productType);
      if (!needsSim) postHogCapture.conversion({ status: ACTIVATED, pageName: 'Page_CardReady' });
    },
    texts: { made: 'Your card is active', notMade: 'We couldn’t activate your card. Please try again.' },
  });
  if (isInForce) return needsSim ? 'SIM_FIRST' : 'DONE';
  if (httpStatusOf(error) === 403) return 'BANK_ACCOUNT_FIRST';
  if (error) showErrorToast(error, {}, 'Please try after some time', 'long');
  return 'FAILED';
}
