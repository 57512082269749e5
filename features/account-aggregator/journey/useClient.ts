import { useEffect, useState } from 'react';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import { useConsentFlow } from './useConsentFlow';

/**
 * Returns a closed connection, which sends and receives nothing. `useClient` returns it if the customer hasn't started
 * to share bank accounts yet.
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
