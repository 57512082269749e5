/*
 * Lays out one line of a points summary, with a text on the left and a coin and a number on the
 * right. Screen readers treat the line as one element.
 */
import { StyleSheet, View } from 'react-native';
import { PointsText } from '../../../shared/rewards/points/PointsText';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CommonComponentProps {
  text: string;
  points: number;
  isHeader?: boolean;
}

export function CommonComponent({ text, points, isHeader = false }: CommonComponentProps) {
  // Text and number share this size, so a header line grows as a whole.
  const size = isHeader ? 'xs' : 'xxs';
  return (
    <View style={styles.line} accessible>
      <VynText
        size={size}
        fontStyle={isHeader ? 'bold' : 'normal'}
        textAlign="left"
        numberOfLines={2}
        style={styles.text}
      >
        {text}
      </VynText>
      <Coin size={14} />
      <PointsText points={points} size={size} fontStyle="bold" color={THEME.tabs_top_primary} />
    </View>
  );
}

/**
 * `flex: 1` gives the text the remaining width, which keeps the numbers of several lines aligned
 * at the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  text: { flex: 1 },
});
