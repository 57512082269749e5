/*
 * Draws a bordered box that lists title and value pairs, one row for each entry in `data`. An
 * entry can add a smaller subtitle inside its title, change the look of either text, and ask for a
 * dashed line beneath it. The box holds no state and formats nothing, so callers pass finished
 * strings.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DashedLine } from '../../../../ui/DashedLine';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText, type VynTextProps } from '../../../../ui/VynText';

type TextLook = Pick<VynTextProps, 'fontStyle' | 'size' | 'color'>;

/**
 * `title` doubles as the React key of its row, so titles must be unique within one box.
 */
export interface FdRow {
  title: string;
  subtitle?: string;
  value: string;
  titleStyle?: TextLook;
  valueStyle?: TextLook;
  showDash?: boolean;
}

interface FdBoxProps {
  data?: readonly FdRow[];
  boxStyle?: StyleProp<ViewStyle>;
}

/**
 * Spread before `titleStyle` and `valueStyle`, so a row that sets just `color` keeps the medium
 * font and the xxs size.
 */
const look = { fontStyle: 'medium', size: 'xxs' } as const;

/**
 * Without `data` the box is still drawn, just without rows. `boxStyle` comes after the box's own
 * style and therefore wins.
 */
export const FdBox = ({ data = [], boxStyle }: FdBoxProps) => (
  <View style={[styles.box, boxStyle]}>
    {data.map(({ title, subtitle, value, titleStyle, valueStyle, showDash }) => (
      <View key={title} style={styles.part}>
        <View style={styles.row}>
          <View style={styles.bar} />
          <VynText {...look} textAlign="left" {...titleStyle} style={styles.title}>
            {title}
            {subtitle && <VynText size="smallest">{subtitle}</VynText>}
          </VynText>
          <VynText {...look} textAlign="right" {...valueStyle} style={styles.value}>
            {value}
          </VynText>
        </View>
        {showDash && <DashedLine />}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  box: {
    alignSelf: 'stretch',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: '#0093F7',
    borderRadius: 15,
    backgroundColor: THEME.bg_white,
  },
  part: { gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  bar: { width: 4, height: 18, borderRadius: 2, backgroundColor: '#0093F7' },
  title: { flex: 1 },
  // A value longer than half of the row wraps to a second line.
  value: { maxWidth: '50%' },
});
