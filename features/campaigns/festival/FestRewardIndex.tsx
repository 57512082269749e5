/*
 * Builds the festival's home page from the data of useBonanza and a stored time. Comparing the
 * start with that time decides between the countdown and the live state, while the end comes from
 * the hook. The stored time does not tick: the timer counts by itself and reports its end, which
 * moves the time to the start and switches the page to live. The rows lead to the other festival
 * pages or open the tips, whose visibility is kept here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverTime } from '../../../core/helpers/serverTime';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { BonanzaTree } from '../../../shared/rewards/exclusives/BonanzaTree';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pageCard } from '../pageCard';
import { Terms } from '../prizes/Terms';
import { BonanzaPage } from './BonanzaPage';
import { BonanzaTips } from './BonanzaTips';
import { bonanzaTerms } from './bonanzaTerms';
import { HowItWorksText } from './HowItWorksText';
import { invitation } from './invitation';
import { RewardCampaignTimer } from './RewardCampaignTimer';
import { ShareHelper } from './ShareHelper';
import { useBonanza } from './useBonanza';

/**
 * The icon names double as React keys, so each step needs a different icon.
 */
const steps = [
  ['credit-card', 'Pay ₹100 or more with your card'],
  ['redeem', 'You get a Christmas stamp in the app. It has hidden bonus points.'],
  ['star', 'See your bonus points at 12 noon the next day. You can win up to 50,000 points with each stamp.'],
] as const;

/** Home page of the Christmas festival, from its announcement to its last day. */
export default function FestRewardIndex() {
  const navigation = useNavigation();
  const bonanza = useBonanza();
  const { festival, startAt, isOver } = bonanza;
  /**
   * Time when the page was opened, in milliseconds since 1970. Changes to the start of the festival when the countdown
   * ends.
   */
  const [now, setNow] = useState(serverTime);
  // Owned here because the row that opens the tips and the drawer that closes them are siblings.
  const [isReadingTips, setIsReadingTips] = useState(false);
  // A start that is not known is NaN. Comparisons with NaN are false, so such a festival counts as
  // neither coming nor running.
  const hasStart = !Number.isNaN(startAt);
  // Depends on hasStart alone, so the event is sent when the start becomes known and not again on
  // other renders, such as opening the tips.
  useEffect(() => {
    if (hasStart) analytics.event('X_Mas_Bonanza_HomePage_Screen');
  }, [hasStart]);

  // At the exact start this is false and isRunning can become true, because one comparison is
  // strict and the other includes equality. For example, with startAt 60,000 ms after now the
  // timer gets a diff of 60,000. When it ends, now equals startAt, so the timer disappears and the
  // state reads "Live now".
  const isComing = festival?.isActive && startAt > now;
  const isRunning = festival?.isActive && startAt <= now && !isOver;
  // The end is tested first, so it wins over the other two. If none applies, the result is falsy
  // and the line under the title is left out.
  const state =
    (isOver && 'This bonanza is now over.') || (isRunning && 'Live now') || (isComing && 'Coming soon');
  return (
    <BonanzaPage title={festival?.name || 'Christmas Bonanza'} bonanza={bonanza}>
      <View style={styles.hero}>
        <View style={styles.texts}>
          <VynText size="xl" fontStyle="bold" textAlign="left" color="white" style={styles.title}>
            Win 50,000 bonus points
          </VynText>
          {state && (
            <VynText textAlign="left" color="white">
              {state}
            </VynText>
          )}
        </View>
        <BonanzaTree />
      </View>
      {isComing && <RewardCampaignTimer diff={startAt - now} onEnd={() => setNow(startAt)} />}
      <View style={styles.steps}>
        {steps.map(([icon, title]) => (
          <HowItWorksText key={icon} title={title}>
            <RoundIcon name={icon} />
          </HowItWorksText>
        ))}
      </View>
      <RowPanel>
        {isOver && (
          <ActionRow
            icon="check-circle"
            tone="green"
            title="Your rewards"
            onPress={() => navigation.navigate('RewardParticipation')}
          />
        )}
        <ActionRow icon="redeem" title="Your stamps" onPress={() => navigation.navigate('StampsEarned')} />
        <ActionRow
          icon="star"
          tone="amber"
          title="Big Winners"
          text="Each day’s biggest purchase wins 50,000 points"
          onPress={() => navigation.navigate('HighestSpender')}
        />
        <ActionRow icon="info" title="Tips to win the bonanza!" onPress={() => setIsReadingTips(true)} />
      </RowPanel>
      <ShareHelper shareObject={invitation} />
      <Terms terms={bonanzaTerms} />
      <BonanzaTips isVisible={isReadingTips} onPressClose={() => setIsReadingTips(false)} />
    </BonanzaPage>
  );
}

const styles = StyleSheet.create({
  hero: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_black,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.s },
  title: { lineHeight: 30 },
  steps: {
    ...pageCard,
    gap: DIMENSIONS.SPACING.r,
  },
});
