/*
 * Draws a picture from SVG shapes that stay the same except for the round badge at the lower
 * right, whose colour and symbol come from a table. Shapes are painted in source order, so the
 * letter covers the envelope's back and the front pocket then covers the lower part of the letter.
 */
import { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';
import { Picture, type PictureProps } from '../../../ui/illustrations/Picture';
import { palette } from '../../../ui/theme/palette';

/**
 * Each path is drawn around (0, 0), because the badge's group is moved to (232, 182). It must stay
 * within the circle's radius of 32: the tick of `sent`, for example, runs from x = -13 to 14.
 */
const badges = {
  sent: { fill: palette.green, path: 'M-13 1L-4 10L14 -8' },
  expired: { fill: palette.red, path: 'M0 -13V1L9 7' },
  warning: { fill: palette.red, path: 'M0 -14V3M0 13V13.5' },
  hidden: { fill: palette.deepBlue, path: 'M-15 0C-7 -11 7 -11 15 0C7 11 -7 11 -15 0ZM-14 14L14 -14' },
};

/** An open envelope with a letter, and what became of it. */
export function MailPicture({ badge, width = 148 }: PictureProps & { badge: keyof typeof badges }) {
  const { fill, path } = badges[badge];
  return (
    <Picture width={width}>
      <Circle cx="160" cy="118" r="104" fill={palette.blueTint} />
      <Ellipse cx="160" cy="224" rx="84" ry="6" fill={palette.line} />
      <Path
        d="M84 104L160 52L236 104V192A14 14 0 0 1 222 206H98A14 14 0 0 1 84 192Z"
        fill={palette.deepBlue}
      />
      <Rect x="104" y="62" width="112" height="112" rx="10" fill={palette.white} />
      <Path
        d="M122 84H178M122 102H198M122 120H188"
        stroke={palette.line}
        strokeWidth="8"
        strokeLinecap="round"
      />
      <Path d="M84 112L160 162L236 112V192A14 14 0 0 1 222 206H98A14 14 0 0 1 84 192Z" fill={palette.blue} />
      <G transform="translate(232 182)">
        <Circle r="32" fill={fill} stroke={palette.white} strokeWidth="6" />
        <Path d={path} stroke={palette.white} strokeWidth="6" strokeLinecap="round" strokeLinejoin="round" />
      </G>
      <Path
        d="M58 62L68 70M48 88H60M82 42L87 54"
        stroke={palette.gold}
        strokeWidth="5"
        strokeLinecap="round"
      />
    </Picture>
  );
}
