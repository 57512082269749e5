import { type ComponentType, useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { approvalChannel, takeApprovalRequest } from './service/approvalRequests';

const load = () => Promise.all([import('./sheet/ApprovalSheet'), import('./store/useSwipeToPay')]);

/** Stands once, over all pages. The sheet's code loads with the first purchase to approve. */
export function SwipeToPayHost() {
  // Before that, requests wait.
  const knowsCards = useSession((data) => data.cardToken !== null);
  const [Sheet, setSheet] = useState<ComponentType>();

  useEffect(() => {
    if (!knowsCards) return;
    let isListening = true;
    const open = async () => {
      const request = takeApprovalRequest();
      if (!request) return;
      try {
        const [sheet, { useSwipeToPay }] = await load();
        if (!isListening) return;
        setSheet(() => sheet.default);
        useSwipeToPay.getState().startFlow(request.transaction);
      } catch (error) {
        sendErrorToFirebase(`Error in open in SwipeToPayHost, ${error}`);
      }
    };
    open();
    const stop = approvalChannel.addListener('open', open);
    return () => {
      isListening = false;
      stop();
    };
  }, [knowsCards]);

  return Sheet ? <Sheet /> : null;
}
