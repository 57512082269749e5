/*
 * Lays out a purchased gift card within `CelebrationPage`: the voucher on top, then sharing, the
 * steps to redeem and the terms. The order's state and its redemption link choose the variant.
 * `termsOf` is also used by the page for purchased plans, so a change to its result affects both
 * pages.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import { stateByTag } from '../../../shared/orders/orderStates';
import { StoreCard } from '../../../shared/store/StoreCard';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { GiftedLower } from '../giftCard/GiftedLower';
import { GiftShare } from '../giftCard/GiftShare';
import { StepsToRedeem } from '../giftCard/StepsToRedeem';
import { SuccessLower } from '../giftCard/SuccessLower';
import { SuccessUpper } from '../giftCard/SuccessUpper';
import { VoucherOuter } from '../giftCard/VoucherOuter';
import { InfoButton } from '../info/InfoButton';
import { CelebrationPage } from './CelebrationPage';

interface OrderSuccessStatusProps {
  details: Order;
  onBack: () => true;
}

/** Shows the gift card that the customer has just bought, with buttons to redeem and share it. */
export function OrderSuccessStatus({ details, onBack }: OrderSuccessStatusProps) {
  const navigation = useNavigation();
  // A card that was given to somebody gets a different lower half, and the block for sharing is
  // left out.
  const isGift = stateByTag(details) === 'GIFTED';
  // A voucher with a redemption link gets a taller container. On a screen 800 high, it is about
  // 533 instead of 500. Both values go to `VoucherOuter` together, so adjust them as a pair.
  const shape = details.voucher?.redemptionLink
    ? { shifter: 2, containerHeight: SCREEN_HEIGHT / 1.5 }
    : { shifter: 2.25, containerHeight: SCREEN_HEIGHT / 1.6 };
  return (
    <CelebrationPage
      onBack={onBack}
      footer={<VynButton text="Explore More" onPress={() => navigation.navigate('VynStoreVouchers')} />}
    >
      <VoucherOuter
        {...shape}
        circleColor={THEME.bg_black}
        upperComponent={<SuccessUpper voucher={details} isPageTitle />}
        lowerComponent={isGift ? <GiftedLower voucher={details} /> : <SuccessLower voucher={details} />}
      />
      {!isGift && (
        <StoreCard>
          <GiftShare details={details} />
        </StoreCard>
      )}
      <StepsToRedeem title="Steps To Redeem" text={details.howToRedeem} />
      <View style={styles.notes}>
        <VynText color="white" size="xxs" style={styles.note}>
          Your voucher has been stored safely and can be accessed anytime from the VynStore {'>'} My Purchases
          section
        </VynText>
        <InfoButton listData={termsOf(details)} />
      </View>
    </CelebrationPage>
  );
}

/**
 * Both the link's text and the modal's title. The component above can use `termsOf` before its
 * definition, because it calls it only while rendering, when the module has been evaluated.
 */
const TERMS = 'Terms & Conditions';

/** Returns a link to the terms for `InfoButton`, or an empty list if the order has no terms. */
export const termsOf = ({ description }: Order) =>
  description ? [{ btnText: TERMS, modalData: { title: TERMS, description } }] : [];

/**
 * `notes` limits the text and the link to the container's width, because the page centres its
 * children and doesn't stretch them.
 */
const styles = StyleSheet.create({
  notes: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  note: { lineHeight: 18 },
});
