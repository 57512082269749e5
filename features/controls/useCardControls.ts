/*
 * Builds the store for card controls and limits and keeps it in step with changes announced
 * through cardChanges. The store starts empty, and its methods come from the readings, questions
 * and limitSheet modules, which work on the same state. The listeners at the end either read data
 * again or patch a change into what is already held.
 */
import { multiChangeState } from '../../core/stores/changeState';
import { createStore } from '../../core/stores/createStore';
import { createMethods } from '../../core/stores/storeHelpers';
import { cardChanges } from './cardChanges';
import type { CardControlsStore } from './store/CardControlsStore';
import * as limitSheet from './store/limitSheet';
import * as questions from './store/questions';
import * as readings from './store/readings';

/**
 * What the customer's cards may do, and how much at once. Screens draw it as it is held here; a change comes in
 * through `cardChanges`, whoever has made it.
 */
export const useCardControls = createStore<CardControlsStore>((set, get) => {
  // Gives the functions in the other modules access to this store's state.
  const store = { set, get };
  return {
    accountControls: { limits: null, overLimit: null },
    cardControls: {},
    cardTransactionControls: {},
    cardControlsUiData: { selectedNetwork: null },
    failed: {},
    questionSheet: null,
    limitSheet: null,
    setSelectedCardNetwork: (selectedNetwork) => set({ cardControlsUiData: { selectedNetwork } }),
    ...createMethods(store, {
      getAllCardStatus: readings.getAllCardStatus,
      readCards: readings.readCards,
      refresh: readings.refresh,
      getVelocities: readings.getVelocities,
      getOverLimit: readings.getOverLimit,
      readControls: readings.readControls,
      getCardLevelControls: readings.getCardLevelControls,
      getTransactionLevelControls: readings.getTransactionLevelControls,
      getTransactionLevelControlsForLimits: readings.getTransactionLevelControlsForLimits,
      onControlPress: questions.onControlPress,
      ask: questions.ask,
      closeQuestion: questions.closeQuestion,
      confirm: questions.confirm,
      openLimit: limitSheet.openLimit,
      closeLimit: limitSheet.closeLimit,
      changeSetLimitAmount: limitSheet.changeSetLimitAmount,
      onLimitModalSavePress: limitSheet.onLimitModalSavePress,
    }),
  };
});

const { setState, getState } = useCardControls;

cardChanges.addListener('status', () => getState().getAllCardStatus());
// 'doubt' carries no values to patch in, so the store refreshes itself; `void` drops the promise.
cardChanges.addListener('doubt', () => void getState().refresh());

cardChanges.addListener('controls', (change) => {
  if (!change) return;
  // Takes the changed network's entry out of the map and puts it back only if it was held and the
  // new controls are known. A change for VISA without controls therefore removes the VISA entry
  // and leaves RUPAY as it is.
  setState(({ cardTransactionControls: { [change.network]: held, ...others } }) => ({
    cardTransactionControls:
      held && change.controls
        ? { ...others, [change.network]: multiChangeState(held, change.controls) }
        : others,
  }));
});

cardChanges.addListener('limits', (change) => {
  setState(({ accountControls }) => {
    const { limits } = accountControls;
    // Limits that haven't been read yet can't be patched; the empty object leaves the state as it
    // is.
    if (!limits || !change) return {};
    // Top-level fields simply overwrite the held ones. transactionLimits is split off first,
    // because spreading it as well would replace the whole held object with just the changed
    // entries.
    const { transactionLimits, ...whole } = change;
    return {
      accountControls: {
        ...accountControls,
        limits: multiChangeState({ ...limits, ...whole }, transactionLimits ?? {}),
      },
    };
  });
});

cardChanges.addListener('overLimit', (allowOverLimit) => {
  setState(({ accountControls }) => {
    const { overLimit } = accountControls;
    // Tests for undefined and not for a falsy value, because false is a real change: going over
    // the limit was switched off.
    if (!overLimit || allowOverLimit === undefined) return {};
    return { accountControls: { ...accountControls, overLimit: { ...overLimit, allowOverLimit } } };
  });
});
