/*
 * Shows a merchant's gift cards as a strip of tickets, with texts and a "Buy Now" button for the
 * card in view. The strip reports its page, the page selects the card, and both the texts and the
 * button use that card. The texts are fetched for each card when it comes into view. Nothing is
 * rendered if no card has an item number.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Block } from '../../../shared/rewards/storeOffer/Block';
import { InfoBottom } from '../../../shared/store/giftCards/InfoBottom';
import { openGiftCard } from '../../../shared/store/giftCards/openGiftCard';
import { VoucherTicket } from '../../../shared/store/giftCards/VoucherTicket';
import { itemDetails } from '../../../shared/store/products/itemDetails';
import { storeItemOf } from '../../../shared/store/products/StoreItem';
import { MIN_TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';

/** Shows the gift cards of a merchant one at a time. */
export function GiftCardContainer({
  storeGiftCards = [],
}: {
  storeGiftCards?: readonly Record<string, unknown>[];
}) {
  const navigation = useNavigation();
  // Leaves out gift cards without an item number, because they can't be bought.
  const [cards] = useState(() => storeGiftCards.map(storeItemOf).filter(({ itemNo }) => itemNo));
  // Index into `cards`. That list is fixed at mount, so a later, shorter `storeGiftCards` can't
  // leave the index beyond its end.
  const [page, setPage] = useState(0);
  // Undefined if `cards` is empty, which the check below uses to render nothing.
  const inView = cards[page];

  if (!inView) return null;
  return (
    <View style={styles.column}>
      <Strip
        data={cards}
        gap={0}
        onPage={setPage}
        renderItem={(item) => (
          <VoucherTicket
            item={item}
            onPress={(card) => openGiftCard(navigation, card, 'onEmiStoreGiftCardClicked')}
          />
        )}
      />
      <Texts key={inView.itemNo} itemNo={inView.itemNo} />
      <VynButton
        text="Buy Now"
        type={VynButtonTypes.ACTIVE}
        onPress={() => openGiftCard(navigation, inView, 'onEmiStoreGiftBuyNowClicked')}
      />
    </View>
  );
}

/**
 * The parent uses the item number as the key, so turning the page mounts a new instance and the
 * texts of the previous card don't stay on the screen.
 */
function Texts({ itemNo }: { itemNo: string }) {
  // Fetches the texts about the gift card, because the store's data doesn't contain them.
  const query = itemDetails({ itemNo, service: 'STORE' });
  const { data, hasFailed } = query.useData();
  // `void` discards the result, because an effect may return nothing but a cleanup function. The
  // effect runs again whenever `query` is another object.
  useEffect(() => void query.fetchIfNeeded(), [query]);
  // Data comes first: texts that have been loaded stay visible even if `hasFailed` is set. Without
  // data, a failure hides the section and anything else shows the placeholder, so the card can be
  // bought in each case.
  if (!data) return hasFailed ? null : <InfoLoader />;
  return (
    <InfoBottom
      data={[
        { header: 'About', description: data.shortDescription },
        { header: 'How To Redeem', description: data.howToRedeem },
        { header: 'Terms & Conditions', description: data.description },
      ]}
    />
  );
}

/**
 * Placeholder with one block for each of the three sections of `InfoBottom`. The titles serve as
 * keys and aren't displayed; screen readers get "Loading" instead.
 */
const InfoLoader = () => (
  <View role="status" aria-busy aria-label="Loading" style={styles.texts}>
    {['About', 'How To Redeem', 'Terms & Conditions'].map((title) => (
      <Block key={title}>
        <View style={styles.title}>
          <Skeleton style={styles.line} />
        </View>
      </Block>
    ))}
  </View>
);

/**
 * A column as wide as the screen gives each ticket a full page, while the texts keep to the
 * narrower container width.
 */
const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH, gap: DIMENSIONS.SPACING.r },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  title: { height: MIN_TOUCH_SIZE, justifyContent: 'center' },
  line: { width: '40%' },
});
