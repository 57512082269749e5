/*
 * Lists the daily winners of the festival, with a placeholder card for a day whose winner is not
 * announced yet. The page first needs a festival from useBonanza; only then does it mount the
 * list, which reads the winners from the shared bigWinners store and refreshes them whenever the
 * page gets focus. An empty list can mean a failure or that there are no winners yet, and the page
 * tells these apart.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';
import { BonanzaPage } from './BonanzaPage';
import { type BigWinner, bigWinners } from './bigWinners';
import { useBonanza } from './useBonanza';

/**
 * Winners is a component of its own so that its hooks, and with them the request for winners, run
 * only when there is a festival. Without one, BonanzaPage needs no children, as it shows just the
 * loading, error or missing state.
 */
export default function HighestSpender() {
  const bonanza = useBonanza();
  return bonanza.festival ? <Winners /> : <BonanzaPage title="Big Winners" bonanza={bonanza} />;
}

/** Shows the purchase that has won the prize on each day of the festival. */
function Winners() {
  const navigation = useNavigation();
  const { data = [], isLoading, hasFailed } = bigWinners.useData();
  // After the session has expired, a failed request does not show the error with its Retry button.
  // The neutral empty text takes its place.
  const isExpired = useSessionExpiry((state) => state.isExpired);
  // The order matters: the winners are marked as outdated first, so that the conditional fetch has
  // a reason to load them again.
  useFocusEffect(() => {
    bigWinners.invalidate();
    bigWinners.fetchIfNeeded();
  });
  // The loading state is used only while the list is empty, so a refresh on focus leaves the
  // winners already shown on the screen.
  const hasWinners = data.length > 0;
  // Waits for the first winners, so an empty or failed page sends no event. A refresh that still
  // has winners does not send it again.
  useEffect(() => {
    if (hasWinners) analytics.event('X_Mas_Bonanza_BigWinners_Screen');
  }, [hasWinners]);

  // The pictures repeat when there are more days than icons: with 11 icons, the twelfth card has
  // index 11, and 11 % 11 = 0 gives it the first icon again. Changing the order of the data
  // therefore also changes which icon a winner gets.
  return (
    <ScreenWithHeader navigation={navigation} title="Big Winners" isLoading={!hasWinners && isLoading}>
      <FlatList
        tabIndex={0}
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <WinnerCard winner={item} picture={pictures[index % pictures.length]} />
        )}
        initialNumToRender={8}
        bounces={false}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={
          hasWinners ? (
            <View style={styles.header}>
              <VynText size="m" fontStyle="bold">
                Winners of 50,000 bonus points
              </VynText>
              <VynText color={THEME.text_body_main}>Spend more to earn more</VynText>
            </View>
          ) : undefined
        }
        ListEmptyComponent={
          hasFailed && !isExpired ? (
            <ListError
              hasFailed
              header="Please try after some time"
              description="We couldn’t load the winners."
            >
              <VynButton text="Retry" onPress={bigWinners.fetchIfNeeded} />
            </ListError>
          ) : (
            <ListError
              header="No winners yet"
              description="We’ll announce the first winner one day after the offer starts."
            />
          )
        }
        contentContainerStyle={styles.list}
      />
    </ScreenWithHeader>
  );
}

/** Icons beside the winners. The first winner has the first icon. */
const pictures: readonly IconName[] = [
  'redeem',
  'star',
  'store',
  'favorite',
  'credit-card',
  'home',
  'location-on',
  'call',
  'confirmation-number',
  'camera-alt',
  'flash-on',
];

function WinnerCard({ winner, picture }: { winner: BigWinner; picture: IconName }) {
  const { day, merchantName, amount, location, announcedOn } = winner;
  // The presence of announcedOn separates the two kinds of card. If it is undefined, the winner is
  // known and the purchase is shown. Any string means the winner is still to come, and an empty
  // one only drops the line with the date.
  const isOpen = announcedOn !== undefined;
  return (
    <View style={[styles.card, isOpen && styles.open]}>
      <View style={styles.left}>
        <View style={isOpen && styles.faded}>
          <RoundIcon name={picture} size={48} />
        </View>
        <VynText size="xxs" fontStyle="bold">
          {day}
        </VynText>
      </View>
      {isOpen ? (
        <View style={styles.right}>
          <VynText color={THEME.text_body_main} textAlign="left">
            Winner will be announced
          </VynText>
          {announcedOn !== '' && (
            <VynText color={THEME.text_body_main} textAlign="left">
              {'on '}
              <VynText color={THEME.text_body_main} fontStyle="bold">
                {announcedOn}
              </VynText>
            </VynText>
          )}
        </View>
      ) : (
        <View style={styles.right}>
          <VynText fontStyle="bold" textAlign="left">
            {merchantName}
          </VynText>
          {amount && <VynText textAlign="left">{`Amount ${amount}`}</VynText>}
          {location && <VynText textAlign="left">{`Location ${location}`}</VynText>}
        </View>
      )}
    </View>
  );
}

/**
 * The open style comes after card in the style array, so its minHeight of 110 replaces 124 on the
 * shorter cards without a winner.
 */
const styles = StyleSheet.create({
  list: { paddingVertical: DIMENSIONS.SPACING.l },
  header: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.l },
  card: {
    ...pageCard,
    minHeight: 124,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  open: { minHeight: 110 },
  faded: { opacity: 0.45 },
  left: { width: 64, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  right: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
