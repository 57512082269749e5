import { type Cell, createRecord } from '../../core/records/createRecord';

const off = (): Cell<boolean> => [false];
const on = (): Cell<boolean> => [true];

/** A domain's flags as the backend answers them: "allowEcom", "ecomLocked" and the like. */
export type DomainControls = Record<string, boolean>;

const channels = () => ({
  allowATM: off(),
  allowContactless: off(),
  allowEcom: off(),
  allowPOS: off(),
  ecomLocked: on(),
  atmLocked: on(),
  contactlessLocked: on(),
  posLocked: on(),
  ecomLockedByParent: off(),
  atmLockedByParent: off(),
  contactlessLockedByParent: off(),
  posLockedByParent: off(),
  debitLockedByParent: off(),
  /** The domain as last read; a change that the backend took is written into it. */
  response: [null] as Cell<DomainControls | null>,
});

const noLimits = () => ({
  posLimit: null as number | null,
  atmLimit: null as number | null,
  ecomLimit: null as number | null,
  contactlessLimit: null as number | null,
});

/** What the older control screens, the card tab and the activation of a card know of the card's controls. */
export const CardControlsState = createRecord(() => ({
  /** The card is locked. */
  lock: off(),
  /** Names the controls to the backend when they are changed. */
  authToken: [null] as Cell<string | null>,
  /** The controls were read in this process. */
  apiCalled: off(),
  refreshControls: off(),
  debitLockedByParent: off(),
  domestic: { ...channels(), allowBharatQR: off(), bharatQRLocked: on(), bharatQRLockedByParent: off() },
  international: channels(),
  generic: { allowOverLimit: off(), overLimitLocked: off(), allowSwipeToPay: on() },
  transactionLimits: {
    internationalTransactionLimits: noLimits(),
    domesticTransactionLimits: { ...noLimits(), bharatQRLimit: null as number | null },
  },
  limitToken: [null] as Cell<string | null>,
  perTransactionLimit: [null] as Cell<number | null>,
}));
