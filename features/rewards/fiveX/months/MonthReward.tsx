/*
 * Chooses what the 5X page shows for the selected month. Last month is shown as a ranking, a
 * message about the missed bonus or a loading error, depending on `bonusUnlocked`. The current
 * month always shows its ranking and a link to all categories, with an info box in between if the
 * status is known. Both views get the data of both months, because the box for this month also
 * depends on last month.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import type { FiveXRewardSummary } from '../../../../shared/campaigns/fiveX/fiveXMonth';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { type FiveXStatus, InfoActionContainer } from './InfoActionContainer';
import { MissedMonth } from './MissedMonth';
import { RewardCategoryWiseList } from './RewardCategoryWiseList';

export interface Months {
  previous: FiveXRewardSummary;
  current: FiveXRewardSummary;
}

export interface MonthRewardProps extends Months {
  /** Selected month: 0 for last month, 1 for this month. */
  tab: number;
  /**
   * Only `navigate` is required, so any object with that method will do.
   */
  navigation: Pick<AppNavigation, 'navigate'>;
  onCapPress: () => void;
}

/**
 * Each value of `tab` other than 0 shows the current month. The rest of the props are passed on
 * unchanged.
 */
export const MonthReward = ({ tab, ...months }: MonthRewardProps) =>
  tab === 0 ? <PreviousReward {...months} /> : <CurrentReward {...months} />;

type MonthProps = Omit<MonthRewardProps, 'tab'>;

function PreviousReward({ previous, onCapPress }: MonthProps) {
  // `bonusUnlocked` has three states: true, false and undefined for missing data. Two categories
  // are listed here because the bonus is paid for the top 2.
  if (previous.bonusUnlocked)
    return <RewardCategoryWiseList rewardData={previous} listSize={2} onCapPress={onCapPress} />;
  // Compares with false explicitly. With a plain `!`, missing data would tell the customer that
  // the bonus was missed. The threshold is taken from the first category and is undefined if there
  // are none.
  if (previous.bonusUnlocked === false)
    return <MissedMonth threshold={previous.categoryPointDetails[0]?.minimumThresholdAmount} />;
  return <VynText color={THEME.text_body_main}>We couldn’t load your points for last month</VynText>;
}

/**
 * Returns the status of the 5X reward points: unlocked this month, unlocked only last month, or not unlocked. Returns
 * undefined if the data of last month is needed but missing.
 */
function statusOf({ current, previous }: Months): FiveXStatus | undefined {
  // Checked first, so an unlocked current month needs no data of last month.
  if (current.bonusUnlocked) return 'FiveXUnlocked';
  if (previous.bonusUnlocked === undefined) return undefined;
  // Example: with this month still locked, true for last month gives 'LastFiveXUnlocked' and false
  // gives 'FiveXMissed'.
  return previous.bonusUnlocked ? 'LastFiveXUnlocked' : 'FiveXMissed';
}

function CurrentReward({ current, previous, navigation, onCapPress }: MonthProps) {
  const infoStatus = statusOf({ current, previous });
  // Until the bonus is unlocked, three categories are listed, as many as the customer needs to
  // qualify; afterwards only the two that earn it. If `infoStatus` is undefined, just the info box
  // is left out.
  return (
    <View style={styles.column}>
      <RewardCategoryWiseList
        rewardData={current}
        listSize={current.bonusUnlocked ? 2 : 3}
        onCapPress={onCapPress}
      />
      {infoStatus && (
        <InfoActionContainer
          infoStatus={infoStatus}
          lastTotal={previous.totalBonusUnlocked}
          navigation={navigation}
        />
      )}
      <Touchable onPress={() => navigation.navigate('FiveXCategoryScreen')} style={styles.link}>
        <VynText fontStyle="semiBold" color="primary">
          See All Categories
        </VynText>
        <Icon name="chevron-right" size={18} color={THEME.waitlist_blue} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.r },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
