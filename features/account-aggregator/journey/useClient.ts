import { useEffect, useState } from 'react';
import { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import { useConsentFlow } from './useConsentFlow';

/** For a page that was opened without a journey: it asks nobody and hears nothing. */
function nobody(): FinvuWebSocket {
  const client = new FinvuWebSocket(
    { finvuId: '', mobileNumber: '', registeredMobileNumber: '', consentHandle: '' },
    () => {},
  );
  client.close();
  return client;
}

/** The journey's line to the aggregator. */
export function useClient(): FinvuWebSocket {
  const [client] = useState(() => useConsentFlow.getState().client);
  const [instead] = useState(() => client ?? nobody());
  useEffect(() => {
    if (!client) useConsentFlow.getState().fail();
  }, [client]);
  return instead;
}
