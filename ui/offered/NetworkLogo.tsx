/*
 * Draws the logo of a card network, or an empty box of the same size, so that the layout around it
 * doesn't shift.
 */
import { View } from 'react-native';
import { drawingOf } from '../branding/getNetworkLogo';
import type { LogoSize } from '../branding/WordMark';

interface NetworkLogoProps {
  network?: string;
  size?: LogoSize;
}

export function NetworkLogo({ network = '', size = { width: 50, height: 40 } }: NetworkLogoProps) {
  // The names must match exactly: "visa" in lower case gets the empty box.
  if (network === 'VISA') return drawingOf('VISA', size);
  if (network === 'MASTERCARD') return drawingOf('MASTER_CARD', size);
  return <View style={size} />;
}
