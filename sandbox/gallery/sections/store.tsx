/*
 * Shows store components, mostly in pairs: one specimen with very long texts and high prices, the
 * other with hardly any data. Together they show whether a layout survives both overflowing and
 * absent content. Vouchers pass through `storeItemOf` first, which takes partial data, while
 * products go to their card directly.
 */
import { View } from 'react-native';
import { OneAssistBanner } from '../../../features/rent/OneAssistBanner';
import { ProductCard } from '../../../features/store/goods/ProductCard';
import { VoucherTicket } from '../../../shared/store/giftCards/VoucherTicket';
import { MyOrder } from '../../../shared/store/MyOrder';
import { storeItemOf } from '../../../shared/store/products/StoreItem';
import { THEME } from '../../../ui/theme/THEME';
import type { Section } from '../Section';

/**
 * Serves as name, tag and tag line alike, so that several texts of one card are too long at the
 * same time.
 */
const long = 'A name that is far longer than anybody ever thought it could possibly become, and then some';
const nothing = () => {};

/**
 * The voucher's price is a string that already has Indian digit grouping, whereas the product's
 * prices are plain numbers. A selling price of 1,199,999 against a cost price of 1,250,000 is a
 * reduction of about 4%.
 */
export const store: Section = {
  title: 'Store',
  specimens: [
    ['OneAssistBanner', () => <OneAssistBanner text="Other Service" />],
    [
      'MyOrder among the bills',
      () => (
        <View style={{ padding: 12, backgroundColor: THEME.tabs_top_primary }}>
          <MyOrder showQuestionMark={false} isBillsSelected />
        </View>
      ),
    ],
    [
      'VoucherTicket with much to say',
      () => (
        <VoucherTicket
          item={storeItemOf({
            itemNo: 'long',
            name: long,
            tags: [long],
            tagLine: long,
            minPrice: '1,00,000',
          })}
          onPress={nothing}
        />
      ),
    ],
    [
      'VoucherTicket that says nothing',
      () => <VoucherTicket item={storeItemOf({ itemNo: 'bare' })} onPress={nothing} />,
    ],
    [
      'ProductCard with much to say',
      () => (
        <ProductCard
          product={{
            itemNo: 'long',
            name: long,
            costPrice: 1_250_000,
            sellingPrice: 1_199_999,
            emiEnabled: true,
          }}
          onPress={nothing}
        />
      ),
    ],
    [
      'ProductCard that says nothing',
      () => <ProductCard product={{ itemNo: 'bare', name: '', emiEnabled: false }} onPress={nothing} />,
    ],
  ],
};
