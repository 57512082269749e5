/*
 * Lets the customer check the delivery address and order a metal card, then shows how the order
 * ended. The page needs a reference number in its parameters and redirects without one.
 * Confirmation loads the address through useAddress when it appears and sends the order through
 * the same hook. The state of that hook decides whether the customer sees the form, the
 * confirmation or the message that the offer has lapsed.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { ResultPage } from '../../../ui/ResultPage';
import { Screen } from '../../../ui/Screen';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CONFIRMED, LAPSED, useAddress } from './useAddress';

/**
 * The texts are also used as React keys, so they must differ from each other.
 */
const terms = [
  'Your current card will be closed',
  'Metal card with a NEW number will be sent to you',
  'Update card details on your favourite apps & start using it online',
];

/** Customers who have a fixed deposit (FD) can order a metal card here. It replaces their current card. */
export default function MetalUpgrade() {
  const refData = useParams('MetalUpgrade')?.refData;
  // Without a reference number, the card can't be ordered. The app then returns to the card tab, where a banner loads
  // the metal card offer again.
  return refData?.refNum ? <Confirmation refData={refData} /> : <Redirect backTo="PrimaryControls" />;
}

/**
 * Taken from the parameter of getDeliveryAddress, so that the type here can't drift away from what
 * the hook accepts.
 */
type Upgrade = Parameters<ReturnType<typeof useAddress>['getDeliveryAddress']>[0];

function Confirmation({ refData }: { refData: Upgrade }) {
  const navigation = useNavigation();
  // All progress of the address request and the order lives in this hook. The component itself
  // remembers just whether the note about the address is open.
  const { state, isOrdered, hasLapsed, canConfirm, getDeliveryAddress, postReissuance } = useAddress();
  const [showsNote, setShowsNote] = useState(false);
  // Loads the address after the first render, and again if the reference data changes.
  // getDeliveryAddress is a dependency too, so the hook has to return the same function between
  // renders. A new one each time would start a request after every render.
  useEffect(() => {
    getDeliveryAddress(refData);
  }, [getDeliveryAddress, refData]);

  // Both events are logged on the press, before the outcome of the order is known.
  const confirm = () => {
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'metalActivation_initiated' });
    EventLogger.actionEvent({ action: 'ActivateMetalCard', pageName: 'MetalUpgrade' });
    // Passes the function itself and not its current result, so the hook can ask later whether the
    // customer is still on this page. The tests expect a toast with the result if the customer has
    // left by then.
    postReissuance(navigation.isFocused);
  };
  // Also handles the back press on the result pages, so that Back leads to the card tab and not to
  // the order form. In React Native, returning true from a back handler marks the press as
  // handled.
  const toCard = () => {
    navigation.navigate('PrimaryControls');
    return true;
  };
  // The final results are checked before the form is rendered, so the order button is gone once an
  // order has gone through or the offer has lapsed. These returns must stay below the hooks,
  // because React needs the same hooks to run in each render.
  if (isOrdered)
    return (
      <ResultPage
        isGood
        title={CONFIRMED}
        text={`We’ll deliver your metal card to ${state.deliveryAddress}. You’ll see the new card number in the app when the card is ready.`}
        button="Got it"
        onPress={toCard}
        onBackPress={toCard}
      />
    );
  // LAPSED supplies the title and text. It tells the customer that a card ordered earlier is still
  // on its way, since a refusal can also mean that the order had already arrived.
  if (hasLapsed)
    return <ResultPage isGood={false} {...LAPSED} button="Got it" onPress={toCard} onBackPress={toCard} />;
  // Applies only while no order is being sent. During a request, isBtnLoading takes precedence in
  // the footer.
  const type = canConfirm ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  // The picture keeps nearly the proportions of its view box. On a screen 400 wide it measures 280
  // by 176, a ratio of 1.59, against 1.58 for 244 by 154.
  return (
    <Screen
      navigation={navigation}
      isLoading={state.isLoading}
      isError={state.hasFailed}
      errorConfig={{
        errorTitle: 'We couldn’t load your address',
        errorDescription: 'Please try again.',
        // Repeats the request that the effect made, with the same reference data.
        onRetryPress: () => getDeliveryAddress(refData),
      }}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
      footer={
        <VynButton
          text="Get my metal card"
          type={state.isBtnLoading ? VynButtonTypes.LOADING : type}
          onPress={confirm}
        />
      }
    >
      <CommonHeader
        text="Metal Card"
        color={THEME.text_white}
        backgroundColor={THEME.bg_black}
        onBackPress={navigation.goBack}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Svg width={SCREEN_WIDTH * 0.7} height={SCREEN_WIDTH * 0.44} viewBox="0 0 244 154" fill="none">
          <MetalCard />
        </Svg>
        {terms.map((text) => (
          <BulletPoint key={text} text={text} />
        ))}
        <View style={styles.panel}>
          <View style={styles.texts}>
            <VynText size="xxs" color="#B8C1D6" textAlign="left">
              Delivery address
            </VynText>
            <VynText size="xs" color="white" textAlign="left" style={styles.text}>
              {state.deliveryAddress}
            </VynText>
          </View>
          <Touchable label="More about the delivery address" hitSlop={12} onPress={() => setShowsNote(true)}>
            <Icon name="info" size={22} color={THEME.text_white} />
          </Touchable>
        </View>
      </ScrollView>
      <InfoSheet
        isVisible={showsNote}
        onClose={() => setShowsNote(false)}
        icon="location-on"
        title="Your delivery address"
        text="Card will be delivered to your current address. Please contact support if you want to change delivery address"
        button="Okay"
      />
    </Screen>
  );
}

/**
 * The text takes the width that the icon leaves, so long terms wrap beside the icon and not below
 * it.
 */
const BulletPoint = ({ text }: { text: string }) => (
  <View style={styles.point}>
    <Icon name="check-circle" size={20} color={THEME.rewards_yellow} />
    <VynText color="white" textAlign="left" style={[styles.texts, styles.text]}>
      {text}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
  point: { width: SCREEN_WIDTH * 0.8, flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 21 },
  panel: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: 15,
    backgroundColor: '#152127',
  },
});
