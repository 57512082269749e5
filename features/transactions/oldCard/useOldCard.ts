import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { type BillSummary, billSummary } from '../../../shared/cardBill/billSummary';
import { findOldCard } from '../../../shared/repayment/oldCard/findOldCard';
import type { ProductDetails } from '../../../shared/repayment/oldCard/MigrationCache';
import { type Callback, MigrationHelpers } from '../../../shared/repayment/oldCard/MigrationHelpers';
import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { getDates, type MonthEntry } from './getDates';

/** State of a request. Null if the app hasn't sent the request yet. */
type Asked<Data> = 'loading' | 'failed' | { data: Data } | null;

interface OldCard {
  /**
   * Card that the customer had before moving to another bank. Null if there was no other card, or if `isKnown` is
   * false.
   */
  card: ProductDetails | null;
  isKnown: boolean;
  hasFailed: boolean;
  dates: MonthEntry[] | null;
  selected: MonthEntry | null;
  transactions: Asked<readonly CardTransaction[]>;
  statements: Asked<BillSummary>;
  open: () => Promise<void>;
  /** Shows the transactions of a month. `null` clears the selection. */
  selectMonth: (month: MonthEntry | null) => Promise<void>;
  loadStatements: () => Promise<void>;
}

const stateOf = <Data>({ data }: Callback<Data>): Asked<Data> => (data === null ? 'failed' : { data });

/** Stores the transactions and statements of the card that the customer had before moving to another bank. */
export const useOldCard = createSessionStore<OldCard>((set, get) => ({
  card: null,
  isKnown: false,
  hasFailed: false,
  dates: null,
  selected: null,
  transactions: null,
  statements: null,

  async open() {
    // Loads the old card only once, so that the selected month stays selected when the customer returns from another
    // page.
    if (get().isKnown) return;
    set({ hasFailed: false });
    let card: ProductDetails | undefined;
    try {
      card = await findOldCard();
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(error);
      set({ hasFailed: true });
      return;
    }
    const dates = getDates(billSummary.getData()?.migrationDetails?.months);
    set({ card: card ?? null, dates, isKnown: true });
    await get().selectMonth(dates?.[0] ?? null);
  },

  async selectMonth(selected) {
    const { card } = get();
    set({ selected, transactions: selected && card && 'loading' });
    if (!selected || !card) return;
    const { startDate, endDate } = selected;
    const answer = await MigrationHelpers.getTransactions({ ...card, startDate, endDate, date: startDate });
    // Ignores the response if the customer has selected another month during the request.
    if (get().selected === selected) set({ transactions: stateOf(answer) });
  },

  async loadStatements() {
    const { card, statements } = get();
    if (!card || statements === 'loading' || (statements && statements !== 'failed')) return;
    set({ statements: 'loading' });
    set({ statements: stateOf(await MigrationHelpers.getBillSummary(card)) });
  },
}));
