import { type Cell, createRecord } from '../../core/records/createRecord';

const noLimits = () => ({
  posLimit: null as number | null,
  atmLimit: null as number | null,
  ecomLimit: null as number | null,
  contactlessLimit: null as number | null,
});

/** What the card tab and the older control screens share: the limits, and what names a change to the backend. */
export const CardControlsState = createRecord(() => ({
  /** Of the controls that were read last; null while another card's are on their way. */
  authToken: [null] as Cell<string | null>,
  transactionLimits: {
    internationalTransactionLimits: noLimits(),
    domesticTransactionLimits: { ...noLimits(), bharatQRLimit: null as number | null },
  },
  limitToken: [null] as Cell<string | null>,
  perTransactionLimit: [null] as Cell<number | null>,
}));
