/*
 * Draws a phone with a settings page, a payment card across it and two round badges, as five
 * layers that come in with growing delays. The switches on the phone are plain shapes built from a
 * small table, so nothing in the picture can be pressed. Later layers cover earlier ones, which is
 * why the phone comes before the card.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Layer, type SceneProps } from '../../../shared/launch/welcome/Layer';
import { palette } from '../../../ui/theme/palette';

/**
 * `y` is the middle line of a row and also its React key, so it must be unique. For 172 the label
 * bar covers 169 to 175 and the switch 164 to 180, just below the card, which ends at 154. Labels
 * start at 107 and switches at 188, so a `width` over 81 would run into the switch.
 */
const switches = [
  { y: 172, isOn: true, width: 44 },
  { y: 202, isOn: true, width: 56 },
  { y: 232, isOn: false, width: 36 },
];

export function SmartAppScene({ isPlaying }: SceneProps) {
  // The knob has a radius of 6 in a track from 188 to 214, so its centres at 206 and 196 leave a
  // margin of 2 on either side.
  return (
    <>
      <Layer isPlaying={isPlaying} from={{ scale: 0.6 }}>
        <Circle cx="160" cy="160" r="140" fill={palette.blueTint} />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ y: 90 }} delay={100}>
        <Rect x="88" y="28" width="144" height="264" rx="26" fill={palette.ink} />
        <Rect x="95" y="35" width="130" height="250" rx="20" fill={palette.white} />
        <Rect x="142" y="42" width="36" height="8" rx="4" fill={palette.ink} />
        <Rect x="107" y="62" width="52" height="7" rx="3.5" fill={palette.ink} />
        {switches.map(({ y, isOn, width }) => (
          <G key={y}>
            <Rect x="107" y={y - 3} width={width} height="6" rx="3" fill={palette.line} />
            <Rect x="188" y={y - 8} width="26" height="16" rx="8" fill={isOn ? palette.blue : palette.line} />
            <Circle cx={isOn ? 206 : 196} cy={y} r="6" fill={palette.white} />
          </G>
        ))}
        <Rect x="107" y="258" width="106" height="14" rx="7" fill={palette.blueTint} />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ x: 60, rotate: 12 }} delay={380}>
        <Rect x="76" y="80" width="168" height="74" rx="14" fill={palette.blue} />
        <Path
          d="M76 128C120 96 184 150 244 104V140A14 14 0 0 1 230 154H90A14 14 0 0 1 76 140Z"
          fill={palette.deepBlue}
        />
        <Rect x="92" y="94" width="24" height="18" rx="4" fill={palette.gold} />
        <Path
          d="M92 138H126M134 138H168"
          stroke={palette.white}
          strokeWidth="5"
          strokeLinecap="round"
          strokeDasharray="1 9"
        />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ x: -40, scale: 0.7 }} delay={560}>
        <Circle cx="62" cy="206" r="28" fill={palette.white} stroke={palette.line} strokeWidth="2" />
        <Path d="M54 204V197A8 8 0 0 1 70 197V204" stroke={palette.blue} strokeWidth="4" />
        <Rect x="49" y="203" width="26" height="18" rx="5" fill={palette.blue} />
      </Layer>
      <Layer isPlaying={isPlaying} from={{ x: 40, scale: 0.7 }} delay={680}>
        <Circle cx="262" cy="222" r="24" fill={palette.green} />
        <Path
          d="M251 222L259 230L274 214"
          stroke={palette.white}
          strokeWidth="5"
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Layer>
    </>
  );
}
