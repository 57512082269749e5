/*
 * Turns a merchant's gift card records into a strip of tickets, with the texts and the "Buy Now"
 * button of the card in view below it. The strip reports its page, which selects the card for
 * both. A tap on a ticket or on the button goes through `open`, which navigates to the product and
 * logs the action. The texts load separately, so the button is there while they load or if they
 * fail.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { oncePer } from '../../../core/helpers/oncePer';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { createReading } from '../../../core/requests/createReading';
import { TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { Block } from '../../rewards/storeOffer/Block';
import { Product } from '../Product';
import { getDetails } from '../products/getDetails';
import { type StoreItem, storeItemOf } from '../products/StoreItem';
import { VynStoreEvent } from '../VynStoreEvent';
import { InfoBottom } from './InfoBottom';
import { VoucherTicket } from './VoucherTicket';

/** The texts of a gift card, which a merchant's store doesn't have. */
const textsOf = oncePer((itemNo: string) => createReading({ request: () => getDetails(itemNo, 'STORE') }));

/** The gift cards that a merchant sells, one at a time. */
export function GiftCardContainer({
  storeGiftCards = [],
}: {
  /**
   * Read only on the first render, when the cards are put in state. A different array passed later
   * has no effect until the component is mounted again.
   */
  storeGiftCards?: readonly Record<string, unknown>[];
}) {
  const navigation = useNavigation();
  // One without a number can't be bought.
  const [cards] = useState(() => storeGiftCards.map(storeItemOf).filter(({ itemNo }) => itemNo));
  const [page, setPage] = useState(0);
  // Undefined if no card is left after filtering, and then nothing is rendered.
  const inView = cards[page];

  const open = (action: string, { itemNo, name }: StoreItem) => {
    // Read before navigating, because both the return screen and the log need the page that the
    // customer leaves.
    const pageName = navigation.currentRouteName ?? '';
    const type = Product.productTypes.VOUCHERS;
    navigation.navigate('VynStoreProduct', { itemNo, type, returnScreen: pageName });
    VynStoreEvent.logAction({
      action,
      pageName,
      productType: type,
      itemNo,
      ...VynStoreEvent.itemName(name),
    });
  };

  if (!inView) return null;
  return (
    <View style={styles.column}>
      <Strip
        data={cards}
        gap={0}
        onPage={setPage}
        renderItem={(item) => (
          <VoucherTicket item={item} onPress={(card) => open('onEmiStoreGiftCardClicked', card)} />
        )}
      />
      <Texts key={inView.itemNo} itemNo={inView.itemNo} />
      <VynButton
        text="Buy Now"
        type={VynButtonTypes.ACTIVE}
        onPress={() => open('onEmiStoreGiftBuyNowClicked', inView)}
      />
    </View>
  );
}

/**
 * The parent uses the item number as key, so another card mounts a new instance instead of reusing
 * the state of the last one.
 */
function Texts({ itemNo }: { itemNo: string }) {
  const reading = textsOf(itemNo);
  const { data, hasFailed } = reading.use();
  // `void` discards the result of `refresh`, because an effect may return only a cleanup function
  // or nothing.
  useEffect(() => void reading.refresh(), [reading]);
  // Data is checked first, so texts that are present stay visible even if `hasFailed` is true.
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
 * The titles serve only as keys; each block shows a bar in place of its heading.
 */
const InfoLoader = () => (
  <View aria-busy aria-label="Loading" style={styles.texts}>
    {['About', 'How To Redeem', 'Terms & Conditions'].map((title) => (
      <Block key={title}>
        <View style={styles.title}>
          <Skeleton style={styles.line} />
        </View>
      </Block>
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { width: SCREEN_WIDTH, gap: DIMENSIONS.SPACING.r },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  title: { height: TOUCH_SIZE, justifyContent: 'center' },
  line: { width: '40%' },
});
