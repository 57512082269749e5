/*
 * Shows one collect request from the route params with its two answers. Declining happens on this
 * page through `declineRequest`, with a loading state from `useTask`. Approving only navigates to
 * `PaymentState`, which sends the payment as it opens. Both answers use the same `request` object.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { declineRequest } from './declineRequest';
import { Payee } from './Payee';

/** Lets the customer approve or decline a collect request of the older UPI service. */
export default function PendingRequest() {
  const navigation = useNavigation();
  // The defaults let the page render without params. Both buttons are then inactive, because
  // `canAnswer` is false.
  const { name = '', txnId, pa = '', am: amount, remark } = useParams('PendingRequest') ?? {};
  const { isBusy, run } = useTask();
  // The UPI ID isn't part of this object, so for a request without a name `PaymentState` shows
  // "your payee".
  const request = { amount, name, txnId };

  // The task returns the navigation as a function instead of navigating itself. If
  // `declineRequest` gives a falsy result, it returns nothing, and the request stays on the page
  // for another try.
  const decline = () =>
    run(async () => {
      if (await declineRequest(request)) return () => navigation.navigate('UpiLandingPage');
    });
  // `paymentMethod` tells this payment apart from those of `PayScreen`, which carry no such field.
  const approve = () => navigation.navigate('PaymentState', { paymentMethod: 'CollectMoney', ...request });

  // An empty text counts as missing, just like undefined, so a request without an ID, a payee or
  // an amount can't be answered.
  const canAnswer = Boolean(txnId && pa && amount);
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy}
      footer={
        <View style={styles.buttons}>
          <VynButton
            text="Decline"
            {...(canAnswer ? tinted : { type: VynButtonTypes.INACTIVE })}
            width="48%"
            onPress={decline}
          />
          <VynButton
            text="Approve"
            type={canAnswer ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            width="48%"
            onPress={approve}
          />
        </View>
      }
    >
      <CommonHeader text="Payment Request" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        <Payee name={name} vpa={pa} />
        <MoneyComp amount={amount} size="xxxl" fontStyle="bold" />
        {remark ? (
          <View>
            <VynText size="xxs" color={THEME.text_gray}>
              Remark
            </VynText>
            <VynText>{remark}</VynText>
          </View>
        ) : null}
      </ScrollView>
    </Screen>
  );
}

/**
 * `page` centres its items, while `buttons` spreads two buttons of 48% each, which leaves a gap of
 * 4% between them.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
