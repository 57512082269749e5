import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface TileProps {
  name: string;
  onPress: () => void;
  /** Image or icon above the name, 50 points wide. */
  children: ReactNode;
}

/** Shows a button with an image and a name. Four tiles fit in a row. */
export const Tile = ({ name, onPress, children }: TileProps) => (
  <Touchable label={name} onPress={onPress} style={styles.tile}>
    {children}
    <VynText size="xxxs" fontStyle="medium" numberOfLines={2} style={styles.name}>
      {name}
    </VynText>
  </Touchable>
);

const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  name: { lineHeight: 15, width: '94%' },
});

/** Style of the white panel that contains the tiles. */
export const tileGrid = {
  ...PANEL_STYLE,
  flexDirection: 'row',
  flexWrap: 'wrap',
  rowGap: DIMENSIONS.SPACING.r,
  paddingVertical: DIMENSIONS.SPACING.r,
  paddingHorizontal: DIMENSIONS.SPACING.xs,
} as const;
