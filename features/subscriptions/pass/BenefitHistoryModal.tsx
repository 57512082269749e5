/*
 * Shows the details of one received benefit in a bottom drawer: title, plan, status band and then
 * either the reward points or the voucher code. The parent holds the visibility, and each way of
 * closing goes through its setter. Redeeming a voucher closes the drawer, follows the redirect of
 * the record and logs the click, in that order.
 */
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { redirectTo } from '../../../shared/links/redirectTo';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type EarnedBenefit, getStatusDetails, VorEdovHistoryTypes } from './EarnedBenefit';
import { VoucherCode } from './VoucherCode';

const pageName = 'BenefitHistoryModal';

interface BenefitHistoryModalProps {
  data: EarnedBenefit;
  showModal: boolean;
  /**
   * Called with `false` from here, both when the drawer is dismissed and when the customer
   * redeems.
   */
  setShowModal: (isVisible: boolean) => void;
}

/** Shows the status of a benefit, and the code if it is a voucher. */
export function BenefitHistoryModal({ data, showModal, setShowModal }: BenefitHistoryModalProps) {
  const navigation = useNavigation();
  const { type, status, title, planTitle, points, code, redirectType, redirectValue } = data;
  // Handed to `VoucherCode` only if the record has a `redirectType`. Without one, the voucher gets
  // `undefined` instead of a handler, because there would be no page to open.
  const redeem = () => {
    // Closes the sheet first, because it would cover the page that opens.
    setShowModal(false);
    redirectTo(navigation, redirectType, redirectValue);
    EventLogger.actionEvent({ action: 'VoucherRedeemNow_Clicked', pageName, redirectType, redirectValue });
  };
  // The points are compared with `undefined` rather than tested for truthiness, so a reward of 0
  // points still gets its line. A reward without points shows only its title, plan and status. The
  // two type checks exclude each other, so points and voucher code don't appear together.
  return (
    <Drawer isVisible={showModal} closeModal={() => setShowModal(false)} label={title}>
      <DrawerMarker />
      <View style={styles.content}>
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        <VynText color={THEME.text_body_main}>{planTitle}</VynText>
        <StatusContainer status={status} />
        {type === VorEdovHistoryTypes.REWARD_POINT && points !== undefined && (
          <VynText size="m" fontStyle="bold">{`${numberWithCommas(points)} reward points`}</VynText>
        )}
        {type === VorEdovHistoryTypes.VOUCHER && (
          <VoucherCode code={code} status={status} onRedeem={redirectType ? redeem : undefined} />
        )}
      </View>
    </Drawer>
  );
}

function StatusContainer({ status }: Pick<EarnedBenefit, 'status'>) {
  // `borderEndColor` is the pale shade for the band and `endColor` the strong one for the dot. For
  // a pending benefit, that is #ffeebd behind #dca11e.
  const { statusTitle, endColor, borderEndColor } = getStatusDetails(status);
  return (
    <View style={[styles.band, { backgroundColor: borderEndColor }]}>
      <View style={[styles.dot, { backgroundColor: endColor }]} />
      <VynText fontStyle="bold">{statusTitle}</VynText>
    </View>
  );
}

/**
 * The radius of `dot` is half its width, which makes it a circle. Change the three numbers
 * together.
 */
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
