import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { shortenText } from '../../../shared/bills/shortenText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { netPrice } from './netPrice';
import type { ProductListingItem } from './ProductListingItem';

interface ProductCardProps {
  product: ProductListingItem;
  onPress: (product: ProductListingItem) => void;
}

export const ProductCard = memo(function ProductCard({ product, onPress }: ProductCardProps) {
  const { name, iconUrl, sellingPrice, costPrice, emiEnabled } = product;
  const isReduced = sellingPrice !== undefined && costPrice !== undefined && costPrice !== sellingPrice;
  return (
    <View style={styles.row}>
      <Touchable onPress={() => onPress(product)} style={styles.card}>
        <View style={styles.frame}>
          <VynStoreImage uri={iconUrl} containerStyle={styles.picture} />
        </View>
        <View style={styles.texts}>
          <VynText size="xs" fontStyle="semiBold" textAlign="left" numberOfLines={2}>
            {shortenText(name || 'Product', 44, 40)}
          </VynText>
          {sellingPrice !== undefined && (
            <View style={styles.prices}>
              <MoneyComp amount={sellingPrice} size="r" hideSuperScript />
              {isReduced && (
                <MoneyComp
                  amount={costPrice}
                  size="xxs"
                  fontStyle="medium"
                  textColor={THEME.text_gray}
                  hideSuperScript
                  strikeThrough
                />
              )}
            </View>
          )}
          <ProductCardTag isEnabled={emiEnabled} text="EMI available" />
          {remoteConfigValues.showNetEffectivePriceInPhysicalGoods && sellingPrice !== undefined && (
            <VynText size="xxs" fontStyle="bold" textAlign="left" numberOfLines={1}>
              {getMoney(netPrice(sellingPrice), true)}
              <VynText size="smallest">*(Net effective price)</VynText>
            </VynText>
          )}
        </View>
      </Touchable>
    </View>
  );
});

const ProductCardTag = ({ isEnabled, text }: { isEnabled: boolean; text: string }) =>
  isEnabled && (
    <View style={styles.tag}>
      <View style={styles.mark}>
        <Icon name="calendar-today" size={10} color={THEME.text_white} />
      </View>
      <VynText size="xxxs" fontStyle="semiBold" color={PURPLE}>
        {text}
      </VynText>
    </View>
  );

const HEIGHT = 154;
const GAP = DIMENSIONS.SPACING.r;
/** Height of a product in the list, including the gap below. */
export const PRODUCT_ROW = HEIGHT + GAP;

const PURPLE = '#8C07CB';
const styles = StyleSheet.create({
  row: { height: PRODUCT_ROW, alignItems: 'center' },
  card: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.sm,
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: HEIGHT,
    padding: DIMENSIONS.SPACING.sm,
  },
  frame: {
    width: '37%',
    height: 130,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  picture: { width: 84, height: 84 },
  texts: { flex: 1, justifyContent: 'center', alignItems: 'flex-start', gap: 6 },
  // The fixed height hides the original price if both prices don't fit in one line.
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: DIMENSIONS.SPACING.s,
    height: 26,
    overflow: 'hidden',
  },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingRight: DIMENSIONS.SPACING.s,
    borderRadius: 9,
    backgroundColor: '#F0E9FF',
  },
  mark: {
    width: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: PURPLE,
  },
});
