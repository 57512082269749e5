/*
 * Draws the summary card at the top of the subscription list: the active amount, the number of
 * active subscriptions and two links. It has no state, and the links only call the functions they
 * are given, so the parent decides what opens.
 */
import { StyleSheet, View } from 'react-native';
import type { SubscriptionsData } from '../../../../shared/subscriptions/mandates/processData';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../../ui/icons/Icon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * The names and types are taken from SubscriptionsData, so the dashboard can spread its whole data
 * object into the component, and a renamed field shows up as a type error.
 */
interface DashboardHeadProps extends Pick<SubscriptionsData, 'numberOfActiveSubs' | 'mandateActiveAmount'> {
  showChannels: () => void;
  showHowitWorks: () => void;
}

/**
 * The accessible view joins the amount and its two captions into one element for screen readers.
 * Only a count of exactly 1 uses the singular: 1 gives "1 Active Subscription", and 0 gives "0
 * Active Subscriptions".
 */
export const DashboardHead = ({
  numberOfActiveSubs,
  mandateActiveAmount,
  showChannels,
  showHowitWorks,
}: DashboardHeadProps) => (
  <View style={styles.card}>
    <View accessible style={styles.amount}>
      <VynText size="xxs" color={THEME.text_body_main}>
        Subscription Amount
      </VynText>
      <MoneyComp amount={mandateActiveAmount} size="xl" adjustsFontSizeToFit numberOfLines={1} />
      <VynText size="xxs" color={THEME.text_body_main}>
        {`${numberOfActiveSubs} Active ${numberOfActiveSubs === 1 ? 'Subscription' : 'Subscriptions'}`}
      </VynText>
    </View>
    <View style={styles.links}>
      <HeadLink icon="notifications" text="Updates" onPress={showChannels} />
      <HeadLink icon="help-outline" text="How it works" onPress={showHowitWorks} />
    </View>
  </View>
);

const HeadLink = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Icon name={icon} size={18} color={THEME.waitlist_blue} />
    <VynText size="xxs" fontStyle="semiBold" color="primary">
      {text}
    </VynText>
  </Touchable>
);

/**
 * PANEL_STYLE is spread first, so the entries after it win. The smaller side value paddingBottom
 * replaces padding at the bottom, where the links already bring their own height of at least 44.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginVertical: DIMENSIONS.SPACING.l,
    padding: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.xs,
  },
  amount: { alignItems: 'center' },
  links: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: THEME.divider_grey,
  },
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
