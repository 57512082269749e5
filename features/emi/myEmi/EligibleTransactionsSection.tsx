/*
 * Shows the transactions that can be converted to EMIs under a configurable heading: a skeleton
 * until there is a result, then a horizontal row of tiles, or a panel that says why there are
 * none. A failure takes priority over loading and over data that is already there. The section has
 * no retry button, so its error text refers the customer to refreshing the page.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { EmptyListIllustration } from '../../../ui/placeholders/EmptyListIllustration';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ConvertEmiTransaction } from '../transactions/ConvertEmiTransaction';

export function EligibleTransactionsSection({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { data, isLoading, hasFailed } = eligibleTransactions.useData();
  // The skeleton also covers the moment when nothing is loading yet but `data` is still missing.
  // After a failure the list gets an empty array even if older data exists, so that
  // `ListEmptyComponent` appears with the error. Without a failure, that panel shows the `message`
  // that came with the data, and leaves the line out if it is missing or empty.
  return (
    <View style={styles.section}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        {remoteConfigValues.emiDashboardText.convertToEmiText}
      </VynText>
      {(isLoading || !data) && !hasFailed ? (
        <Skeleton style={styles.loading} />
      ) : (
        <FlatList
          horizontal
          data={hasFailed ? [] : data?.list}
          keyExtractor={({ transactionId }) => transactionId}
          renderItem={({ item }) => <ConvertEmiTransaction transaction={item} navigation={navigation} />}
          ListEmptyComponent={<EligibleTransactionsEmpty hasFailed={hasFailed} message={data?.message} />}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        />
      )}
    </View>
  );
}

/** Shown if no transaction can be converted to EMIs, or if the transactions couldn't be loaded. */
const EligibleTransactionsEmpty = ({ hasFailed, message }: { hasFailed: boolean; message?: string }) => (
  <View style={styles.empty}>
    {hasFailed ? <ErrorIllustration width={72} /> : <EmptyListIllustration size={56} />}
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {hasFailed
          ? 'Sorry, we are not able to fetch your eligible transactions'
          : 'No Eligible Transactions'}
      </VynText>
      {hasFailed || message ? (
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          {hasFailed ? 'Try refreshing this page' : message}
        </VynText>
      ) : null}
    </View>
  </View>
);

/**
 * Space on either side of a centred container: with a screen of 400 and a container of 360, it is
 * 20.
 */
const EDGE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
/**
 * The row of tiles spans the full screen and has `EDGE` as padding inside its scrolling content.
 * The first tile thus lines up with the heading, yet tiles can scroll right to the edge of the
 * screen. In `empty`, `PANEL_STYLE` is spread last, so its values win over equal keys above it.
 */
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.s },
  title: { marginHorizontal: EDGE },
  loading: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 172,
    alignSelf: 'center',
    borderRadius: PANEL_STYLE.borderRadius,
  },
  // Leaves space for the shadows of the tiles.
  tiles: { gap: DIMENSIONS.SPACING.r, paddingHorizontal: EDGE, paddingVertical: DIMENSIONS.SPACING.s },
  empty: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
