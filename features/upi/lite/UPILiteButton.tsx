import { ChipLink } from '../home/ChipLink';
import { useUpiLite } from './useUpiLite';

/** Offers the wallet for small payments; nothing before its state is known. */
export function UPILiteButton() {
  const state = useUpiLite((lite) => lite.upiLiteState);
  if (state !== 'INACTIVE' && state !== 'DISABLED') return null;
  return <ChipLink value="Setup UPI Lite" onPress={() => useUpiLite.getState().startProcess()} />;
}
