/*
 * Checks how `network.now` translates the library's state, notably that an unknown type gives null
 * instead of false.
 */
import type { Network } from './network';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use this variable because the name
 * starts with `mock`.
 */
const mockState = jest.fn();
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => mockState() }));

test.each([
  ['unknown', false, null],
  ['none', false, false],
  ['wifi', true, true],
])(
  'if the netinfo library reports the network type "%s" with `isConnected` %s, the app gets `isConnected` %s',
  async (type, said, isConnected) => {
    mockState.mockReturnValue({ type, isConnected: said, details: {} });
    let own: Network | undefined;
    // Loads the real module, because tests use the simulated phone otherwise.
    jest.isolateModules(() => {
      own = require('./network').network;
    });
    expect(await own?.now()).toMatchObject({ type, isConnected });
  },
);
