/*
 * Makes the first load of a sheet's code fail, then checks that a toast appears and that a second
 * press loads and shows the sheet.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Forex } from '../features/transactions/foreign/Forex';
import { toast } from '../platform/toast';
import { LateSheets } from './LateSheets';

/**
 * Jest moves `jest.mock` above the imports and only lets its factory use outer variables whose
 * names start with `mock`.
 */
let mockIsOffline = true;
jest.mock('../features/transactions/foreign/DCCModal', () => {
  if (mockIsOffline) throw new Error('No connection');
  return jest.requireActual('../features/transactions/foreign/DCCModal');
});

test('a sheet whose code couldn’t be had says so, and opens with the next press', async () => {
  const show = jest.spyOn(toast, 'show');
  render(<LateSheets />);
  const press = () => act(async () => new Forex().eventSubscriber.emitEvent('open'));
  await press();
  await waitFor(() => expect(show).toHaveBeenCalled());
  mockIsOffline = false;
  await press();
  await screen.findByText('What are DCC transactions?');
});
