/*
 * Fills the shared `OrderPage` with what is special about a plan. `OrderPage` hands the order to
 * two functions, one for the footer and one for the content, so nothing is loaded here. The
 * content consists of a card with the plan's data, the information texts and the order actions.
 * The state of the order decides whether the footer offers a visit.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Order } from '../../../shared/orders/Order';
import { stateByTag } from '../../../shared/orders/orderStates';
import { InfoBottom } from '../../../shared/store/giftCards/InfoBottom';
import { StoreCard } from '../../../shared/store/StoreCard';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { OrderActions } from '../details/OrderActions';
import { OrderPage, type OrderPageProps } from '../details/OrderPage';
import { PaymentDetail, PaymentDetailsList } from '../details/PaymentDetailsList';
import { isPaid } from '../isPaid';
import { PlanBand } from './PlanBand';
import { buttonTexts, mayBeUsed, membershipDay } from './planLooks';

/**
 * Page of a home-service plan that the customer has bought, with its validity, its terms and a button to schedule a
 * visit.
 */
export function PlanDetails(page: OrderPageProps) {
  const navigation = useNavigation();
  // Passes on the instructions for using the plan, so the scheduling page gets them without having
  // to look up the order. The route name is read when the button is pressed, with this page as the
  // fallback.
  const use = ({ itemNo = '', howToRedeem }: Order) =>
    navigation.navigate('HomeService', {
      itemNo,
      returnScreen: navigation.currentRouteName ?? 'FacilitiesOrderDetails',
      redeemText: howToRedeem,
    });
  // The props in `page` are spread first, so the title, service and page name set here win over
  // props of the same name. The footer is `false` for a state in which the plan can't be used, and
  // then has no button. The card with the texts is left out only if all three texts are missing or
  // empty; a single one is enough to show it.
  return (
    <OrderPage
      {...page}
      title="Policy Details"
      service="FACILITIES"
      pageName="FacilitiesOrderDetails"
      footer={(order) =>
        mayBeUsed(stateByTag(order)) && <VynButton text={buttonTexts.SCHEDULE} onPress={() => use(order)} />
      }
    >
      {(order) => (
        <>
          <FacilitiesOrderDetail details={order} />
          {(order.howToRedeem || order.description || order.getHelp) && (
            <StoreCard>
              <InfoBottom
                width="100%"
                data={[
                  { header: 'How to Avail', description: order.howToRedeem },
                  { header: 'Terms & Conditions', description: order.description },
                  { header: 'Get Help', description: order.getHelp },
                ]}
              />
            </StoreCard>
          )}
          <OrderActions
            order={order}
            service="FACILITIES"
            productType={order.itemName ?? 'plan'}
            template="HomeServicePlan"
          />
        </>
      )}
    </OrderPage>
  );
}

/**
 * The label says "Amount Paid" only if `isPaid` agrees: an order in the state 'PAYMENT_PENDING'
 * gets "Amount", and so does one in the stage 'INITIATE' whose status isn't 'SUCCESS'. An order
 * may have no membership, so `membershipDay` must accept undefined. Without a net amount, a dash
 * follows the currency sign.
 */
const FacilitiesOrderDetail = ({ details }: { details: Order }) => (
  <View style={styles.card}>
    <PlanBand order={details} />
    <View style={styles.body}>
      {details.label && (
        <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
          {details.label}
        </VynText>
      )}
      <PaymentDetailsList
        data={[
          { title: 'Membership ID', value: details.membership?.membershipNumber },
          { title: 'Order ID', value: details.orderNo },
          { title: 'Validity', value: membershipDay(details.membership?.endDate) },
        ]}
      />
      <View style={styles.amount}>
        <PaymentDetail
          item={{
            title: isPaid(details) ? 'Amount Paid' : 'Amount',
            value: details.netAmount ?? '₹ –',
            valueType: 'money',
          }}
          fontSize="xs"
        />
      </View>
    </View>
  </View>
);

/**
 * `card` has no padding, so that the band reaches the edges of the panel; `body` adds the padding
 * for the rest.
 */
const styles = StyleSheet.create({
  card: { ...PANEL_STYLE, width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', overflow: 'hidden' },
  body: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  amount: {
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_primary_background,
  },
});
