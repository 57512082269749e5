/*
 * Draws a sheet of paper with a zigzag lower edge on a coloured ground, with a badge on top whose
 * mark and colours depend on the state of the EMI.
 */
import { Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../ui/illustrations/Illustration';
import { Badge, Ground, Sparks } from '../../ui/illustrations/parts';
import { palette } from '../../ui/theme/palette';

/**
 * The keys of this table are also the permitted values of `state`, because the prop type is
 * derived from them. A new state therefore only needs a new entry here, unless it also needs
 * extras such as the sparks of `success`.
 */
const looks = {
  active: { mark: 'clock', ground: palette.amberTint, fill: palette.amber },
  success: { mark: 'check', ground: palette.greenTint, fill: palette.green },
  aborted: { mark: 'warning', ground: palette.redTint, fill: palette.red },
} as const;

export function EmiIllustration({ state, ...frame }: IllustrationProps & { state: keyof typeof looks }) {
  const { mark, ground, fill } = looks[state];
  return (
    <Illustration {...frame}>
      <Ground fill={ground} />
      {state === 'success' && <Sparks />}
      <Path d="M106 44H214V196L196 184L178 196L160 184L142 196L124 184L106 196Z" fill={palette.white} />
      <Path
        d="M124 72H168M124 92H196M124 108H182"
        stroke={palette.line}
        strokeWidth="7"
        strokeLinecap="round"
      />
      <Rect x="124" y="130" width="72" height="26" rx="8" fill={palette.blue} />
      <Badge mark={mark} fill={fill} />
    </Illustration>
  );
}
