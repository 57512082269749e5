/*
 * Builds the referral page as one scrolling list: its header holds the reward cards, the referral
 * code, the share buttons and the banner, and its rows are groups of friends' activities. The
 * activities query decides the heading and the rows, while the reward amounts and the referral
 * code are read by the small components that show them. Focusing the page starts the requests for
 * the activities and the code, and each part re-renders when its own data arrives. The header
 * therefore appears at once, even if the list is still loading or has failed.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { clipboard } from '../../../platform/clipboard';
import { toast } from '../../../platform/toast';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { StoriesModal } from '../../../shared/home/prompts/StoriesModal';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import { CodeBox } from '../../../ui/boxes/CodeBox';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FriendsPicture } from './FriendsPicture';
import { ReferralCoinCard, useReferralRewards } from './ReferralCoinCard';
import { type ReferralGroup, referralActivities } from './referralActivities';
import { ShareButtons } from './ShareButtons';

/** Page on which the customer invites friends and sees which friends have joined. */
export default function ReferralProgram() {
  const navigation = useNavigation();
  const [storiesModal, setStoriesModal] = useState(false);
  // `groups` stays undefined until there is an answer, which differs from an empty array.
  // Undefined renders no title and leaves the space to `QueryContent`, whereas an empty array
  // shows the text that no friend has joined yet.
  const { data: groups, hasFailed } = referralActivities.useData();
  useFocusEffect(() => {
    analytics.event('Page_ReferralProgram');
    logAppsFlyerEvent('REFERAL_SCREEN_EVENT');
    // Refetches the list of invited friends at each visit, because another friend may have joined.
    referralActivities.invalidate();
    // Must follow the invalidation, because data kept from an earlier visit could otherwise count
    // as fresh and no request would be needed.
    referralActivities.fetchIfNeeded();
    // Loads the referral code, because a deep link can open this page before any other page has loaded the code.
    referralProgramme.fetchIfNeeded();
  });

  // This is an element and not a component defined inside the page. A new component function at
  // each render would make React remount the whole header, so that its children would lose their
  // state.
  const header = (
    <View style={styles.header}>
      <FriendsPicture width={220} />
      <Rewards />
      <ReferralCode />
      <ShareButtons />
      <UnderlineButton text="How it works" onPress={() => setStoriesModal(true)} />
      <BannerComponent screenName="ReferralProgram" navigation={navigation} />
      <QueryContent
        what="your invitations"
        hasFailed={hasFailed}
        onRetry={referralActivities.fetchIfNeeded}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {groups && (
          <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
            {groups.length > 0 ? 'Friends you have invited' : 'None of your friends have joined Quorvel yet'}
          </VynText>
        )}
      </QueryContent>
    </View>
  );
  // The list gets an empty array while `groups` is undefined, so the header is visible before the
  // rows are. The index is enough as a row key, because the groups come as a whole from one answer
  // and `Group` keeps no state.
  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background} hasSafeArea>
      <CommonHeader text="Invite Your Friends" onBackPress={navigation.goBack} />
      <FlatList
        data={groups ?? []}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Group group={item} />}
        ListHeaderComponent={header}
        contentContainerStyle={styles.list}
      />
      <StoriesModal
        isVisible={storiesModal}
        calledFrom="referral"
        onBackButton={() => setStoriesModal(false)}
        onFinish={() => setStoriesModal(false)}
      />
    </Screen>
  );
}

/**
 * Chooses the cards so that at least one is shown. If both programmes are active, the score card
 * comes first and the other follows; if just the score programme is active, its card stands alone.
 * If neither is active, or `rewards` is still undefined, the "card" kind is shown, in the latter
 * case with undefined points.
 */
function Rewards() {
  const rewards = useReferralRewards();
  return (
    <View style={styles.cards}>
      {rewards?.vynScoreReferralRewardsActive && (
        <ReferralCoinCard kind="score" points={rewards.vynScoreReferralRewardPoints} />
      )}
      {(rewards?.quorvelReferralRewardsActive || !rewards?.vynScoreReferralRewardsActive) && (
        <ReferralCoinCard kind="card" points={rewards?.quorvelReferralRewardPoints} />
      )}
    </View>
  );
}

function ReferralCode() {
  const code = referralProgramme.useData(({ data }) => data?.referralCode);
  // Renders nothing until the code is loaded, so the copy button can't put an empty text on the
  // clipboard.
  if (!code) return null;
  // The toast waits for the clipboard, so the customer doesn't see the confirmation if copying
  // fails.
  const copyReferralCode = async () => {
    await clipboard.copy(code);
    toast.show('Referral Code Copied', 'long');
  };
  return <CodeBox code={code} label="Copy your referral code" onPress={copyReferralCode} />;
}

const Group = ({ group: { title, activities } }: { group: ReferralGroup }) => (
  <View style={styles.group}>
    <VynText size="xxs" fontStyle="semiBold" textAlign="left" color={THEME.text_gray}>
      {title}
    </VynText>
    {activities.map((activity, place) => {
      // Any other type, including a missing one, is shown as a registration for VynScore. A new
      // activity type from the backend needs its own case here, for both the icon and the
      // sentence.
      const isActivation = stringAt('activityType', activity) === 'REFERRAL_QUORVEL_ACTIVATION';
      const name = stringAt('referredUserName', activity) ?? 'A friend';
      // `accessible` joins the icon, the points and the sentence into one element for screen
      // readers. The place keeps keys unique if two friends have the same name: two friends called
      // "Asha" get "0 Asha" and "1 Asha".
      return (
        <View
          // The index can be part of the `key` prop, because the order of the list never changes.
          key={`${place} ${name}`}
          style={styles.activity}
          accessible
        >
          <Icon name={isActivation ? 'credit-card' : 'insert-chart'} color={THEME.bg_button} />
          <View style={styles.texts}>
            <View style={styles.points}>
              <VynText fontStyle="bold">+</VynText>
              <Coin />
              <VynText fontStyle="bold">{`${getMoney(numberAt('points', activity), true, true)} Reward Points`}</VynText>
            </View>
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={1}>
              {`${name} ${isActivation ? 'activated their Quorvel!' : 'registered for VynScore!'}`}
            </VynText>
          </View>
        </View>
      );
    })}
  </View>
);

/**
 * `texts` takes the width that the icon leaves, so a long name is cut off inside the card. `group`
 * centres itself, because the list's container, unlike the header, doesn't align its children.
 */
const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.xl },
  header: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r },
  cards: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 80, borderRadius: 16 },
  title: { width: DIMENSIONS.CONTAINER_WIDTH },
  group: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.s },
  activity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 1 },
  points: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
