/*
 * Fills the shared 5X sheet with one icon per entry of `fiveXpoints` and a sentence on when the
 * points arrive. Without a `processDate5x`, the sentence says "next month" instead of a date.
 */
import { StyleSheet, View } from 'react-native';
import { FiveXIcon } from '../../../shared/campaigns/fiveX/FiveXIcon';
import type { FiveXData } from '../../../shared/campaigns/fiveX/format5xData';
import { FiveXSheet } from './FiveXSheet';

interface FiveXUnlockedModalProps {
  isVisible: boolean;
  close: () => void;
  /**
   * The `topText` of each entry in `fiveXpoints` is its React key, so it must be unique within the
   * list.
   */
  data: FiveXData;
}

/** Shows the expected 5X reward points while the backend hasn't confirmed them yet. */
export const FiveXUnlockedModal = ({
  data: { fiveXpoints, processDate5x },
  ...sheet
}: FiveXUnlockedModalProps) => (
  <FiveXSheet
    {...sheet}
    title="Your extra 5X points"
    text={
      processDate5x
        ? `You’ll get these extra points on ${processDate5x}`
        : 'You’ll get these extra points next month'
    }
    button="Okay"
  >
    <View style={styles.row}>
      {fiveXpoints.map((item) => (
        <FiveXIcon key={item.topText} item={item} points={item.multipliedPoints} />
      ))}
    </View>
  </FiveXSheet>
);

/**
 * Entries are spread across the full width; two of them end up at opposite edges.
 */
const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
});
