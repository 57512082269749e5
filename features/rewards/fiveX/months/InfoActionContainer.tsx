/*
 * Shows a box with an icon, a title, a text and a button that leads to the offers. The status
 * alone decides the wording and the look, and `textsOf` turns it into the title and the text. The
 * caller works out the status beforehand, so nothing is loaded or stored here.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { tinted, VynButton } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { convertToMoneyFormat } from '../../../../ui/money/convertToMoneyFormat';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * "FiveXUnlocked": the customer has unlocked 5X reward points this month. "LastFiveXUnlocked": only last month.
 * "FiveXMissed": neither this month nor last month.
 */
export type FiveXStatus = 'FiveXUnlocked' | 'FiveXMissed' | 'LastFiveXUnlocked';

interface InfoActionContainerProps {
  /**
   * Must already be settled when the box is rendered. There is no value for "unknown", so a caller
   * without enough data has to leave the box out.
   */
  infoStatus: FiveXStatus;
  /** 5X reward points of last month. */
  lastTotal: number;
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Returns the title first and the text second; the caller destructures them by position. The
 * switch has no default case, so with strict null checks the compiler reports a status that was
 * added without a text.
 */
function textsOf(infoStatus: FiveXStatus, lastTotal: number): [title: string, text: string] {
  // Formatted without the currency symbol because the number counts points, not money. Only the
  // text of 'LastFiveXUnlocked' contains it, so `lastTotal` has no visible effect for the other
  // two statuses.
  const amount = convertToMoneyFormat({ amount: lastTotal, showCurrencySymbol: false });
  switch (infoStatus) {
    case 'FiveXUnlocked':
      return ['Congratulations!', 'You have unlocked 5X this month! Keep spending to maximise your rewards.'];
    case 'FiveXMissed':
      return [
        'Oh no!',
        'You missed out on 5X Rewards last month. Not to worry, make the most of it this month.',
      ];
    case 'LastFiveXUnlocked':
      return [
        'Great!',
        `Your last month’s earning was ${amount} reward points, make the most of 5X Rewards this month.`,
      ];
  }
}

/**
 * Tells the customer whether 5X reward points were unlocked this month or last month, with a link to earn more points.
 */
export function InfoActionContainer({ infoStatus, lastTotal, navigation }: InfoActionContainerProps) {
  const [title, text] = textsOf(infoStatus, lastTotal);
  // Switches both the icon and the button style. For the other statuses `isMissed && tinted` is
  // false, and spreading false adds no props, so the button keeps its default look.
  const isMissed = infoStatus === 'FiveXMissed';
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <RoundIcon name={isMissed ? 'schedule' : 'star'} />
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left">
            {title}
          </VynText>
          <VynText size="xxs" textAlign="left">
            {text}
          </VynText>
        </View>
      </View>
      <VynButton
        text="Explore Offers"
        width="100%"
        {...(isMissed && tinted)}
        onPress={() => navigation.navigate('Offers')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_primary_background,
  },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
