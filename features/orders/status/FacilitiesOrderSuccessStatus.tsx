/*
 * Builds the page for a purchased plan from the loaded order, inside the frame of
 * `CelebrationPage`. A card shows the price and the membership, and `InfoButton` below it gets the
 * terms and the instructions. Missing data removes a row or a link and doesn't leave an empty one.
 * The close icon follows `onBack`, while "Continue" opens the list of plans.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InfoButton } from '../info/InfoButton';
import { membershipDay } from '../plans/planLooks';
import { CelebrationPage } from './CelebrationPage';
import { termsOf } from './OrderSuccessStatus';

interface FacilitiesOrderSuccessStatusProps {
  details: Order;
  onBack: () => true;
}

/** Shows the home-service plan that the customer has just bought. */
export function FacilitiesOrderSuccessStatus({ details, onBack }: FacilitiesOrderSuccessStatusProps) {
  const navigation = useNavigation();
  const { howToRedeem } = details;
  // Used twice, as the link's text and as the title of the modal that it opens.
  const title = 'How to redeem';
  return (
    <CelebrationPage
      onBack={onBack}
      footer={<VynButton text="Continue" onPress={() => navigation.navigate('FacilitiesOrderHistory')} />}
    >
      <HomeServicePlanDetail details={details} />
      <InfoButton
        listData={[
          ...termsOf(details),
          ...(howToRedeem ? [{ btnText: title, modalData: { title, description: howToRedeem } }] : []),
        ]}
      />
    </CelebrationPage>
  );
}

/**
 * Draws the card and, as its sibling, the round badge. The badge can't be inside the card, because
 * the card's `overflow: 'hidden'` would cut off the half that sticks out.
 */
function HomeServicePlanDetail({ details }: { details: Order }) {
  // Only a missing `netAmount` becomes "₹ –" below. An amount of 0 is kept, because `??` replaces
  // just null and undefined.
  const { itemName, label, membership, netAmount } = details;
  // Each day is undefined if its date is unknown. The validity needs both, so a plan with only an
  // end date has no "Validity" row.
  const [start, end] = [membershipDay(membership?.startDate), membershipDay(membership?.endDate)];
  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        <LinearGradient colors={['#a3ffe7', '#eafff9']} style={styles.top}>
          <VynText size="r" fontStyle="bold">
            Order Successful
          </VynText>
          <MoneyComp amount={netAmount ?? '₹ –'} size="xxl" hideSuperScript />
        </LinearGradient>
        <DetailsInfo
          data={[
            { title: itemName, value: label },
            { title: 'Membership ID', value: membership?.membershipNumber },
            { title: 'Validity', value: start && end && `${start} - ${end}` },
          ]}
        />
      </View>
      <View style={styles.badge}>
        <RoundIcon name="home" size={BADGE} color={THEME.state_success} backgroundColor={THEME.bg_white} />
      </View>
    </View>
  );
}

/**
 * Both fields may be undefined, so callers can pass order fields unchecked and leave the filtering
 * to `DetailsInfo`.
 */
interface Info {
  title: string | undefined;
  value: string | undefined;
}

/**
 * Lists titles with their values. Rows without a value are hidden. The first title is the page title for screen
 * readers.
 */
const DetailsInfo = ({ data }: { data: readonly Info[] }) => (
  <View style={styles.info}>
    {data
      .filter(({ title, value }) => title && value)
      .map(({ title, value }, index) => {
        // The index counts the rows left after the filter. If the plan has no `label`, its name is
        // hidden, and "Membership ID" becomes the page title and loses its dashed line.
        const Title = index === 0 ? PageTitle : VynText;
        return (
          <View key={title} style={styles.pair}>
            {index > 0 && <DashedLine style={styles.line} />}
            <Title size="s" fontStyle="bold">
              {title}
            </Title>
            <VynText size="xxs">{value}</VynText>
          </View>
        );
      })}
  </View>
);

/**
 * The badge's diameter. On a screen 400 wide it is 100: the frame's top padding of 50 puts the
 * badge's centre on the card's upper edge, and the card's own 50 plus spacing keeps the text clear
 * of the lower half. Change these paddings together with the badge.
 */
const BADGE = SCREEN_WIDTH / 4;
const styles = StyleSheet.create({
  frame: { paddingTop: BADGE / 2 },
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, overflow: 'hidden' },
  top: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingTop: BADGE / 2 + DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  badge: { position: 'absolute', top: 0, alignSelf: 'center', borderRadius: BADGE / 2, ...SHADOW.level_2 },
  info: { gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.l },
  pair: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  line: { alignSelf: 'stretch', marginBottom: DIMENSIONS.SPACING.sm },
});
