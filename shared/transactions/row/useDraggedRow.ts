import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { analytics } from '../../../platform/analytics';
import { type Repayable, usePointsRepayment } from '../points/usePointsRepayment';

interface DraggedRow {
  purchase: Repayable;
  close: () => void;
  /** Called after the purchase was repaid with points, so that the list can update. */
  statementCall?: () => void;
}

interface DraggedRows {
  row?: DraggedRow;
  /** Sheet that `DraggedRowSheets` shows. Null if no sheet is open. */
  sheet: 'confirm' | 'inadequate' | 'redeemed' | null;
  ask: (row: DraggedRow) => void;
  tellInadequate: (row: DraggedRow) => void;
  closeSheet: () => void;
  redeem: () => Promise<void>;
}

/**
 * HTTP statuses after which the customer can try a refused repayment again. The row of the purchase then stays swiped
 * open.
 */
const keepOpen: readonly unknown[] = [400, 412];

/** Repays a purchase with points after the customer has swiped the purchase in a list of transactions. */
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
