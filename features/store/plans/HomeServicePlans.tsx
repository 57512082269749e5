import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { arrayAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { InfoBottom } from '../../../shared/store/giftCards/InfoBottom';
import { Product } from '../../../shared/store/Product';
import type { InAppPaymentHandle } from '../../../shared/store/payment/InAppPayment';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { StoreCard } from '../../../shared/store/StoreCard';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { ProductPageProps } from '../products/ProductPageProps';
import { SellingPage } from '../selling/SellingPage';
import { PinCodeModal } from './PinCodeModal';
import { usePinCode } from './usePinCode';

const pageName = 'HomeServicePlans';
const FAILED = 'Something went wrong!';

const priceOf = ({ record, minPrice }: StoreItem) => amountAt('price', record) ?? minPrice;

/** Page that sells a home-service plan, such as repairs at the customer's home. */
export function HomeServicePlans({ title, item, askAgain, goBack }: ProductPageProps) {
  const { itemNo, name, record } = item;
  const navigation = useNavigation();
  const payment = useRef<InAppPaymentHandle>(null);
  const { isBusy, run } = useTask();
  useFocusEffect(() => VynStoreEvent.logScreen({ pageName }));
  const price = priceOf(item);
  const label = stringAt('label', record);
  const images = (arrayAt('images', record) ?? []).flatMap((image) => stringAt('', image) ?? []);
  const canBuy = Boolean(price) && !item.isDisable;

  const pay = (pinCode: string) => {
    check.close();
    const order = { itemNo, amount: price, pinCode, paymentConsent: true } as const;
    void payment.current?.initFlow({ flowType: 'PAYMENT', service: 'FACILITIES', ...order });
    VynStoreEvent.logAction({
      action: 'BuyNow',
      productType: Product.productTypes.HOMESERVICE,
      pageName,
      ...order,
      ...VynStoreEvent.itemName(name),
    });
  };
  const check = usePinCode({
    onServiceable: pay,
    onFailure(error) {
      // Keeps the sheet with the typed postal code open, so that the customer can try again. Closes the sheet only if
      // the session has expired.
      if (isSessionExpired(error)) check.close();
      showErrorToast(error, {}, FAILED, 'long');
    },
  });
  const buy = () =>
    run(async () => {
      try {
        const now = await askAgain();
        // Shows no message, because the page already shows that the plan isn't available any more.
        if (now.isDisable) return;
        if (priceOf(now) !== price)
          return toast.show('The price of this plan has changed. Please check the new price.', 'long');
        return check.open;
      } catch (error) {
        showErrorToast(error, {}, FAILED, 'long');
      }
    });

  return (
    <SellingPage
      payment={payment}
      pageName={pageName}
      itemNo={itemNo}
      onOrdered={(orderData) =>
        navigation.navigate('FacilitiesOrderStatus', {
          data: { orderData, productDetails: { ...item, label } },
          returnScreen: 'VynStoreProduct',
        })
      }
      title={title}
      onBackPress={goBack}
      footer={
        <VynButton
          text={canBuy ? `Buy For ${getMoney(price)}` : 'Buy Now'}
          type={canBuy ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          loading={isBusy}
          disabled={isBusy || !canBuy}
          onPress={buy}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        {images.length > 0 && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.pictures}
          >
            {images.map((image) => (
              <VynStoreImage key={image} uri={image} containerStyle={styles.picture} showPlaceholder />
            ))}
          </ScrollView>
        )}
        <StoreCard>
          <VynText size="l" fontStyle="bold" textAlign="left" accessibilityRole="header">
            {name || 'Home-service plan'}
          </VynText>
          {label && (
            <VynText textAlign="left" color={THEME.text_body_main}>
              {label}
            </VynText>
          )}
          {canBuy ? (
            <MoneyComp amount={price ?? null} size="xl" />
          ) : (
            <VynText fontStyle="semiBold" textAlign="left">
              You can’t buy this plan right now.
            </VynText>
          )}
        </StoreCard>
        <View>
          <InfoBottom
            data={[
              { header: 'About', description: item.shortDescription },
              { header: 'How to Avail', description: item.howToRedeem },
              { header: 'Terms & Conditions', description: item.description },
            ]}
          />
        </View>
      </ScrollView>
      <PinCodeModal check={check} itemNumber={itemNo} />
    </SellingPage>
  );
}

const PICTURE = DIMENSIONS.CONTAINER_WIDTH;
const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  pictures: { gap: DIMENSIONS.SPACING.l, paddingHorizontal: '7.5%' },
  picture: { width: PICTURE, height: PICTURE / 2, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
