/*
 * Draws an open envelope with a letter in it and a mark that the caller chooses.
 */
import { Ellipse, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, type Mark, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

export function MailIllustration({ mark, width = 148 }: IllustrationProps & { mark: Mark }) {
  // The order of the shapes puts the letter inside the envelope: dark back, white letter, blue
  // front. The letter reaches down to y 174, but the front's V-shaped edge dips only to y 162, so
  // it covers the letter's lower end.
  return (
    <Illustration width={width}>
      <Ground />
      <Ellipse cx="160" cy="226" rx="84" ry="6" fill={palette.line} />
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
      <Badge mark={mark} />
      <Sparks />
    </Illustration>
  );
}
