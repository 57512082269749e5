/*
 * Shows one reel as a window that is three pictures high, with the column of all its pictures
 * sliding behind it. The caller owns `translateY` and animates it, so a turning reel needs no new
 * render.
 */
import { memo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { THEME } from '../../../ui/theme/THEME';
import type { SlotSymbol } from './reels';
import { SlotPicture } from './SlotPicture';

interface SlotProps {
  /** Height of one picture on a reel of the slot machine. Each reel shows three pictures at a time. */
  height: number;
  data: readonly SlotSymbol[];
  translateY: Animated.Value;
}

export const Slot = memo(function Slot({ height, data, translateY }: SlotProps) {
  // At `translateY` 0, rows 0 to 2 are visible; at -33 * height, rows 33 to 35.
  // `key={symbol.place}` gives a changed picture a fresh `hasFailed` state.
  return (
    <View style={[styles.window, { height: height * 3 }]}>
      <Animated.View style={{ transform: [{ translateY }] }}>
        {data.map((symbol, row) => (
          <View key={`row ${row + 1}`} style={[styles.box, { height }]}>
            <SlotPicture key={symbol.place} symbol={symbol} size={height * 0.6} />
          </View>
        ))}
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden', borderRadius: 10, backgroundColor: THEME.bg_white },
  box: { alignItems: 'center', justifyContent: 'center' },
});
