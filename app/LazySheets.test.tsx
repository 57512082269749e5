/*
 * Breaks a sheet in two ways, while loading and while rendering, and checks that a toast appears
 * and that the sheet can still open with the next press.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../platform/toast';
import { Forex } from '../shared/transactions/foreign/Forex';
import { LazySheets } from './LazySheets';

let mockIsOffline = false;
let mockCannotDraw = false;
jest.mock('../features/transactions/foreign/DCCModal', () => {
  if (mockIsOffline) throw new Error('No connection');
  const { default: DCCModal } = jest.requireActual('../features/transactions/foreign/DCCModal');
  const Sheet = () => {
    if (mockCannotDraw) throw new Error('Nothing to draw');
    return DCCModal();
  };
  return { __esModule: true, default: Sheet };
});

// The download case has to run first. Once the factory has succeeded, Jest keeps the module, and
// `mockIsOffline` has no more effect.
test.each([
  ['can’t be downloaded', () => (mockIsOffline = true)],
  ['throws during rendering', () => (mockCannotDraw = true)],
])(
  'if a bottom sheet %s, a toast shows the error and the next tap tries to open the sheet again',
  async (_, breakIt) => {
    breakIt();
    // The second case gets the same spy back, so the calls of the first are cleared.
    const show = jest.spyOn(toast, 'show').mockClear();
    render(<LazySheets />);
    const press = () => act(async () => new Forex().eventSubscriber.emitEvent('open'));
    await press();
    await waitFor(() => expect(show).toHaveBeenCalled());
    mockIsOffline = false;
    mockCannotDraw = false;
    await press();
    await screen.findByText('What are DCC transactions?');
  },
);
