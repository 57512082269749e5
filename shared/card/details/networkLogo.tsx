import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { FULL_SIZE, type LogoColour, WordMark } from '../../../ui/branding/WordMark';
import type { LogoColorType } from './cardEnums';

interface Logo {
  /** Logo that fills its container. */
  logo: ReactElement;
  aspectRatio: number;
}

const visa = (colour: LogoColour | 'plate') => (
  <WordMark mark="VISA" name="Visa" aspectRatio={1.8083182640144666} colour={colour} size={FULL_SIZE} />
);
const rupay = (colour: LogoColour | 'plate') => (
  <WordMark mark="RUPAY" name="RuPay" aspectRatio={3.1373626373626373} colour={colour} size={FULL_SIZE} />
);
const masterCard: Logo = {
  logo: (
    <WordMark
      mark="MASTER_CARD"
      name="Mastercard"
      aspectRatio={1.6597008221565188}
      colour="plate"
      size={FULL_SIZE}
    />
  ),
  aspectRatio: 1.6597008221565188,
};

/** Logos of the card networks, by color type. No network has a "BLACK" logo. */
export const networkLogo: Readonly<Record<CardNetwork, Partial<Record<LogoColorType, Logo>>>> = Object.freeze(
  {
    RUPAY: {
      WHITE: { logo: rupay('white'), aspectRatio: 3.1373626373626373 },
      COLORED: { logo: rupay('plate'), aspectRatio: 3.7142857142857144 },
      TOGGLE: { logo: rupay('plate'), aspectRatio: 3.8461538461538463 },
    },
    VISA: {
      WHITE: { logo: visa('white'), aspectRatio: 1.8083182640144666 },
      COLORED: { logo: visa('plate'), aspectRatio: 3.25 },
      TOGGLE: { logo: visa('plate'), aspectRatio: 3.25 },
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
