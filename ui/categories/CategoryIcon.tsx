import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../Image';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { CategoryDrawing } from './CategoryDrawing';
import { categoryLook } from './categoryLook';

interface CategoryIconProps {
  /** As the backend names it. */
  category?: string | null;
  merchantLogo?: string | null;
  imageSizeType?: 'big';
  /** A rounded tile in the place of the round badge. */
  isSquare?: boolean;
  borderWidth?: number;
  /** The merchant's logo takes the drawing's place in the badge; by itself it covers the badge. */
  removeMerchantAbsoultePositioning?: boolean;
}

const SIZE = 55;

/** The badge of a transaction: its spend category, or the merchant's logo once that has loaded. */
export function CategoryIcon({
  category,
  merchantLogo,
  imageSizeType,
  isSquare = false,
  borderWidth = 0,
  removeMerchantAbsoultePositioning = false,
}: CategoryIconProps) {
  const [loadedLogo, setLoadedLogo] = useState<string>();
  const { glyph, colour, tint } = categoryLook(category);
  const hasLogo = Boolean(merchantLogo) && loadedLogo === merchantLogo;
  const logoInFlow = removeMerchantAbsoultePositioning && hasLogo;

  return (
    <View
      style={[
        styles.badge,
        isSquare && styles.tile,
        { backgroundColor: logoInFlow ? THEME.bg_white : tint, borderColor: `${colour}33`, borderWidth },
      ]}
    >
      {!logoInFlow && (
        <CategoryDrawing glyph={glyph} colour={colour} size={imageSizeType === 'big' ? 28 : 22} />
      )}
      {merchantLogo ? (
        <Image
          source={merchantLogo}
          contentFit="contain"
          onLoad={() => setLoadedLogo(merchantLogo)}
          style={[logoInFlow ? styles.logo : StyleSheet.absoluteFill, hasLogo ? styles.shown : styles.hidden]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  tile: { borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5 },
  logo: { width: '70%', height: '70%' },
  shown: { backgroundColor: THEME.bg_white },
  hidden: { opacity: 0 },
});
