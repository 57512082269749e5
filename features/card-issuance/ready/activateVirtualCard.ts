import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { statusOf, tellFailure } from '../../../core/errors/tellFailure';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { toast } from '../../../platform/toast';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { change } from '../../../shared/controls/changeCard';

/** What stands between the customer and the use of the card; "FAILED": the card is as it was, and that was told. */
type Activation = 'DONE' | 'SIM_FIRST' | 'BANK_ACCOUNT_FIRST' | 'FAILED';

const ownCard = () => new CardDetailsList().getPrimaryCardDetails();

async function send(): Promise<void> {
  const card = ownCard();
  if (!card) throw createQuorvelError('There is no card yet', services.CardDetails, errorNames.MissingValues);
  const { cardHolderToken } = GLOBAL_DATA;
  await card.updateCardStatus({ cardHolderToken, controlsConsent: false, cardActions: 'ACTIVATE' });
}

async function isActive(): Promise<boolean> {
  await listedCards.readAgain();
  return ownCard()?.cardStatus === 'ACTIVE';
}

/** Makes the new card usable online. One that the SIM has to be verified for is active all the same. */
export async function activateVirtualCard(): Promise<Activation> {
  const { isInForce, error } = await change(send, isActive);
  const status = statusOf(error);
  if (status === 403) return 'BANK_ACCOUNT_FIRST';
  if (isInForce || status === 428) {
    GLOBAL_DATA.virtual[0] = true;
    GLOBAL_DATA.cardStatus[0] = 'ACTIVE';
    return status === 428 ? 'SIM_FIRST' : 'DONE';
  }
  if (error) tellFailure(error, {}, 'Please try after sometime', 'long');
  else if (isInForce === false) {
    sendErrorToFirebase('Error in activateVirtualCard in QuorvelReady, no answer');
    toast.show('Error in Service', 'long');
  }
  return 'FAILED';
}
