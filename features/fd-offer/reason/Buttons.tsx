/*
 * Draws a row of two tiles and reports a press by passing the tile's `InfoType` to `open`. The
 * component keeps no state, so the page that renders it decides what to show for that type and
 * when to hide it.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { InfoType } from './InfoModal';

/**
 * `type` is both the React key and the argument of `open`, so it must be unique in this list.
 */
const tiles: readonly { type: InfoType; text: string; color: string }[] = [
  { type: 'whyFd', text: 'Why FD?', color: palette.blue },
  { type: 'features', text: 'Explore Quorvel', color: palette.gold },
];

/** Shows the buttons that open more information about the deposit and the card. */
export const Buttons = ({ open }: { open: (type: InfoType) => void }) => (
  <View style={styles.row}>
    {tiles.map(({ type, text, color }) => (
      <Touchable key={type} onPress={() => open(type)} style={styles.tile}>
        <View style={styles.line}>
          <View style={[styles.bar, { backgroundColor: color }]} />
          <RoundIcon name="chevron-right" size={28} />
        </View>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
          {text}
        </VynText>
      </Touchable>
    ))}
  </View>
);

/**
 * `flex: 1` gives both tiles the same width, whatever the length of their texts.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  tile: { ...PANEL_STYLE, flex: 1, gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.sm },
  bar: { width: 24, height: 4, borderRadius: 2 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
