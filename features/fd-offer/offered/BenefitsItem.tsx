/*
 * Draws a small bordered tile with a logo above a text, whose font size is derived from the
 * measured height of the tile's lower part. The text therefore scales with the screen and with any
 * boxStyle that changes the size of the tile.
 */
import { type ReactNode, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BorderedBox } from '../../../ui/boxes/BorderedBox';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface BenefitsItemProps {
  id: number;
  text: string;
  logo: ReactNode;
  boxStyle?: StyleProp<ViewStyle>;
  /** Font size as a fraction of the height of the text's box. */
  fontMultiplier?: number;
  logoHeight?: DimensionValue;
}

export function BenefitsItem({
  text,
  logo,
  boxStyle,
  fontMultiplier = 0.25,
  logoHeight = '70%',
}: BenefitsItemProps) {
  // Stays 0 until the first layout is measured. A lower part 40 high then gives 40 * 0.25 = 10.
  const [fontSize, setFontSize] = useState(0);
  return (
    <BorderedBox style={[styles.box, boxStyle]}>
      <View style={styles.upper}>
        <View style={[styles.logo, { height: logoHeight }]}>{logo}</View>
      </View>
      <View
        style={styles.lower}
        onLayout={({ nativeEvent }) => setFontSize(nativeEvent.layout.height * fontMultiplier)}
      >
        <VynText style={{ fontSize }}>{text}</VynText>
      </View>
    </BorderedBox>
  );
}

/**
 * The const assertion keeps the literal types that the style properties demand; plain strings
 * would fail the type check.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const;
/**
 * The upper and lower parts share the height 3 to 2. On a screen 400 wide, the box is 104 wide and
 * about 118 high.
 */
const styles = StyleSheet.create({
  box: { width: SCREEN_WIDTH * 0.26, aspectRatio: 98 / 111, marginRight: DIMENSIONS.SPACING.m },
  upper: { ...middle, flex: 1.5 },
  logo: { ...middle, aspectRatio: 1 },
  lower: { ...middle, flex: 1, paddingHorizontal: DIMENSIONS.SPACING.xs },
});
