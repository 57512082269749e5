/*
 * Shows the page of one stamp campaign. `CampaignDetails` turns the untyped `entry` of the route
 * into a `StampCampaign`, and `Details` combines it with the customer's winnings from `usePrizes`.
 * A single `prizes` object drives the page's error state and is passed on to `CampaignStamps`, so
 * that opening a stamp and showing the result use the same state. The header, the coupon codes and
 * the terms need only the route's data and don't depend on the winnings.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { objectAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { openRedemptionLink } from '../../../shared/links/openRedemptionLink';
import { redirectTo } from '../../../shared/links/redirectTo';
import { BulletList } from '../../../ui/BulletList';
import { VynButton } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { CardTitle } from '../CardTitle';
import { NothingChosen } from '../NothingChosen';
import { pageCard } from '../pageCard';
import { PrizePage } from '../prizes/PrizePage';
import { usePrizes } from '../prizes/usePrizes';
import { CampaignHeader } from './CampaignHeader';
import { CampaignStamps } from './CampaignStamps';
import { CouponCodes } from './CouponCodes';
import { RewardStatus } from './RewardStatus';
import { ShowAll } from './ShowAll';
import { SpendProgress } from './SpendProgress';
import { type StampCampaign, stampCampaignOf } from './StampCampaign';

const pageName = 'CampaignDetails';

/** Statuses of prizes that have no reward points to show. The page hides `RewardStatus` for these statuses. */
const withoutReward = ['', 'HIDDEN', 'UNDECLARED', 'EXPIRED', 'REVERSED', 'NO_WINS'];

/**
 * Only checks the parameters. The hooks that need a campaign id are in `Details`, which is
 * rendered only if there is one.
 */
export default function CampaignDetails() {
  const entry = useParams('CampaignDetails')?.entry;
  // This runs before the check below, so both functions are also called when `entry` is undefined.
  const campaign = stampCampaignOf(objectAt('campaign', entry));
  if (!entry || !campaign.uid) return <NothingChosen />;
  // The `key` prop resets the page if a push notification opens another campaign while this page is open.
  return <Details key={campaign.uid} uid={campaign.uid} entry={entry} campaign={campaign} />;
}

interface DetailsProps {
  /**
   * Same value as `campaign.uid`, passed separately after `CampaignDetails` has checked that it
   * isn't empty.
   */
  uid: string;
  entry: Record<string, unknown>;
  campaign: StampCampaign;
}

/** Shows a campaign in which purchases earn stamps, with its conditions and the customer's stamps. */
function Details({ uid, entry, campaign }: DetailsProps) {
  const navigation = useNavigation();
  // Refetches the winnings and the points balance when the page gets the focus. Its cleanup closes
  // the opened prize when the page is removed.
  const prizes = usePrizes(uid);
  // `hasFailed` can be true while `winnings` still holds older data. `prizes.isError` then stays
  // false unless a prize couldn't be opened, so the failed refetch is reported through
  // `QueryContent` and doesn't turn the whole page into an error.
  const { winnings, hasFailed, retry } = prizes;
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));
  const { name, target, terms, creditOn, isCreditedAtOnce } = campaign;
  // Undefined if the campaign has no offer. `PrizePage` then gets no button as its footer.
  const button = redeemButton(navigation, uid, campaign);
  // `winnings` is undefined until the first fetch succeeds, so the cards inside `QueryContent`
  // check it first. A `target` of 0 hides the spending card, and a status such as `NO_WINS` hides
  // `RewardStatus` whatever `wonRewards` contains. If `isCreditedAtOnce` is true, `RewardStatus`
  // gets no credit date.
  return (
    <PrizePage
      navigation={navigation}
      title={name}
      isError={prizes.isError}
      onRetry={retry}
      footer={button && <VynButton {...button} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <CampaignHeader
          entry={entry}
          description={campaign.description}
          offerDetails={campaign.offerDetails}
        />
        <QueryContent what="your stamps" hasFailed={hasFailed} onRetry={retry} placeholder={<Placeholder />}>
          {winnings && (
            <>
              {target > 0 && (
                <View style={styles.card}>
                  <SpendProgress
                    spent={winnings.totalPurchaseAmount}
                    target={target}
                    areRupees={campaign.areRupees}
                  />
                </View>
              )}
              <CampaignStamps uid={uid} campaign={campaign} winnings={winnings} prizes={prizes} />
              {!withoutReward.includes(winnings.status) && (
                <View style={styles.card}>
                  <RewardStatus
                    status={winnings.status}
                    name={name}
                    points={winnings.wonRewards}
                    creditOn={isCreditedAtOnce ? undefined : creditOn}
                  />
                </View>
              )}
            </>
          )}
        </QueryContent>
        <CouponCodes campaign={campaign} />
        {terms.length > 0 && (
          <View style={styles.card}>
            <CardTitle>Terms and Conditions</CardTitle>
            <ShowAll items={terms} first={1}>
              {(shown) => <BulletList texts={shown} />}
            </ShowAll>
          </View>
        )}
      </ScrollView>
    </PrizePage>
  );
}

/** Returns the button that opens the merchant's offer. Returns undefined if the campaign has no offer. */
function redeemButton(
  navigation: ScreenNavigation,
  uid: string,
  { actionButton, redemptionUrl }: StampCampaign,
) {
  // Both kinds of button log the same action. `target` adds the fields that tell them apart: the
  // redirect type and value, or the redemption URL.
  const log = (target: object) =>
    EventLogger.actionEvent({ action: 'Redemption_Button_Clicked', pageName, uid, ...target });
  // The action button takes precedence. If a campaign has both, `redemptionUrl` is not used.
  if (actionButton) {
    const { text, redirectType, redirectValue } = actionButton;
    // Logs before the redirect, so that the click is recorded even if the redirect fails.
    const onPress = () => {
      log({ redirectType, redirectValue });
      redirectTo(navigation, redirectType, redirectValue);
    };
    return { text, onPress };
  }
  // An empty string counts as no offer, just like undefined.
  if (!redemptionUrl) return undefined;
  const onPress = () => {
    log({ redemptionUrl });
    openRedemptionLink(navigation, redemptionUrl);
  };
  return { text: 'Buy Now', onPress };
}

/**
 * `QueryContent` gets this as its placeholder. It uses the same card style as the content that
 * replaces it.
 */
const Placeholder = () => (
  <View style={styles.card}>
    <Skeleton style={styles.longLine} />
    <Skeleton style={styles.shortLine} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  card: pageCard,
  longLine: { width: '80%', height: 25 },
  shortLine: { width: '40%', height: 15 },
});
