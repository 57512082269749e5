/*
 * Draws a boxed logo with a name of up to two lines below it, either as a plain picture or as one
 * option of a radio group. The exported sizes let callers fit their logos and gaps to the tile.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { type FontStyle, VynText } from '../../../ui/VynText';

interface BankLogoAndNameProps {
  logo: ReactNode;
  text: string;
  fontStyle?: FontStyle;
  isSelected?: boolean;
  /** If `onPress` is missing, the tile isn't a button. */
  onPress?: () => void;
}

export const BankLogoAndName = ({
  logo,
  text,
  fontStyle = 'semiBold',
  isSelected,
  onPress,
}: BankLogoAndNameProps) => (
  <Touchable
    role={onPress ? 'radio' : 'none'}
    state={onPress && { checked: isSelected }}
    disabled={!onPress}
    onPress={onPress}
    style={styles.tile}
  >
    <View style={[styles.logo, isSelected && styles.selected]}>{logo}</View>
    <VynText size="xxxs" fontStyle={fontStyle} numberOfLines={2} style={styles.name}>
      {text}
    </VynText>
  </Touchable>
);

/**
 * Every size derives from the screen's width. At 400 the tile is 100 wide, the logo 60 and its box
 * 75, which leaves room around the logo inside the border.
 */
export const TILE = SCREEN_WIDTH * 0.25;
export const LOGO = TILE * 0.6;
const styles = StyleSheet.create({
  tile: { width: TILE, alignItems: 'center', gap: 8 },
  logo: {
    width: TILE * 0.75,
    height: TILE * 0.75,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderColor: THEME.waitlist_blue },
  name: { lineHeight: 16 },
});
