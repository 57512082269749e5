/*
 * Asks the customer before a control, a card's lock or the over-limit setting changes, and makes
 * the change after the yes. A pressed channel becomes either a question or a toast that says why
 * it can't change. `confirm` takes the question from `questionSheet`, moves the sheet to LOADING,
 * lets `carryOut` send the request and ends in SUCCESS or ERROR.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { CardControls } from '../CardControls';
import { type ChannelId, channelOf } from '../channels';
import { refusalOf } from '../controlState';
import type { ControlPress, Question, QuestionSheet, Store } from './CardControlsStore';

const pressEvents: Record<ChannelId, string> = {
  Ecom: 'Action_ControlOnline',
  ATM: 'Action_ControlATM',
  POS: 'Action_ControlPOS',
  BharatQR: 'Action_ControlQR',
  Contactless: 'Action_ControlContactLess',
};

export const onControlPress =
  ({ get }: Store) =>
  ({ id, type, state }: ControlPress) => {
    const { cardControlsUiData, ask } = get();
    analytics.event(pressEvents[id], { status: state === 'ACTIVE', type });
    const network = cardControlsUiData.selectedNetwork;
    // Only the first two states lead to a change. A lock on one channel passes its `id` on, a lock
    // on the card leaves it out, and the sheet can tell them apart by that.
    switch (state) {
      case 'ACTIVE':
      case 'INACTIVE':
        // The network is copied into the question, so selecting another card later doesn't
        // redirect a change that was already asked about. Without a selected card nothing is
        // asked.
        if (network) ask({ about: 'CONTROL', network, id, domain: type, state });
        return;
      case 'LOCKED_BY_PARENT':
        return ask({ about: 'PARENTAL_LOCK', id, domain: type });
      case 'CARD_LOCKED_PARENT':
        return ask({ about: 'PARENTAL_LOCK', domain: type });
      default:
        return toast.show(refusalOf(state, `${type} ${channelOf(id).use}`), 'long');
    }
  };

/**
 * Replaces whatever sheet is open, even one that is loading; `confirm` then drops the outcome of
 * the replaced question.
 */
export const ask =
  ({ set }: Store) =>
  (question: Question) =>
    set(() => ({ questionSheet: { question, state: 'CONTENT' } }));

/** A change that is on its way can't be called back, so its sheet stays until the outcome is known. */
export const closeQuestion =
  ({ set }: Store) =>
  () =>
    set(({ questionSheet }) => (questionSheet?.state === 'LOADING' ? {} : { questionSheet: null }));

/**
 * PARENTAL_LOCK has no case, because it only informs and there is nothing to send.
 */
async function carryOut(question: Question): Promise<void> {
  const cards = new CardDetailsList();
  switch (question.about) {
    case 'CONTROL': {
      const { network, id, domain, state } = question;
      const { allows } = channelOf(id);
      const card = await cards.getCard(network);
      // `state` is the value from when the question was asked, so ACTIVE sends false and INACTIVE
      // sends true.
      await card.setControls({ controls: { [domain]: { [allows]: state !== 'ACTIVE' } } });
      return EventLogger.handleRating(false, 'RupayActivation');
    }
    case 'CARD_STATUS': {
      const { network, isLocked } = question;
      // `isLocked` describes the card as it is now, so the action is the opposite.
      const cardActions = isLocked ? 'UNLOCK' : 'LOCK';
      const card = await cards.getCard(network);
      await card.updateCardStatus({ cardHolderToken: GLOBAL_DATA.cardHolderToken, cardActions });
      // The list may have been read again meanwhile.
      const listed = await cards.getCard(network);
      // After such a reading the list holds a different object for this card, which knows nothing
      // of the change made through `card`, so it is told here.
      if (listed !== card) listed.handleCardStatusChange(cardActions);
      return;
    }
    case 'OVER_LIMIT':
      await CardControls.setOverLimitControls({ allowOverLimit: !question.isOn });
  }
}

export const confirm =
  ({ get, set }: Store) =>
  async () => {
    const { questionSheet } = get();
    // ERROR isn't in this list, so confirming again after a failure is the retry. LOADING is, so a
    // second press can't send the change twice.
    if (!questionSheet || questionSheet.state === 'LOADING' || questionSheet.state === 'SUCCESS') return;
    const { question } = questionSheet;
    // Each state of the sheet carries the same question object, and comparing it by identity keeps
    // a late outcome away from a newer sheet.
    const show = (state: QuestionSheet['state'] | null) =>
      set((now) =>
        now.questionSheet?.question === question ? { questionSheet: state && { question, state } } : {},
      );
    show('LOADING');
    try {
      await carryOut(question);
      show('SUCCESS');
    } catch (error) {
      catchSessionExpiredOrError(error, {
        sessionExpiredCallback: () => {
          show(null);
          showSessionExpired();
        },
        errorCallback: () => show('ERROR'),
      });
    }
  };
