import { Circle, G, Path, Rect } from 'react-native-svg';
import { glyphs } from '../../ui/icons/glyphs';
import type { IconName } from '../../ui/icons/Icon';
import { Illustration } from '../../ui/illustrations/Illustration';
import { palette } from '../../ui/theme/palette';

/** Illustration of a phone that shows the slide's icon. */
export const StoryIllustration = ({ icon }: { icon: IconName }) => (
  <Illustration>
    <Circle cx={160} cy={120} r={116} fill={palette.blueTint} />
    <Rect x={98} y={8} width={124} height={224} rx={24} fill={palette.ink} />
    <Rect x={106} y={16} width={108} height={208} rx={17} fill={palette.white} />
    <Rect x={142} y={22} width={36} height={7} rx={3.5} fill={palette.ink} />
    <Circle cx={160} cy={100} r={42} fill={palette.blue} />
    <G transform="translate(133 73) scale(2.25)">
      <Path
        d={glyphs[icon]}
        stroke={palette.white}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
    <Path d="M126 166H194M126 182H172" stroke={palette.line} strokeWidth={9} strokeLinecap="round" />
    <Rect x={122} y={198} width={76} height={14} rx={7} fill={palette.gold} />
    <Path
      d="M52 52v14M45 59h14M268 176v14M261 183h14"
      stroke={palette.gold}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Circle cx={270} cy={66} r={6} fill={palette.blue} />
    <Circle cx={56} cy={186} r={5} fill={palette.blue} />
  </Illustration>
);
