import { useCheckBalance } from './balance/useCheckBalance';
import { useUpiLite } from './lite/useUpiLite';
import { useUPINumberActivation } from './numbers/useUPINumberActivation';

/** They stand over every page: left open, they would cover the one to which a link or a notification leads. */
export function closeSheets(): void {
  useCheckBalance.getState().close();
  useUpiLite.getState().close();
  useUPINumberActivation.getState().close();
}
