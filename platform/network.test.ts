import type { Network } from './network';

const mockState = jest.fn();
jest.mock('@react-native-community/netinfo', () => ({ fetch: async () => mockState() }));

test.each([
  ['unknown', false, null],
  ['none', false, false],
  ['wifi', true, true],
])(
  'a network of type "%s" that netinfo calls connected: %s is connected: %s',
  async (type, said, isConnected) => {
    mockState.mockReturnValue({ type, isConnected: said, details: {} });
    let own: Network | undefined;
    // The phone's own functions, not the simulated ones.
    jest.isolateModules(() => {
      own = require('./network').network;
    });
    expect(await own?.now()).toMatchObject({ type, isConnected });
  },
);
