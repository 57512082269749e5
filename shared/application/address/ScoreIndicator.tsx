import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AddressScoreBar } from './AddressScoreBar';
import { getAddressScoreInfo } from './getAddressScoreInfo';

/** Text colors. The colors of the bar have too little contrast for text. */
const colours = { LOW: THEME.state_failed, MEDIUM: THEME.text_warn, GOOD: THEME.state_success };

/** Shows the quality of the entered address as a word and a bar. */
export const ScoreIndicator = memo(function ScoreIndicator({ score }: { score: number }) {
  const band = getAddressScoreInfo(score);
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <VynText size="xs">Address Quality:</VynText>
        <VynText size="xs" fontStyle="bold" color={band && colours[band.scoreType]}>
          {band?.scoreType}
        </VynText>
      </View>
      <AddressScoreBar step={score} steps={100} height={8} />
    </View>
  );
});

const styles = StyleSheet.create({
  block: { minHeight: 50, alignSelf: 'center', gap: DIMENSIONS.SPACING.xs },
  row: { width: SCREEN_WIDTH * 0.85, flexDirection: 'row', gap: 5 },
});
