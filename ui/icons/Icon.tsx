import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { THEME } from '../theme/THEME';
import { glyphs } from './glyphs';

export type IconName = keyof typeof glyphs;

export interface IconProps {
  /** A name from outside the set draws a plain ring. */
  name: IconName | (string & {});
  size?: number;
  color?: string;
  strokeWidth?: number;
  /** The colour within its lines. */
  fill?: string;
}

const ring = 'M2 12a10 10 0 1 0 20 0a10 10 0 1 0 -20 0';

/** A line drawing. It says nothing to a screen reader: what holds it has the name. */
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

// Beside a long text a browser would squeeze it.
const styles = StyleSheet.create({ icon: { flexShrink: 0 } });
