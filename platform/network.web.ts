/*
 * Reads the network state from the browser, once in a timer after the subscription and then on
 * each `online` or `offline` event.
 */
import type { Network, NetworkState } from './network';

function stateNow(): NetworkState {
  const online = globalThis.navigator?.onLine ?? true;
  return {
    type: online ? 'wifi' : 'none',
    isConnected: online,
    isInternetReachable: online,
    isConnectionExpensive: false,
  };
}

export const network: Network = {
  now: async () => stateNow(),
  subscribe(fn) {
    const tell = () => fn(stateNow());
    // The timer runs after `subscribe` has returned, so `fn` can already use the returned
    // function.
    const first = setTimeout(tell);
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      clearTimeout(first);
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
