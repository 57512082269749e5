import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { PHYSICAL_GOOD_ORDER } from '../../../shared/orders/TransactionDetailType';
import { CollapsibleBlock } from '../../../shared/rewards/storeOffer/CollapsibleBlock';
import {
  GOODS,
  type PhysicalProductDetails,
  productDetails,
} from '../../../shared/store/goods/productDetails';
import type { InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import { StoreCard } from '../../../shared/store/StoreCard';
import { storeError } from '../../../shared/store/storeError';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { LinkedText } from '../../../ui/LinkedText';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSnapCarousel } from '../../../ui/VynSnapCarousel';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { SellingPage } from '../selling/SellingPage';
import { OptionTabsList } from './OptionTabsList';
import { SavingLines } from './SavingLines';
import { useSavings } from './useSavings';

const pageName = 'PhysicalGoodDetails';

/** Product page of an item that is delivered by courier. */
export default function PhysicalGoodDetails() {
  const { itemNo } = useParams('PhysicalGoodDetails') ?? {};
  if (!itemNo) return <Redirect to="PhysicalGoodsDashboard" />;
  // The key resets the page's state if a link opens another product on this page.
  return <Details key={itemNo} itemNo={itemNo} />;
}

function Details({ itemNo }: { itemNo: string }) {
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const { isBusy, run } = useTask();
  const query = productDetails(itemNo);
  const { data: product, hasFailed } = query.useData();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  useEffect(() => {
    // Refetches the product, because the cached price may be outdated.
    query.invalidate();
    void query.fetchIfNeeded();
  }, [query]);

  const buy = () =>
    run(async () => {
      try {
        const { sellingPrice: amount, name } = await query.refetch();
        if (!amount) return;
        const order = { itemNo, amount, paymentConsent: true };
        return () => {
          const sequence = ['PHYSICAL_CHECKOUT'] as const;
          void payment.current?.initFlow({ flowType: 'PAYMENT', service: GOODS, sequence, ...order });
          const told = { productType: GOODS, pageName, ...order, ...VynStoreEvent.itemName(name) };
          VynStoreEvent.logAction({ action: 'BuyNow', ...told });
        };
      } catch (error) {
        showErrorToast(error, {}, 'Something went wrong!', 'long');
      }
    });

  const canBuy = Boolean(product?.sellingPrice);
  return (
    <SellingPage
      payment={payment}
      pageName={pageName}
      itemNo={itemNo}
      onOrdered={({ orderNo }) =>
        navigation.navigate('VoucherOrderDetails', {
          orderNo,
          kind: PHYSICAL_GOOD_ORDER,
          returnScreen: 'PhysicalGoodsDashboard',
        })
      }
      title="Product"
      isLoading={!product && !hasFailed}
      isError={!product && hasFailed}
      errorConfig={storeError(query.fetchIfNeeded)}
      footer={
        <VynButton
          text="Buy Now"
          type={canBuy ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          loading={isBusy}
          disabled={isBusy || !canBuy}
          onPress={buy}
        />
      }
    >
      {product && <Product itemNo={itemNo} product={product} />}
    </SellingPage>
  );
}

function Product({ itemNo, product }: { itemNo: string; product: PhysicalProductDetails }) {
  const { name, images, iconUrl, sellingPrice, deliveryTime, shortDescription } = product;
  const savings = useSavings(itemNo, product);
  const [shownPicture, setShownPicture] = useState(0);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <VynSnapCarousel
        data={images.length > 0 ? images : [iconUrl]}
        renderItem={(image) => <VynStoreImage uri={image} containerStyle={styles.picture} showPlaceholder />}
        dotIndex={shownPicture}
        setDotIndex={setShownPicture}
      />
      <StoreCard>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
          {name || 'Product'}
        </VynText>
        {sellingPrice ? (
          <MoneyComp amount={sellingPrice} size="xl" hideSuperScript />
        ) : (
          <VynText fontStyle="semiBold" textAlign="left">
            You can’t buy this product right now.
          </VynText>
        )}
        {deliveryTime && (
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
            {deliveryTime}
          </VynText>
        )}
        <SavingLines {...savings} price={sellingPrice ?? 0} />
      </StoreCard>
      <OptionTabsList {...savings} />
      {shortDescription && (
        <View style={styles.texts}>
          <CollapsibleBlock title="Product Details" isOpen>
            <LinkedText size="xs" textAlign="left">
              {shortDescription}
            </LinkedText>
          </CollapsibleBlock>
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  picture: { width: 200, height: 200, alignSelf: 'center', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
