/*
 * Reads the card's limits into `CardControlsState` and sends changes to them. `getVelocities`
 * stores the profile's token along with the limits, and `putLimits` addresses its request with
 * that token, so a read has to come before a write. After a successful write, `putLimits` emits
 * 'limits', and the listener here merges the change into the state. `updatePerTransactionLimit`
 * runs the whole cycle: write, toast, read again.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { tellFailure } from '../../../core/errors/tellFailure';
import { checkInNested } from '../../../core/helpers/lookups';
import { changeToIndianCommaCurrency } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { multiChangeState } from '../../../core/stores/changeState';
import { getMoney } from '../../../ui/money/getMoney';
import { cardChanges, readNewest, sendChange } from '../cardChanges';
import type { LimitChanges, VelocityProfile } from '../limits';
import { CardControlsState } from './CardControlsState';

/** A channel without a limit of its own has the one of every payment. */
function filledUp<Limits extends object>(
  limits: Limits,
  own: object | undefined,
  otherwise: number | null,
): Limits {
  // Only the keys of `limits` count, its old values are dropped. `||` treats a limit of 0 like a
  // missing one: with `otherwise` 50000, an own limit of 0 or undefined becomes 50000, while 20000
  // stays.
  const filled = Object.keys(limits).map((key) => [key, checkInNested(key, own, true) || otherwise]);
  return Object.fromEntries(filled) as Limits; // The same keys.
}

// Whoever has changed them: the sheet that approves a purchase can stand over these screens.
cardChanges.addListener('limits', (change) => {
  // A change may carry just one of the two parts. The part it lacks leaves the state as it was,
  // and so does an `amountLimit` of 0.
  if (change?.amountLimit) CardControlsState.perTransactionLimit[0] = change.amountLimit;
  if (change?.transactionLimits)
    CardControlsState.transactionLimits = multiChangeState(
      CardControlsState.transactionLimits,
      change.transactionLimits,
    );
});

cardChanges.addListener('doubt', () => {
  // Without a token no profile has been read yet, so there is nothing to refresh. The promise can
  // go unawaited because `getVelocities` catches its own errors and resolves to false.
  if (CardControlsState.limitToken[0]) getVelocities();
});

/** What is wrong with a new limit; the button that saves it waits. */
export const limitErrorOf = (amount: string, most: number | null): string =>
  most && Number(amount) > most ? `Limit cannot be more than ${getMoney(most, true)}` : '';

/** Reads the limits into the record of the older screens; false when there is nothing to show. */
export async function getVelocities(): Promise<boolean> {
  try {
    const profile = await readNewest(() =>
      new APIService(API_URLS.velocityList, {
        validator: (answer) => checkInNested<VelocityProfile>('velocityProfile[0]', answer, true),
      }).sendRequest(),
    );
    // An `amountLimit` that is missing or 0 gives way to the credit limit. Without a profile the
    // token becomes null, which makes `putLimits` throw, and the channel limits keep their earlier
    // values.
    const perTransaction = profile?.amountLimit || GLOBAL_DATA.cardLimit[0];
    CardControlsState.perTransactionLimit[0] = perTransaction;
    CardControlsState.limitToken[0] = profile?.token ?? null;
    const { domesticTransactionLimits, internationalTransactionLimits } = CardControlsState.transactionLimits;
    const { transactionLimits: own } = profile ?? {};
    if (profile)
      CardControlsState.transactionLimits = {
        domesticTransactionLimits: filledUp(
          domesticTransactionLimits,
          own?.domesticTransactionLimits,
          perTransaction,
        ),
        internationalTransactionLimits: filledUp(
          internationalTransactionLimits,
          own?.internationalTransactionLimits,
          perTransaction,
        ),
      };
    return perTransaction !== null;
  } catch (error) {
    sendErrorToFirebase(`Error in getVelocities in QuorvelControls, ${error}`);
    catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
    return false;
  }
}

/** Needs the limits to have been read before; throws without a request when they name no token. */
export async function putLimits(changes: LimitChanges): Promise<void> {
  const token = CardControlsState.limitToken[0];
  if (!token) throw new Error('The limits have no token');
  await sendChange(() =>
    new APIService(API_URLS.velocityPutListV2, {
      method: 'PUT',
      pathParams: `/${token}`,
      body: changes,
      timeout: 8000,
    }).sendRequest(),
  );
  // Reached only when the request went through; a rejected one leaves the state untouched and
  // passes its error to the caller.
  cardChanges.emitEvent('limits', changes);
}

/**
 * Resolves after a failure too, so a caller can't tell the outcome from the promise.
 */
export async function updatePerTransactionLimit(amountLimit: number): Promise<void> {
  try {
    await putLimits({ amountLimit });
  } catch (error) {
    sendErrorToFirebase(`Error in upadteLimitAuthControls in QuorvelControls, ${error}`);
    // Separates a request that failed from a change that was never sent because no token was
    // known.
    const hasToken = CardControlsState.limitToken[0] !== null;
    tellFailure(
      error,
      { 500: 'Service Unavailable' },
      hasToken ? 'Error in Service' : 'Something went wrong',
    );
    return;
  }
  showToast(
    `Limit is updated to ₹ ${changeToIndianCommaCurrency(amountLimit)} for domestic & international payments`,
  );
  // The 'limits' event has replaced only the per transaction limit. Channels that were filled up
  // with the old one need this read: after a change from 50000 to 20000, a channel without its own
  // limit still holds 50000 until then.
  await getVelocities();
}
