/*
 * Shows one dispute, which it picks by number from the shared `disputes` list instead of
 * requesting it alone. On focus the page logs a page event and reloads the list, and the list's
 * state then decides between loader, error, "not found" message and `Details`. `Details` draws a
 * card over a coloured strip and below it one `Stage` for each step of the dispute. The support
 * button sits in the footer, so it doesn't depend on whether the dispute was found.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { callBot } from '../../../shared/support/callBot';
import { type Dispute, type DisputeStage, disputes } from '../../../shared/transactions/disputes';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { DisputeSuperScriptAmount } from './DisputeSuperScriptAmount';

/** Page of a dispute, with the completed and the remaining steps. */
export default function DisputeDetails() {
  const navigation = useNavigation();
  // The parameter can be a number, and the search below compares with `===`, so the value becomes
  // text first: 64 is looked up as "64". A missing parameter becomes an empty string instead of
  // the text "undefined".
  const disputeNumber = String(useParams('DisputeDetails')?.disputeNumber ?? '');
  const { data, isLoading, hasFailed } = disputes.useData();
  // Undefined in two cases: the list isn't there yet, or it has no dispute with this number. The
  // JSX below tells them apart with `data` and `isLoading`.
  const dispute = data?.find((each) => each.disputeNumber === disputeNumber);
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName: 'DisputeDetails' });
    // Reloads the disputes, because the cached list may be outdated. For example, a push notification about a change
    // can open this page.
    disputes.invalidate();
    // Has to follow the invalidation, because it only fetches if the cached list no longer counts
    // as current.
    disputes.fetchIfNeeded();
  });
  // A dispute that is already in the cached list is shown at once, even during a reload. The "not
  // found" message waits until loading has ended, because an outdated list may lack a dispute that
  // the reload brings. The button is tinted and the note about 90 days appears only when there is
  // a dispute.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Dispute"
      footer={
        <VynButton
          {...(dispute && tinted)}
          text="Contact support"
          onPress={() => callBot(navigation, { calledFrom: 'dispute' })}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <QueryContent
          what="your dispute"
          hasFailed={hasFailed}
          onRetry={disputes.fetchIfNeeded}
          placeholder={<VynLoader />}
        >
          {dispute ? (
            <Details dispute={dispute} />
          ) : (
            data && !isLoading && <ListError header="We couldn’t find this dispute." description="" />
          )}
        </QueryContent>
        {dispute && (
          <VynText size="xxxs" color={THEME.text_gray}>
            It can take up to 90 days to resolve your dispute.
          </VynText>
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Returns a fragment, so that the strip, the card and the track are siblings and the strip's
 * negative margin can pull the card over it. The strip must come first, because later siblings are
 * painted on top. A dispute without a creation date loses that line, and one without stages loses
 * the whole status block. Stage titles serve as keys, so they must differ within a dispute.
 */
function Details({ dispute }: { dispute: Dispute }) {
  const { merchantName, merchantLogo, category, disputeCreateDate, disputeNumber, disputeAmount } = dispute;
  return (
    <>
      <View style={styles.strip} />
      <View style={styles.card}>
        <CategoryIcon category={category ?? 'Other'} merchantLogo={merchantLogo} />
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left" numberOfLines={3}>
            {merchantName}
          </VynText>
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {`Dispute #${disputeNumber}`}
          </VynText>
          {disputeCreateDate && (
            <VynText size="xxs" color={THEME.text_gray} textAlign="left">
              {`You reported this payment on ${getFormattedDate({ date: disputeCreateDate })}`}
            </VynText>
          )}
        </View>
        <DisputeSuperScriptAmount amount={disputeAmount} size="s" />
      </View>
      {dispute.stages.length > 0 && (
        <View style={styles.track}>
          <VynText fontStyle="bold" textAlign="left">
            Status
          </VynText>
          {dispute.stages.map((stage, index) => (
            <Stage key={stage.title} stage={stage} isLast={index === dispute.stages.length - 1} />
          ))}
        </View>
      )}
    </>
  );
}

/**
 * One step of the track, with a dot and dashes on the left and texts on the right. The date alone
 * decides how the step looks: with a date it is black and dated, without one it is gray and
 * "Pending". The last step has no dashes, so three stages give three dots joined by two lines.
 */
const Stage = ({ stage: { title, date }, isLast }: { stage: DisputeStage; isLast: boolean }) => (
  <View style={styles.stage}>
    <View style={styles.path}>
      <View style={styles.dot} />
      {!isLast && <View style={styles.dashes} />}
    </View>
    <View style={styles.stageTexts}>
      <VynText size="xs" textAlign="left" color={date ? THEME.text_black : THEME.text_gray}>
        {title}
      </VynText>
      <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
        {date ? getFormattedDate({ date }) : 'Pending'}
      </VynText>
    </View>
  </View>
);

/**
 * Height of the strip, also used in its negative margin. The strip takes 48, the margin takes back
 * 48 and one `SPACING.r`, and the page's gap adds that `SPACING.r` again. The sum is 0, so the
 * card starts at the strip's top edge. If the page's gap changes, the margin must change with it.
 */
const STRIP = 48;
/**
 * `dashes` fills the height that the dot leaves free. With the minimum height of 44 for the texts,
 * the dot's 10 and its top margin of 4, that is at least 30. Its negative bottom margin equals the
 * gap of `track`, so the line continues through the gap to the next step.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  // Blue background behind the upper half of the card. It looks like a part of the header.
  strip: {
    width: '100%',
    height: STRIP,
    marginBottom: -STRIP - DIMENSIONS.SPACING.r,
    backgroundColor: THEME.tabs_top_primary,
  },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  track: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.r },
  stage: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  path: { width: 10, alignItems: 'center' },
  dot: { width: 10, height: 10, marginTop: 4, borderRadius: 5, backgroundColor: THEME.text_black },
  // The element is wider than its border, because iPhones would draw a solid line otherwise. `DashedLine` has the same
  // workaround.
  dashes: {
    flex: 1,
    width: 2,
    marginRight: -1,
    marginBottom: -DIMENSIONS.SPACING.sm,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: THEME.text_gray,
  },
  stageTexts: { flex: 1, minHeight: 44, gap: DIMENSIONS.SPACING.xxs },
});
