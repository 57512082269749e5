import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, type Mark, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';

/** Symbol in the AutoPay picture for each mandate status. The statuses are in lower case. */
const marks: Readonly<Record<string, Mark>> = {
  active: 'check',
  resume: 'check',
  inactive: 'lock',
  paused: 'pause',
  pause: 'pause',
  expired: 'clock',
  expiring: 'clock',
  created: 'clock',
  charged: 'clock',
  failed: 'warning',
  deactivate: 'warning',
};
/** Mandate statuses with an amber symbol, because the mandate isn't active yet or will end soon. */
const waiting = ['created', 'charged', 'expiring'];
/** The picture is smaller on small phones, to leave space for the text. */
const WIDTH = Math.min(DIMENSIONS.WIDTHS.IMAGE_WIDTH, SCREEN_HEIGHT * 0.28);

export function AutoPayIllustration({ status = '', ...picture }: IllustrationProps & { status?: string }) {
  return (
    <Illustration width={WIDTH} {...picture}>
      <Ground />
      <Sparks />
      <Rect x="92" y="62" width="136" height="126" rx="16" fill={palette.white} />
      <Path d="M92 78A16 16 0 0 1 108 62H212A16 16 0 0 1 228 78V98H92Z" fill={palette.deepBlue} />
      <Path d="M122 50V74M198 50V74" stroke={palette.blue} strokeWidth="8" strokeLinecap="round" />
      <Circle cx="160" cy="142" r="30" fill={palette.gold} />
      <Path
        d="M149 130H171M149 139H171M151 130C170 130 170 147 151 147L167 158"
        stroke={palette.ink}
        strokeWidth="4"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {Object.hasOwn(marks, status) && (
        <Badge mark={marks[status]} fill={waiting.includes(status) ? palette.amber : undefined} />
      )}
    </Illustration>
  );
}
