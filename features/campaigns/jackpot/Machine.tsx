import type { Animated } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { DefaultSlotState } from './DefaultSlotState';
import type { SlotSymbol } from './reels';
import { Slot } from './Slot';

interface MachineProps {
  reels: readonly SlotSymbol[][];
  offsets: readonly Animated.Value[];
  /** Picture that covers the slot machine's reels until the first spin. */
  idle: SlotSymbol;
  isIdle: boolean;
  idleOpacity: Animated.Value;
}

const FRAME = 10;
const GAP = 6;
/** Height of one picture on a reel, in points. The pictures are slightly wider than high. */
export const PICTURE_HEIGHT = Math.round(((DIMENSIONS.CONTAINER_WIDTH - 2 * FRAME - 2 * GAP) / 3) * 0.82);

/** Shows the three reels of the slot machine. The pictures in the marked row show what the customer has won. */
export const Machine = ({ reels, offsets, idle, isIdle, idleOpacity }: MachineProps) => (
  <View style={styles.frame}>
    <View style={styles.reels}>
      {reels.map((data, reel) => (
        <Slot key={`reel ${reel + 1}`} height={PICTURE_HEIGHT} data={data} translateY={offsets[reel]} />
      ))}
      <View pointerEvents="none" style={styles.line} />
      <DefaultSlotState
        defaultStateElement={idle}
        height={PICTURE_HEIGHT}
        show={isIdle}
        opacity={idleOpacity}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: FRAME,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: palette.gold,
  },
  reels: { flexDirection: 'row', gap: GAP },
  line: {
    position: 'absolute',
    top: PICTURE_HEIGHT,
    left: 0,
    right: 0,
    height: PICTURE_HEIGHT,
    borderWidth: 3,
    borderRadius: 8,
    borderColor: THEME.bg_button,
  },
});
