import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { pageCard } from '../pageCard';
import { isUnopened, type StampWin } from '../prizes/campaignWinnings';
import { stampFace } from '../prizes/stampFace';
import { StampTile } from '../stamps/StampTile';
import { ModalContents } from './ModalContents';

/**
 * Shows the festival's stamps as a grid. A press on an open stamp lets the customer share the stamp. Closed stamps
 * can't be pressed, because they open automatically.
 */
export function StampGridWithModal({ stamps }: { stamps: readonly StampWin[] }) {
  const [selected, setSelected] = useState<StampWin | null>(null);
  return (
    <View style={styles.grid}>
      {stamps.map((stamp, index) => {
        const face = stampFace(stamp);
        const isClosed = isUnopened(stamp);
        return (
          <StampTile
            key={`${stamp.token} ${index}`}
            face={isClosed ? { url: face.url, content: 'Points coming soon' } : face}
            place={index + 1}
            onPress={() => setSelected(stamp)}
            disabled={isClosed || face.isLocked}
          />
        );
      })}
      <ModalContents selectedObject={selected} onPressClose={() => setSelected(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {
    ...pageCard,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DIMENSIONS.SPACING.sm,
  },
});
