import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { type Repayable, usePointsRepayment } from '../points/usePointsRepayment';

/** A row that was dragged out. */
interface DraggedRow {
  purchase: Repayable;
  close: () => void;
  /** The list's own answer to a purchase that was repaid. */
  statementCall?: () => void;
}

interface DraggedRows {
  row?: DraggedRow;
  /** What the customer is asked or told. A list holds one `DraggedRowSheets` for all its rows. */
  sheet: 'confirm' | 'inadequate' | 'redeemed' | null;
  ask: (row: DraggedRow) => void;
  tellInadequate: (row: DraggedRow) => void;
  closeSheet: () => void;
  redeem: () => Promise<void>;
}

/** After these the customer may want to look at the offer again. */
const keepOpen: readonly unknown[] = [400, 412];

/** What follows when a row is dragged out. */
export const useDraggedRow = createSessionStore<DraggedRows>((set, get) => ({
  sheet: null,
  ask: (row) => set({ row, sheet: 'confirm' }),

  tellInadequate(row) {
    row.close();
    set({ row, sheet: 'inadequate' });
  },

  closeSheet() {
    get().row?.close();
    set({ sheet: null });
  },

  async redeem() {
    const { row } = get();
    set({ sheet: null });
    if (!row) return;
    const { purchase, close, statementCall } = row;
    const spent = await usePointsRepayment.getState().repay(purchase);
    const isKept = spent?.is === 'refused' && keepOpen.includes(httpStatusOf(spent.error));
    if (!isKept) close();
    if (spent?.is !== 'spent') return;
    analytics.event('Conversion_RewardRedeem', {
      txnAmt: purchase.amount,
      outstandingBalance: GLOBAL_DATA.outstandingBalance[0],
      type: 'swipe',
    });
    set({ row, sheet: 'redeemed' });
    statementCall?.();
  },
}));
