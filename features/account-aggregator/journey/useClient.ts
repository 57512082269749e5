import { useEffect, useState } from 'react';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import { useConsentFlow } from './useConsentFlow';

/**
 * Returns a closed connection for pages that were opened before the customer has started to share bank accounts. The
 * connection sends and receives nothing.
 */
function createClosedClient(): FinvuWebSocket {
  const client = new FinvuWebSocket(
    { finvuId: '', mobileNumber: '', registeredMobileNumber: '', consentHandle: '' },
    () => {},
  );
  client.close();
  return client;
}

/**
 * Returns the connection to the account aggregator. If there is none, sets `hasFailed`, so that the page opens the
 * error page.
 */
export function useClient(): FinvuWebSocket {
  const [client] = useState(() => useConsentFlow.getState().client);
  const [instead] = useState(() => client ?? createClosedClient());
  useEffect(() => {
    if (!client) useConsentFlow.getState().fail();
  }, [client]);
  return instead;
}
