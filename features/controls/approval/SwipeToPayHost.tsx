import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import {
  approvalChannel,
  takeApprovalRequest,
} from '../../../shared/controls/approval/service/approvalRequests';
import type { ApprovalActions } from '../../../shared/controls/approval/store/SwipeToPayState';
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
 * Opens the sheet in which the customer approves a purchase, on top of any page. Render this component only once. The
 * sheet's code is loaded when the first purchase arrives.
 */
export function SwipeToPayHost() {
  // The approval sheet doesn't open before the customer's cards are loaded.
  const knowsCards = useSession((data) => data.cardToken !== null);
  const [Sheet, setSheet] = useState<ComponentType>();

  useEffect(() => {
    if (!knowsCards) return;
    let isListening = true;
    const showSheet = async (begin?: (sheet: ApprovalActions) => void) => {
      try {
        const [sheet, { useSwipeToPay }] = await load();
        if (!isListening) return;
        setSheet(() => sheet.default);
        begin?.(useSwipeToPay.getState());
      } catch (error) {
        sendErrorToFirebase(`Error in open in SwipeToPayHost, ${error}`);
      }
    };
    const open = () => {
      const request = takeApprovalRequest();
      if (request) showSheet((sheet) => sheet.startFlow(request.transaction));
    };
    open();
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
