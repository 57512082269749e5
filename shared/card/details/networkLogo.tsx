import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { drawingOf } from '../../../ui/branding/getNetworkLogo';
import { FULL_SIZE } from '../../../ui/branding/WordMark';
import type { LogoColorType } from './cardEnums';

interface Logo {
  /** Logo that fills its container. */
  logo: ReactElement;
  aspectRatio: number;
}

const masterCard: Logo = {
  logo: drawingOf('MASTER_CARD', FULL_SIZE, 'plate'),
  aspectRatio: 1.6597008221565188,
};

/** Logos of the card networks, by color type. No network has a "BLACK" logo. */
export const networkLogo: Readonly<Record<CardNetwork, Partial<Record<LogoColorType, Logo>>>> = Object.freeze(
  {
    RUPAY: {
      WHITE: { logo: drawingOf('RUPAY', FULL_SIZE, 'white'), aspectRatio: 3.1373626373626373 },
      COLORED: { logo: drawingOf('RUPAY', FULL_SIZE, 'plate'), aspectRatio: 3.7142857142857144 },
      TOGGLE: { logo: drawingOf('RUPAY', FULL_SIZE, 'plate'), aspectRatio: 3.8461538461538463 },
    },
    VISA: {
      WHITE: { logo: drawingOf('VISA', FULL_SIZE, 'white'), aspectRatio: 1.8083182640144666 },
      COLORED: { logo: drawingOf('VISA', FULL_SIZE, 'plate'), aspectRatio: 3.25 },
      TOGGLE: { logo: drawingOf('VISA', FULL_SIZE, 'plate'), aspectRatio: 3.25 },
    },
    MASTER_CARD: { WHITE: masterCard, COLORED: masterCard, TOGGLE: masterCard },
  },
);

/** Returns the logo with the given height, or null if the network has no logo of this color type. */
export function drawNetworkLogo(
  network: CardNetwork,
  type: LogoColorType,
  height: number,
): ReactElement | null {
  const entry = networkLogo[network]?.[type];
  if (!entry) return null;
  return <View style={{ height, aspectRatio: entry.aspectRatio }}>{entry.logo}</View>;
}
