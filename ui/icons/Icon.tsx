import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { THEME } from '../theme/THEME';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

export interface IconProps {
  /** Name of the icon. If the name is unknown, a circle is drawn. */
  name: IconName | (string & {});
  size?: number;
  color?: string;
  strokeWidth?: number;
  fill?: string;
}

const ring = 'M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0';

/** Draws an icon. Icons have no accessibility label, so the element around the icon needs one. */
export function Icon({
  name,
  size = 24,
  color = THEME.text_black,
  strokeWidth = 2,
  fill = 'none',
}: IconProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill={fill} style={styles.icon}>
      <Path
        d={Object.hasOwn(glyphs, name) ? glyphs[name as IconName] : ring}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

// Without this style, browsers would make the icon smaller beside a long text.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
