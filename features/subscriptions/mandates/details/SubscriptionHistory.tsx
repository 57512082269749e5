/*
 * Lists the past debits of one mandate. The mandate comes from the navigation params, its id
 * selects the query, and opening the page makes that query start afresh. Each debit is completed
 * with details of the mandate before `HistoryItem` draws it. While there is neither data nor a
 * failure, the screen shows its loading state; after a failure, it offers a retry.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useParams } from '../../../../core/navigation/useParams';
import { ErrorEnums } from '../../../../shared/bills/ErrorEnums';
import { type CardMandate, mandateOf } from '../../../../shared/subscriptions/mandates/CardMandate';
import { Redirect } from '../../../../ui/Redirect';
import { ScreenWithHeader } from '../../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { useInsets } from '../../../../ui/useInsets';
import { VynList } from '../../../../ui/VynList';
import { HistoryItem } from './HistoryItem';
import { mandateHistory, type PastDebit } from './mandateHistory';

/**
 * Distance from one row to the next: the fixed height of 64 in `HistoryItem` plus the `gap` in
 * `styles.rows`. If either changes, this must change too, or the list calculates with wrong
 * positions.
 */
const ROW = 64 + DIMENSIONS.SPACING.r;

export default function SubscriptionHistory() {
  const item = mandateOf(useParams('SubscriptionHistory')?.item);
  if (!item.mandate_id) return <Redirect to="SubscriptionDashboard" />;
  // The `key` mounts a new `History` for another mandate, so no state carries over between the
  // two.
  return <History key={item.mandate_id} mandate={item} />;
}

function History({ mandate: { mandate_id, merchant, merchantLogo, category } }: { mandate: CardMandate }) {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  // The effect below depends on this object. `mandateHistory` has to return the same one for the
  // same id, or the effect would run again after each render.
  const query = mandateHistory(mandate_id);
  const { data, hasFailed } = query.useData();
  useEffect(() => {
    // `forget` has to come first, because `fetchIfNeeded` may skip the request while the query
    // still holds an earlier result.
    query.forget();
    query.fetchIfNeeded();
  }, [query]);

  // Values of the debit itself win, and the mandate only fills in what is missing. A debit with
  // its own category but no merchant keeps that category and gets the mandate's merchant. The
  // spread makes a copy, so the debit held by the query isn't changed.
  const rowOf = (debit: PastDebit): PastDebit => ({
    ...debit,
    merchant: debit.merchant ?? merchant,
    merchantLogo: debit.merchantLogo ?? merchantLogo,
    category: debit.category ?? category,
  });
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Payment History"
      isLoading={!data && !hasFailed}
      isError={hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded }}
      screenBgColor={THEME.tabs_top_primary}
      // Lets the white sheet reach the bottom edge of the screen.
      hasSafeArea={false}
    >
      <VynList
        data={data}
        rowHeight={ROW}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <HistoryItem item={rowOf(item)} />}
        bounces={false}
        style={styles.sheet}
        contentContainerStyle={[styles.rows, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}
      />
    </ScreenWithHeader>
  );
}

/**
 * The `gap` in `rows` is the second part of `ROW`, so the two must use the same spacing.
 */
const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    borderTopLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderTopRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  rows: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
});
