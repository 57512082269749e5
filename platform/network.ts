import type { NetInfoState } from '@react-native-community/netinfo';
import type { Unsubscribe } from './Unsubscribe';

export interface NetworkState {
  type: string;
  /** True if the phone is connected to a network. Null if that isn't known yet. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isConnectionExpensive: boolean | null;
  /** Phone's IP address in the local network. Undefined if the system doesn't report the address. */
  ipAddress?: string;
}

export interface Network {
  now(): Promise<NetworkState>;
  /** Calls `fn` with the current network state soon after the subscription, and again after each change. */
  subscribe(fn: (state: NetworkState) => void): Unsubscribe;
}

const stateOf = ({ type, isConnected, isInternetReachable, details }: NetInfoState): NetworkState => ({
  type,
  // On Android, the library returns "unknown" and `isConnected: false` until it has checked the network.
  isConnected: type === 'unknown' ? null : isConnected,
  isInternetReachable,
  isConnectionExpensive: details?.isConnectionExpensive ?? null,
  ipAddress: type === 'wifi' || type === 'ethernet' ? (details.ipAddress ?? undefined) : undefined,
});

// Imports the library at the first call, because the import throws if the build doesn't contain the library's native
// module.
const load = () => import('@react-native-community/netinfo');

export const network: Network = {
  now: async () => stateOf(await (await load()).fetch()),
  subscribe(fn) {
    let stop: Unsubscribe | undefined;
    let stopped = false;
    load().then(({ addEventListener }) => {
      if (!stopped) stop = addEventListener((state) => fn(stateOf(state)));
    });
    return () => {
      stopped = true;
      stop?.();
    };
  },
};
