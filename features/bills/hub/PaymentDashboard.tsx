/*
 * Draws the payments page from the fixed `paymentDashboardData`. Sections of tiles are mapped
 * directly, while the gift card section goes to `GiftCards`, which loads its cards and reuses
 * `PaymentSection` as the frame. Presses end in `redirectTo` with a type and a value, which come
 * from the data, except that a gift card passes its own item number.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { trendingGiftCards } from '../../../shared/store/giftCards/trendingGiftCards';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { Tile, tileGrid } from '../Tile';
import { type PaymentSectionData, paymentDashboardData } from './paymentDashboardData';

const pageName = 'PaymentDashboard';
/** Maximum number of gift cards, which fill two rows of four tiles. */
const MAX_GIFT_CARDS = 8;

/** Shows everything that can be paid in the app, such as recharges, bills, rent and gift cards. */
export default function PaymentDashboard() {
  const navigation = useNavigation();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  // Section titles and tile names serve as React keys, so titles must differ from each other, and
  // names must differ within a section.
  const { title, sections } = paymentDashboardData;
  return (
    <ScreenWithHeader navigation={navigation} title={title}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {sections.map((section) =>
          section.type === 'GIFT_CARDS' ? (
            <GiftCards key={section.title} section={section} />
          ) : (
            <PaymentSection key={section.title} section={section}>
              {section.items.map(({ name, icon, redirectType, redirectValue }) => (
                <Tile
                  key={name}
                  name={name}
                  onPress={() => redirectTo(navigation, redirectType, redirectValue)}
                >
                  <RoundIcon name={icon} size={50} />
                </Tile>
              ))}
            </PaymentSection>
          ),
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Draws the title, the optional "View All" button and the grid. It doesn't read `section.items`:
 * the caller passes the tiles as children, so fixed and loaded tiles share one layout.
 */
function PaymentSection({
  section: { title, viewAll },
  children,
}: {
  section: PaymentSectionData;
  children: ReactNode;
}) {
  const navigation = useNavigation();
  // The parameter type excludes undefined, because a section may have no `viewAll`. The button
  // that calls this function is built only after that check.
  const openAll = ({ redirectType, redirectValue }: NonNullable<typeof viewAll>) => {
    EventLogger.actionEvent({ action: 'View_all_pressed', pageName, redirectValue });
    redirectTo(navigation, redirectType, redirectValue);
  };
  return (
    <View style={styles.section}>
      <SectionTitle
        title={title}
        more={
          viewAll && {
            text: 'View All',
            label: `View all options in ${title}`,
            onPress: () => openAll(viewAll),
          }
        }
      />
      <View style={[tileGrid, styles.grid]}>{children}</View>
    </View>
  );
}

/** Shows the trending gift cards. Hidden if they can't be loaded. */
function GiftCards({ section }: { section: PaymentSectionData }) {
  const navigation = useNavigation();
  // The hooks stand above the early returns, because React needs the same hooks in the same order
  // in every render.
  const { data: cards, hasFailed } = trendingGiftCards.useData();
  // `void` discards the result, since React would take a returned value for the cleanup function
  // of the effect.
  useEffect(() => void trendingGiftCards.fetchIfNeeded(), []);
  // Cards are checked before the failure, so cards that are already loaded stay visible after a
  // failed request. Without cards, the placeholder is shown until the request succeeds or fails.
  if (!cards) return hasFailed ? null : <Skeleton style={styles.placeholder} />;
  // Without this, an empty list would leave a title and "View All" above an empty grid.
  if (cards.length === 0) return null;
  return (
    <PaymentSection section={section}>
      {cards.slice(0, MAX_GIFT_CARDS).map(({ itemNo, name, iconUrl }) => (
        <Tile key={itemNo} name={name} onPress={() => redirectTo(navigation, 'VYNSTORE_VOUCHER', itemNo)}>
          <VynStoreImage uri={iconUrl} containerStyle={styles.card} />
        </Tile>
      ))}
    </PaymentSection>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  section: { gap: DIMENSIONS.SPACING.sm },
  grid: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 100,
    alignSelf: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  card: { width: 50, height: 50, borderRadius: DIMENSIONS.SPACING.sm },
});
