import type { NetInfoState } from '@react-native-community/netinfo';
import type { Unsubscribe } from './Unsubscribe';

export interface NetworkState {
  type: string;
  /** null: not known yet. */
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
  isConnectionExpensive: boolean | null;
  /** The phone's own, where the system tells it. */
  ipAddress?: string;
}

export interface Network {
  now(): Promise<NetworkState>;
  /** Tells the present state soon after, then each change. */
  subscribe(fn: (state: NetworkState) => void): Unsubscribe;
}

const stateOf = ({ type, isConnected, isInternetReachable, details }: NetInfoState): NetworkState => ({
  type,
  // Until the library has looked at Android's network, it says "unknown" and not connected.
  isConnected: type === 'unknown' ? null : isConnected,
  isInternetReachable,
  isConnectionExpensive: details?.isConnectionExpensive ?? null,
  ipAddress: type === 'wifi' || type === 'ethernet' ? (details.ipAddress ?? undefined) : undefined,
});

// Loaded when first asked: merely importing it throws where its native side isn't linked.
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
