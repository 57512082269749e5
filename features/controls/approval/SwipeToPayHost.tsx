import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { pause } from '../../../core/requests/timing';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import {
  approvalChannel,
  dropApprovalRequest,
  takeApprovalRequest,
} from '../../../shared/controls/approval/service/approvalRequests';
import { readUnlockedCards } from '../../../shared/controls/approval/service/unlockedCards';
import type { useSwipeToPay } from '../../../shared/controls/approval/store/useSwipeToPay';
import { SheetBoundary } from '../../../ui/sheets/SheetBoundary';

const importSheet = () =>
  Promise.all([
    import('./sheet/ApprovalSheet'),
    import('../../../shared/controls/approval/store/useSwipeToPay'),
  ]);
let loading: ReturnType<typeof importSheet> | undefined;

/**
 * Lazy-loads the code of the approval sheet. All calls share one promise, so that the sheet receives the purchases in
 * the order in which they arrive.
 */
function load(): ReturnType<typeof importSheet> {
  loading ??= importSheet().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

/**
 * Time between the login and the warning about an unlocked card, in milliseconds. If the customer has tapped a
 * notification about a purchase, the approval sheet opens within this time, and no warning is needed.
 */
const WARNING_DELAY_MS = 5000;

/**
 * Opens the sheet in which the customer approves a purchase, on top of any page. Render this component only once. The
 * sheet's code is loaded when the first purchase arrives.
 *
 * After the login, also warns the customer if a card is still unlocked for an earlier purchase.
 */
export function SwipeToPayHost() {
  // The approval sheet doesn't open before the customer's cards are loaded.
  const knowsCards = useSession((data) => data.cardToken !== null);
  const [Sheet, setSheet] = useState<ComponentType>();

  useEffect(() => {
    if (!knowsCards) return;
    let isListening = true;
    let opening: Promise<void> | undefined;
    const showSheet = async (begin?: (store: typeof useSwipeToPay) => Promise<void>) => {
      try {
        const [sheet, { useSwipeToPay }] = await load();
        if (!isListening) return;
        setSheet(() => sheet.default);
        await begin?.(useSwipeToPay);
      } catch (error) {
        sendErrorToFirebase(`Error in open in SwipeToPayHost, ${error}`);
      }
    };
    const open = () => {
      const request = takeApprovalRequest();
      if (!request) return;
      opening = showSheet(async (store) => {
        await store.getState().startFlow(request.transaction);
        const { isVisible, transactionData } = store.getState();
        if (!isVisible) dropApprovalRequest(request);
        else request.shown = transactionData;
      });
    };
    const warn = async () => {
      await pause(WARNING_DELAY_MS);
      await opening;
      if (!isListening || (await readUnlockedCards()).length === 0) return;
      const { warnOfUnlockedCards } = await import(
        '../../../shared/controls/approval/store/warnOfUnlockedCards'
      );
      await warnOfUnlockedCards();
    };
    open();
    warn().catch((error) => sendErrorToFirebase(`Error in warn in SwipeToPayHost, ${error}`));
    const stops = [
      approvalChannel.addListener('open', open),
      approvalChannel.addListener('needed', () => showSheet()),
    ];
    return () => {
      isListening = false;
      for (const stop of stops) stop();
    };
  }, [knowsCards]);

  if (!Sheet) return null;
  return (
    <SheetBoundary name="ApprovalSheet" onFailure={() => setSheet(undefined)}>
      <Sheet />
    </SheetBoundary>
  );
}
