/*
 * Shows the picture, the name and the value of a gift card side by side. The name is drawn by one
 * of two components, depending on whether it serves as the title of the page. Missing data is
 * replaced by fixed texts, so the layout stays the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { worthOf } from './worthOf';

interface SuccessUpperProps {
  voucher: Order;
  isPageTitle?: boolean;
}

/** Upper half of the gift card picture, with the name and the value. */
export const SuccessUpper = memo(function SuccessUpper({ voucher, isPageTitle = false }: SuccessUpperProps) {
  // Both components receive the same props below, so a prop added to `Title` must suit `PageTitle`
  // as well as `VynText`.
  const Title = isPageTitle ? PageTitle : VynText;
  const { itemIconUrl, itemName } = voucher;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <VynStoreImage uri={itemIconUrl} containerStyle={styles.picture} />
      </View>
      <View style={styles.texts}>
        <Title size="m" fontStyle="bold" textAlign="left" numberOfLines={3}>
          {itemName ?? 'Gift card'}
        </Title>
        <View>
          <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
            Amount
          </VynText>
          <MoneyComp amount={worthOf(voucher) ?? '₹ –'} size="l" />
        </View>
      </View>
    </View>
  );
});

/**
 * Calculated once, when the module is loaded. On a screen 360 wide, the box is 90 wide and the
 * picture 54, which leaves a margin around the picture inside the border.
 */
const BOX = SCREEN_WIDTH / 4;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  icon: {
    width: BOX,
    height: BOX,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderColor: THEME.borderColor,
  },
  picture: { width: BOX * 0.6, height: BOX * 0.6 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.s },
});
