/*
 * Draws the word mark of a card network in a box that has the mark's aspect ratio.
 * `getNetworkLogo` is a plain function that passes its arguments to `SessionNetworkLogo`, because
 * the customer's own network comes from a hook and hooks need a component. `drawingOf` draws a
 * known network without reading the session.
 */
import { type DimensionValue, View } from 'react-native';
import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../core/session/GLOBAL_DATA';
import { FULL_SIZE, type LogoColour, type LogoSize, WordMark } from './WordMark';
import { wordMarks } from './wordMarks';

const networks: Record<CardNetwork, { name: string; aspectRatio: number }> = {
  VISA: { name: 'Visa', aspectRatio: 1.8083182640144666 },
  MASTER_CARD: { name: 'Mastercard', aspectRatio: 1.6597008221565188 },
  RUPAY: { name: 'RuPay', aspectRatio: 3.1373626373626373 },
};

/**
 * Checks own keys only, so that an inherited name such as "toString" isn't accepted as a network.
 */
const isNetwork = (value: unknown): value is CardNetwork =>
  typeof value === 'string' && Object.hasOwn(networks, value);

export const drawingOf = (network: CardNetwork, size: LogoSize, colour: LogoColour | 'plate' = 'black') => (
  <WordMark path={wordMarks[network]} {...networks[network]} colour={colour} size={size} />
);

interface SessionNetworkLogoProps {
  size: LogoSize;
  network?: string | null;
  height?: DimensionValue;
  colour?: LogoColour;
}

function SessionNetworkLogo({ size, network, height, colour }: SessionNetworkLogoProps) {
  const own = useSession((data) => data.network);
  // Uses `||` instead of `??`, so that an empty string also selects the customer's own network.
  const wanted = network || own;
  const known = isNetwork(wanted) ? wanted : 'VISA';
  return (
    <View style={{ aspectRatio: networks[known].aspectRatio, height }}>{drawingOf(known, size, colour)}</View>
  );
}

/** Returns the logo of a card network. Without `network`, returns the logo for the customer's own card. */
export const getNetworkLogo = (
  size: LogoSize = FULL_SIZE,
  network?: string | null,
  height?: DimensionValue,
  colour?: LogoColour,
) => <SessionNetworkLogo size={size} network={network} height={height} colour={colour} />;
