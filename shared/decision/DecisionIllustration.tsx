/*
 * Draws the picture for a decision page in layers: the ground, one subject from a fixed table, an
 * optional badge, and sparks on top. The `subject` prop picks the drawing by its key, and the size
 * props go unchanged to the surrounding `Illustration`.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { MetalCard } from '../../ui/branding/MetalCard';
import { Illustration, type IllustrationProps } from '../../ui/illustrations/Illustration';
import { Badge, Ground, type Mark, Phone, Sparks } from '../../ui/illustrations/parts';
import { palette } from '../../ui/theme/palette';

/**
 * Each M…H pair in `d` is a separate horizontal stroke. For example, "M166 62H202" runs from x =
 * 166 to 202, and the round caps add 4 units at each end.
 */
const Lines = ({ d }: { d: string }) => (
  <Path d={d} stroke={palette.line} strokeWidth="8" strokeLinecap="round" />
);

/**
 * The drawings are created once, when the module loads, and they share one coordinate system with
 * the ground and the badge. In `card`, the transforms apply from right to left: the card is
 * scaled, then rotated by 10 degrees counterclockwise, and finally moved to (160, 112).
 */
const subjects = {
  card: (
    <G transform="translate(160 112) rotate(-10) scale(0.78)">
      <MetalCard x={-122} y={-77} />
    </G>
  ),
  form: (
    <>
      <Rect x="98" y="34" width="124" height="164" rx="16" fill={palette.white} stroke={palette.line} />
      <Rect x="116" y="54" width="36" height="36" rx="10" fill={palette.blue} />
      <Path
        d="M134 66A5 5 0 1 1 133.9 66M124 84Q134 74 144 84"
        stroke={palette.white}
        strokeWidth="4"
        strokeLinecap="round"
      />
      <Lines d="M166 62H202M166 80H190M118 112H202M118 132H202M118 152H170" />
    </>
  ),
  place: (
    <>
      <Path
        d="M66 176L116 152L160 172L208 150L254 174V206L208 184L160 206L116 186L66 206Z"
        fill={palette.white}
      />
      <Path
        d="M160 38A44 44 0 0 1 204 82C204 116 160 160 160 160S116 116 116 82A44 44 0 0 1 160 38Z"
        fill={palette.blue}
      />
      <Circle cx="160" cy="82" r="17" fill={palette.white} />
    </>
  ),
  bank: (
    <>
      <Path d="M160 42L240 88V100H80V88Z" fill={palette.deepBlue} />
      <Circle cx="160" cy="78" r="9" fill={palette.gold} />
      <Path d="M102 112V166M140 112V166M180 112V166M218 112V166" stroke={palette.blue} strokeWidth="16" />
      <Rect x="78" y="174" width="164" height="18" rx="6" fill={palette.deepBlue} />
    </>
  ),
  phone: (
    <>
      <Phone />
      <Lines d="M130 74H190M130 94H190M130 114H166" />
    </>
  ),
} satisfies Record<string, ReactNode>;

/**
 * `satisfies` keeps the exact keys of the table, so a misspelled subject fails to compile. With a
 * type annotation of `Record<string, ReactNode>`, any string would be accepted.
 */
export type Subject = keyof typeof subjects;

interface DecisionPictureProps extends IllustrationProps {
  subject: Subject;
  /**
   * If this is left out, the picture has no badge.
   */
  mark?: Mark;
}

/**
 * Illustration for the bank's decision. `subject` is the main drawing, such as a card, and `mark` is a small symbol for
 * the result, such as a check mark.
 */
export const DecisionIllustration = ({ subject, mark, ...size }: DecisionPictureProps) => (
  <Illustration {...size}>
    <Ground />
    {subjects[subject]}
    {/* The clock is amber instead of red, because the applicant only has to wait and has done nothing wrong. */}
    {mark && <Badge mark={mark} fill={mark === 'clock' ? palette.amber : undefined} />}
    <Sparks />
  </Illustration>
);
