/*
 * Draws a tile of the suggestion grid with two separate press targets: the body and a plus button
 * in the corner. The tile has no state, and its parent decides what each press does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PotentialTileProps {
  picture: ReactNode;
  name: string;
  relation?: string;
  number?: string;
  onPress: () => void;
  onPlusPress: () => void;
}

const LONGEST = 14;
/**
 * A name of up to 14 characters stays whole. A longer one keeps its first 13 characters and gets
 * three dots, so a name that begins with "Lakshmi Venka" and is too long becomes "Lakshmi
 * Venka...". The plus button's label uses the full name.
 */
const shorten = (name: string) => (name.length > LONGEST ? `${name.slice(0, LONGEST - 1)}...` : name);

export const PotentialTile = ({
  picture,
  name,
  relation,
  number,
  onPress,
  onPlusPress,
}: PotentialTileProps) => (
  <View style={styles.tile}>
    <Touchable onPress={onPress} style={styles.body}>
      {picture}
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1} style={styles.name}>
          {shorten(name)}
        </VynText>
        {relation && (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {relation}
          </VynText>
        )}
        {number && (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left" numberOfLines={1}>
            {number}
          </VynText>
        )}
      </View>
    </Touchable>
    <Touchable label={`Invite ${name}`} onPress={onPlusPress} style={styles.corner}>
      <View style={styles.plus}>
        <Icon name="add" size={16} color={THEME.bg_white} />
      </View>
    </Touchable>
  </View>
);

/**
 * At 48% width, two tiles fit in a row. The corner button lies over the body, and its touch area
 * is larger than the 28-point circle that is drawn.
 */
const styles = StyleSheet.create({
  tile: { width: '48%', minHeight: 136, ...PANEL_STYLE },
  body: { flex: 1, gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  texts: { gap: DIMENSIONS.SPACING.xxs },
  name: { textTransform: 'capitalize' },
  corner: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.xs,
    right: DIMENSIONS.SPACING.xs,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  plus: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: THEME.waitlist_blue,
  },
});
