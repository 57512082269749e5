/*
 * Draws one of several fixed SVG pictures inside the shared `Illustration` frame. The pictures are
 * JSX elements in a table; a caller picks one by key through `subject`, and the remaining props go
 * to the frame unchanged. The layers are painted in source order: the ground, the picture, the
 * optional badge and the sparks, so a later layer covers an earlier one.
 */
import type { ReactNode } from 'react';
import { Circle, Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../ui/illustrations/Illustration';
import { Badge, Ground, type Mark, Phone, Sparks } from '../../ui/illustrations/parts';
import { palette } from '../../ui/theme/palette';

/**
 * Draws several separate strokes with one path, because each `M` in `d` lifts the pen. "M156
 * 112H226M156 132H226M156 152H196" gives two lines of 70 units and one of 40.
 */
const Lines = ({ d }: { d: string }) => (
  <Path d={d} stroke={palette.line} strokeWidth="8" strokeLinecap="round" />
);
/**
 * The coordinates are fixed: the head is centred on x = 160, and the shoulders run from 122 to
 * 198, which is 38 units to either side. The face therefore only fits a picture with its middle at
 * 160.
 */
const Face = ({ fill = palette.blue }: { fill?: string }) => (
  <>
    <Circle cx="160" cy="98" r="22" fill={fill} />
    <Path d="M122 168C122 140 138 130 160 130S198 140 198 168Z" fill={fill} />
  </>
);

/**
 * `satisfies` checks that the values can be rendered but keeps the exact keys, from which the type
 * of `subject` is derived. An annotation as `Record<string, ReactNode>` would accept misspelled
 * keys. The elements are created once, when the module loads, so they can't depend on props.
 */
const subjects = {
  call: (
    <>
      <Phone />
      <Face />
      <Circle cx="160" cy="186" r="11" fill={palette.red} />
    </>
  ),
  identity: (
    <>
      <Rect x="72" y="62" width="176" height="118" rx="16" fill={palette.white} stroke={palette.line} />
      <Rect x="72" y="62" width="176" height="24" rx="12" fill={palette.deepBlue} />
      <Circle cx="110" cy="118" r="15" fill={palette.blue} />
      <Path d="M86 160C86 142 96 136 110 136S134 142 134 160Z" fill={palette.blue} />
      <Lines d="M156 112H226M156 132H226M156 152H196" />
    </>
  ),
  form: (
    <>
      <Rect x="98" y="34" width="124" height="164" rx="16" fill={palette.white} stroke={palette.line} />
      <Lines d="M118 64H202M118 86H184M118 108H202M118 130H170M118 152H202" />
    </>
  ),
  lamp: (
    <>
      <Path
        d="M160 34A52 52 0 0 1 192 127C186 133 184 138 184 148H136C136 138 134 133 128 127A52 52 0 0 1 160 34Z"
        fill={palette.gold}
      />
      <Path d="M140 162H180M146 178H174" stroke={palette.deepBlue} strokeWidth="10" strokeLinecap="round" />
    </>
  ),
  signal: (
    <>
      <Path
        d="M84 102C126 62 194 62 236 102M108 130C138 102 182 102 212 130M134 156C150 142 170 142 186 156"
        stroke={palette.blue}
        strokeWidth="14"
        strokeLinecap="round"
      />
      <Circle cx="160" cy="180" r="11" fill={palette.deepBlue} />
    </>
  ),
  papers: (
    <>
      <Rect x="84" y="46" width="112" height="146" rx="12" fill={palette.white} stroke={palette.line} />
      <Lines d="M104 74H176M104 96H176M104 118H150" />
      <Rect x="120" y="128" width="104" height="66" rx="10" fill={palette.blue} />
      <Circle cx="144" cy="156" r="10" fill={palette.white} />
      <Path d="M166 152H206M166 170H194" stroke={palette.white} strokeWidth="6" strokeLinecap="round" />
      <Path d="M230 52L206 122L202 136L212 126L238 56Z" fill={palette.gold} />
    </>
  ),
} satisfies Record<string, ReactNode>;

interface KycPictureProps extends IllustrationProps {
  subject: keyof typeof subjects;
  /**
   * Without a mark, no badge is drawn. Only "clock" sets a colour here; for other marks `fill` is
   * undefined, which leaves the colour to `Badge`.
   */
  mark?: Mark;
}

/** Illustration for a KYC method. `mark` shows the result. */
export const KycIllustration = ({ subject, mark, ...size }: KycPictureProps) => (
  <Illustration {...size}>
    <Ground />
    {subjects[subject]}
    {mark && <Badge mark={mark} fill={mark === 'clock' ? palette.amber : undefined} />}
    <Sparks />
  </Illustration>
);
