/*
 * Draws a bar chart on a white card, with a dashed line above the bars, for the budget pages and
 * dialog.
 */
import { Path, Rect } from 'react-native-svg';
import { Illustration, type IllustrationProps } from '../../../ui/illustrations/Illustration';
import { Badge, Ground, Sparks } from '../../../ui/illustrations/parts';
import { palette } from '../../../ui/theme/palette';

/**
 * The bars share the baseline 174, such as 134 + 40 and 114 + 60. A bar with a new height needs a
 * new `y` too.
 */
export const BudgetIllustration = (props: IllustrationProps) => (
  <Illustration {...props}>
    <Ground />
    <Sparks />
    <Rect x={90} y={54} width={140} height={140} rx={20} fill={palette.white} />
    <Rect x={112} y={134} width={20} height={40} rx={6} fill={palette.blue} />
    <Rect x={142} y={114} width={20} height={60} rx={6} fill={palette.deepBlue} />
    <Rect x={172} y={146} width={20} height={28} rx={6} fill={palette.blue} />
    <Path
      d="M104 90H216"
      stroke={palette.gold}
      strokeWidth={6}
      strokeLinecap="round"
      strokeDasharray="12 12"
    />
    <Badge mark="check" />
  </Illustration>
);
