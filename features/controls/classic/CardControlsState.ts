import { type Cell, createRecord } from '../../../core/records/createRecord';

const noLimits = () => ({
  posLimit: null as number | null,
  atmLimit: null as number | null,
  ecomLimit: null as number | null,
  contactlessLimit: null as number | null,
});

/** The limits as the classic screens read them, and what names them in a change. */
export const CardControlsState = createRecord(() => ({
  transactionLimits: {
    internationalTransactionLimits: noLimits(),
    domesticTransactionLimits: { ...noLimits(), bharatQRLimit: null as number | null },
  },
  limitToken: [null] as Cell<string | null>,
  perTransactionLimit: [null] as Cell<number | null>,
}));
