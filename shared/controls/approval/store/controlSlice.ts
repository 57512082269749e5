import { createSwipeToPayError } from '../../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { errorNames } from '../../../../core/errors/QuorvelError';
import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import { isAddOnHolder } from '../../../../core/session/cardHolder';
import { toast } from '../../../../platform/toast';
import { getMoney } from '../../../../ui/money/getMoney';
import { CardDetails } from '../../../card/details/CardDetails';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { balances } from '../../../cardBill/balances';
import { familyList } from '../../../family/familyList';
import { CardControls, controlsOfCard } from '../../CardControls';
import { changeLimits } from '../../changeCard';
import {
  type ActivationTexts,
  type BlockingControl,
  createAuthReq,
  getDataForAll,
  getDataForDouble,
  getDataForParentalLimit,
  getDataForParentalLock,
  getDataForSingle,
} from '../service/activationTexts';
import { returnApprovalRequest } from '../service/approvalRequests';
import { SwipeToPay } from '../service/SwipeToPay';
import { SwipeToPayApiService } from '../service/SwipeToPayApiService';
import { lockedCardState, modalTypes } from '../service/swipeToPayEnums';
import type { PendingTransaction, Transaction } from '../service/Transaction';
import {
  getTransactionLimit,
  leastLimit,
  limitName,
  noLimit,
  proposedLimit,
  type VelocityLimit,
} from '../service/transactionLimit';
import { restoreUnlocked, unlock } from './cardLock';
import { logApproval } from './logApproval';
import { switchOnControls } from './purchaseControls';
import type { ApprovalActions, BlockedControls } from './SwipeToPayState';
import { changeInStep, isAsked, reportFailure, runStep, type Store, show, withOwnExpiry } from './steps';
import { changedCard, undoInBackground, untilUndone } from './undoChanges';

function cardOf({ cardNetwork }: Partial<Transaction>): Promise<CardDetails> {
  const network = cardNetwork?.toUpperCase();
  if (!network)
    throw createSwipeToPayError('cardNetwork not presented in transactionData', errorNames.MissingValues);
  if (!CardDetails.isValidNetwork(network))
    throw createSwipeToPayError(`The card network ${network} is unknown`, errorNames.UnknownValue);
  return new CardDetailsList().getCard(network);
}

const inHand = ({ get }: Store): string => {
  const { isVisible, transactionData } = get();
  return isVisible ? transactionData.acsTransactionId : '';
};

/**
 * Fetches the newest purchase that the customer has to approve. Resolves to undefined if there is none, or if the
 * approval sheet has meanwhile opened for another purchase.
 */
async function fetchPending(store: Store): Promise<PendingTransaction | undefined> {
  const before = inHand(store);
  // Shows a toast if the approval sheet is closed. Without the toast, a customer who has tapped a notification would
  // see nothing.
  const say = (text: string) => inHand(store) === '' && toast.show(text, 'long');
  try {
    const pending = await SwipeToPay.getPendingTransactions();
    if (!pending) say('You have no purchase to approve.');
    return inHand(store) === before ? pending : undefined;
  } catch (error) {
    if (isSessionExpired(error)) returnApprovalRequest();
    else say('We couldn’t load your purchase. Please try again.');
    reportFailure('getPendingTransactions', error);
    return undefined;
  }
}

function textsFor(keys: readonly string[], network: CardNetwork): ActivationTexts {
  if (keys.includes('lockedByParent')) return getDataForParentalLock();
  if (keys.length === 1) return getDataForSingle(keys[0], network);
  return keys.length === 2 ? getDataForDouble(keys) : getDataForAll();
}

function readControls(store: Store): Promise<void> {
  const { transactionData } = store.get();
  // Requests the limits and the controls at the same time, because most purchases need both: if no control blocks the
  // purchase, its limits are checked next.
  const velocity = SwipeToPay.getVelocityControls(transactionData);
  velocity.catch(() => {});
  const request = async () => {
    await untilUndone((await cardOf(transactionData)).network);
    // Gets the card only now, because the list of cards may have been refetched while this code waited.
    const card = await cardOf(transactionData);
    restoreUnlocked(store, card, transactionData.acsTransactionId);
    const answer = await controlsOfCard(card).getCardControls({
      validator: CardControls.cardControlsValidator,
      formatter: (controls) => SwipeToPayApiService.allAuthControlFormatter(controls, transactionData),
      hasOwn401: true,
    });
    // This cast is safe, because `allAuthControlFormatter` keeps only the controls that block the purchase.
    const blocked = answer as BlockingControl[];
    const { network } = card;
    if (blocked.includes('lockedByParent')) await familyList.fetchIfNeeded();
    else if (card.cardStatus === lockedCardState) return { network, keys: ['locked' as const, ...blocked] };
    return { network, keys: blocked };
  };
  return runStep(store, 'getControls', request, ({ network, keys }) => {
    if (keys.length === 0) return void startVelocityFlow(store, velocity);
    logApproval('AUTH_CONTROL_SHOWN', transactionData.acsTransactionId, { controls: keys.join(', ') });
    store.set(() => ({ disabledControls: keys }));
    show(store, modalTypes.CONTROL_ACTIVATION, textsFor(keys, network));
  });
}

