/*
 * Turns the flags of the referral programme into one of two results: a plain invitation without a
 * reward, or a card that states the points and what the friend has to do for them. The hook reads
 * the flags and the component combines them with `kind`.
 */
import { StyleSheet, View } from 'react-native';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';
import { Coin } from '../../../ui/money/Coin';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ReferralCoinCardProps {
  /**
   * "score": reward for a friend who registers in the credit score app. "card": reward for a friend who activates a
   * card.
   */
  kind: 'score' | 'card';
  points?: number;
}

/**
 * Gives undefined while the programme's data or one of its nested parts is absent, so callers need
 * a fallback.
 */
export const useReferralRewards = () =>
  referralProgramme.useData(({ data }) => data?.referralFeatures?.QuorvelReferralRewardsFeature);

/** Shows how many points the customer gets for inviting a friend. */
export function ReferralCoinCard({ kind, points }: ReferralCoinCardProps) {
  const { vynScoreReferralRewardsActive, quorvelReferralRewardsActive } = useReferralRewards() ?? {};
  // "score" shows a reward regardless of the flags. "card" needs at least one active flag, so it
  // shows the plain invitation until the data is there.
  const isReward = kind === 'score' || vynScoreReferralRewardsActive || quorvelReferralRewardsActive;
  if (!isReward)
    return (
      <VynText fontStyle="semiBold">
        {'Invite your loved ones to join the VYN family\n & get an experience like never before'}
      </VynText>
    );
  const written = getMoney(points, true, true);
  // If the score reward is active too, the card reward is worded as an additional one.
  const isSecond = kind === 'card' && vynScoreReferralRewardsActive;
  // The pill is left out for 0 or undefined points. The explicit null matters: with `&&`, a 0
  // would be rendered as bare text outside a text element, which React Native doesn't allow.
  return (
    <View style={[styles.card, kind === 'card' && quorvelReferralRewardsActive && styles.tinted]}>
      {points ? (
        <View style={styles.pill}>
          <Coin />
          <VynText fontStyle="bold">{written}</VynText>
        </View>
      ) : null}
      <VynText size="xs" textAlign="left" style={styles.text}>
        {isSecond ? 'Get an additional ' : 'Refer a friend and get '}
        <VynText fontStyle="semiBold">{`${written} reward points`}</VynText>
        {kind === 'score' ? ' when they register for VynScore.' : ' when they get their Quorvel activated.'}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 16,
  },
  tinted: { backgroundColor: '#f2f9ff' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 16,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  text: { flex: 1 },
});
