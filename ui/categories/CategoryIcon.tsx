import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../Image';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { CategoryDrawing } from './CategoryDrawing';
import { categoryLook } from './categoryLook';

interface CategoryIconProps {
  /** Name of the spend category in the backend, such as "Food & Dining". */
  category?: string | null;
  merchantLogo?: string | null;
  imageSizeType?: 'big';
  /** True for a rounded square instead of a circle. */
  isSquare?: boolean;
  borderWidth?: number;
  /**
   * True to show the merchant's logo inside the badge, in place of the category icon. By default, the logo covers the
   * whole badge.
   */
  removeMerchantAbsoultePositioning?: boolean;
}

const SIZE = 55;

/** Shows the icon of a transaction: the icon of its spend category, or the merchant's logo when the logo has loaded. */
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
