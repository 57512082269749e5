/*
 * Draws a bank's logo as a coloured disc with a simple picture on it, looked up by the logo's
 * name.
 */
import type { ReactElement } from 'react';
import Svg, { Circle, Path } from 'react-native-svg';
import type { TopBank } from '../../../shared/upi/bridge/banks';
import { palette } from '../../../ui/theme/palette';

const { green, greenTint, deepBlue, blueTint, red, redTint, gold, ink, amberTint } = palette;
/**
 * Sets the rendered size alone. The drawings use a fixed 36 by 36 view box, so another value
 * scales them without changes to the paths.
 */
export const BANK_LOGO_SIZE = 36;

/**
 * The record type demands an entry for every logo name, so a new name in `TopBank` fails type
 * checking until it has a drawing.
 */
const drawings: Readonly<Record<TopBank['logo'], { ground: string; lines: ReactElement }>> = {
  tree: {
    ground: greenTint,
    lines: (
      <>
        <Path d="M18 28V17" stroke={ink} strokeWidth={2.5} strokeLinecap="round" />
        <Path d="M18 7L26 21H10Z" fill={green} />
      </>
    ),
  },
  anchor: {
    ground: blueTint,
    lines: (
      <Path
        d="M18 12V28M13 16H23M9 20C9 25 13 28 18 28C23 28 27 25 27 20M18 7A2.5 2.5 0 1 1 18 12A2.5 2.5 0 1 1 18 7"
        stroke={deepBlue}
        strokeWidth={2.5}
        strokeLinecap="round"
      />
    ),
  },
  lotus: {
    ground: redTint,
    lines: (
      <>
        <Path d="M18 26C10 26 7 21 7 15C12 15 16 18 18 26C20 18 24 15 29 15C29 21 26 26 18 26Z" fill={red} />
        <Path d="M18 26C14 21 14 14 18 9C22 14 22 21 18 26Z" fill={gold} />
      </>
    ),
  },
  peaks: {
    ground: amberTint,
    lines: (
      <>
        <Path d="M7 26L15 13L20 21L23 17L29 26Z" fill={ink} />
        <Circle cx={25} cy={11} r={3} fill={gold} />
      </>
    ),
  },
};

/**
 * SVG paints in document order, so the disc must come before the lines or it would cover them.
 */
export const BankLogo = ({ logo }: Pick<TopBank, 'logo'>) => (
  <Svg width={BANK_LOGO_SIZE} height={BANK_LOGO_SIZE} viewBox="0 0 36 36" fill="none">
    <Circle cx={18} cy={18} r={18} fill={drawings[logo].ground} />
    {drawings[logo].lines}
  </Svg>
);
