import { useEffect, useState } from 'react';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import { useConsentFlow } from './useConsentFlow';

/** Returns a closed client for a page that was opened without a journey. The client sends and receives nothing. */
function nobody(): FinvuWebSocket {
  const client = new FinvuWebSocket(
    { finvuId: '', mobileNumber: '', registeredMobileNumber: '', consentHandle: '' },
    () => {},
  );
  client.close();
  return client;
}

/**
 * Returns the connection of the current consent journey. If no journey is running, marks the journey as failed, so that
 * the page opens the error page.
 */
export function useClient(): FinvuWebSocket {
  const [client] = useState(() => useConsentFlow.getState().client);
  const [instead] = useState(() => client ?? nobody());
  useEffect(() => {
    if (!client) useConsentFlow.getState().fail();
  }, [client]);
  return instead;
}
