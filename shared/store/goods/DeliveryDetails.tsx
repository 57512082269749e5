/*
 * Shows what will be delivered: the delivery time, and the picture, name and price of a single
 * item. The text "Shipment of 1 item" is fixed, so the card suits only orders of one item.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { StoreCard } from '../StoreCard';
import type { PhysicalProductDetails } from './productDetails';

interface DeliveryDetailsProps {
  /**
   * Undefined until the product details have loaded. The card then leaves out the delivery time
   * and the name, but still shows the price.
   */
  product: PhysicalProductDetails | undefined;
  /**
   * Passed separately, because `PhysicalCheckout` takes it from the amount of the checkout and not
   * from the product details.
   */
  price: number;
}

export const DeliveryDetails = ({ product, price }: DeliveryDetailsProps) => (
  <StoreCard>
    {product?.deliveryTime && (
      <VynText size="s" fontStyle="semiBold" textAlign="left">
        {product.deliveryTime}
      </VynText>
    )}
    <VynText size="xs" textAlign="left">
      Shipment of 1 item
    </VynText>
    <DashedLine />
    <View style={styles.row}>
      <VynStoreImage uri={product?.iconUrl} containerStyle={styles.picture} />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="semiBold" textAlign="left" numberOfLines={3}>
          {product?.name}
        </VynText>
        <MoneyComp amount={price} size="m" hideSuperScript />
      </View>
    </View>
  </StoreCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  picture: { width: 64, height: 64, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