function startVelocityFlow(
  store: Store,
  asked = SwipeToPay.getVelocityControls(store.get().transactionData),
): Promise<void> {
  show(store, modalTypes.LOADER, { title: 'Getting your details' });
  const request = async () => {
    const velocity = await asked;
    // Loads the credit limit, because it is the maximum for all other limits. For a family member, also loads the
    // family list, which contains the name of the main card holder.
    if (velocity.canShowTransactionLimit)
      await Promise.all([balances.ensureData(), ...(isAddOnHolder() ? [familyList.fetchIfNeeded()] : [])]);
    return velocity;
  };
  return runStep(store, 'startVelocityFlow', request, (velocity) => {
    if (velocity.canShowTransactionLimit) offerLimit(store, velocity);
    else show(store, modalTypes.SWIPER);
  });
}

function offerLimit(store: Store, velocity: VelocityLimit): void {
  const { transactionData, setLimitObj } = store.get();
  const value = proposedLimit(leastLimit(transactionData, velocity));
  // `value` is the proposed transaction limit. It is undefined if the credit limit is unknown or too low for the
  // purchase, because a transaction limit can't be higher than the credit limit.
  if (value === undefined) {
    show(store, modalTypes.SWIPER);
    return;
  }
  logApproval('AUTH_CONTROL_SHOWN', transactionData.acsTransactionId, { controls: 'transanction_limit' });
  if (isAddOnHolder()) {
    store.set(() => ({ disabledControls: ['lockedByParent'] }));
    show(store, modalTypes.CONTROL_ACTIVATION, getDataForParentalLimit(limitName(velocity)));
    return;
  }
  setLimitObj({ ...noLimit(), value });
  show(store, modalTypes.TRANSACTION_LIMIT, velocity);
}

/**
 * Switches on the controls that block a purchase, and unlocks the card if it is locked. Both requests run at the same
 * time. The result is only a success if both changes succeeded.
 */
async function switchOn(
  store: Store,
  card: CardDetails,
  blocking: readonly string[],
): Promise<SettingOutcome> {
  const { controls } = createAuthReq({ deactivateControls: blocking });
  const outcomes = await Promise.all([
    switchOnControls(store, card, controls),
    ...(blocking.includes('locked') ? [unlock(store, card.network)] : []),
  ]);
  return outcomes.find(({ error }) => error) ?? outcomes.find(({ isInForce }) => !isInForce) ?? outcomes[0];
}

/**
 * Part of the approval sheet's store. Finds the controls and limits that block a purchase, so that the customer can
 * change them before approving the purchase.
 */
export const controlSlice = (
  store: Store,
): BlockedControls & Pick<ApprovalActions, 'startFlow' | 'updateControls' | 'updateTransactionLimit'> => ({
  disabledControls: [],
  switchedOn: [],

  async startFlow(given) {
    if (new CardDetailsList().isEmpty()) return;
    const pending = given ?? (await fetchPending(store));
    if (!pending) return;
    const { acsTransactionId } = pending;
    logApproval('SWIPE_TO_PAY_INVOKED', acsTransactionId);
    if (inHand(store) === acsTransactionId || store.get().decided.includes(acsTransactionId)) return;

    try {
      const card = await cardOf(pending);
      // Undoes the changes for the previous purchase, which the customer hasn't approved. If the new purchase uses the
      // same card, the changes stay until the customer decides on the new purchase.
      if (changedCard(store.get()) !== card.network) undoInBackground(store);
      store.get().clean();
      store.get().stateChangeTransaction({ ...pending, networkLogo: card.getLogo({ sizeOfSvg: 20 }) });
      store.set(() => ({ isVisible: true, modalType: modalTypes.LOADER }));
      readControls(store);
    } catch (error) {
      reportFailure('startFlow', error);
    }
  },

  async updateControls(seen) {
    if (!isAsked(store, seen, modalTypes.CONTROL_ACTIVATION)) return;
    const { data, disabledControls, transactionData } = store.get();
    const { activating, activated } = data.CONTROL_ACTIVATION;
    show(store, modalTypes.LOADER, { title: activating || 'Please wait' });
    // The customer can't change a control that the main card holder has locked. Fetches the controls again instead,
    // because the main card holder may have removed the lock.
    if (disabledControls.includes('lockedByParent')) return readControls(store);

    await changeInStep(store, {
      funcName: 'updateControls',
      change: async () => switchOn(store, await cardOf(transactionData), disabledControls),
      checkAgain: () => readControls(store),
      goOn: () =>
        show(store, modalTypes.SUCCESS, {
          title: activated || 'Activated Successfully',
          successCallBack: () => startVelocityFlow(store),
        }),
      refusal: 'We couldn’t activate your card for this purchase. The payment may be declined.',
    });
  },

  async updateTransactionLimit(newLimit, seen) {
    if (!isAsked(store, seen, modalTypes.TRANSACTION_LIMIT)) return;
    const velocity = store.get().data.TRANSACTION_LIMIT;
    show(store, modalTypes.LOADER, { title: `Resetting your transaction limit to ${getMoney(newLimit)}` });

    const { reqBody } = getTransactionLimit(Number(newLimit), velocity);
    const send = async () => {
      if (reqBody) return withOwnExpiry(SwipeToPay.updateVelocityControls(velocity.token, reqBody));
      throw createSwipeToPayError('Failed to get success from getTransactionLimit', errorNames.LogicFailed);
    };
    await changeInStep(store, {
      funcName: 'updateTransactionLimit',
      change: () => changeLimits(reqBody ?? {}, 'each', send),
      checkAgain: () => startVelocityFlow(store),
      goOn: () =>
        show(store, modalTypes.SUCCESS, {
          title: `Congrats!\nYou have successfully reset your ${limitName(velocity)}.`,
          successCallBack: () => show(store, modalTypes.SWIPER),
        }),
      refusal: 'We couldn’t increase your limit. This purchase may be declined.',
    });
  },
});
