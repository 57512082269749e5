/*
 * Shows the warning with the card's benefits and two buttons. "Check Offers" only navigates, while
 * "Keep Card Active" sends the consent through keepCardActive and, if that succeeds, opens a
 * sheet. Closing the sheet also leaves the page, by the same path as the back arrow. `isBusy`
 * covers the time of the request and `isKept` the time of the sheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, PANEL_STYLE, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DormantIllustration } from './DormantIllustration';
import { keepCardActive } from './keepCardActive';

const pageName = 'DormantAccountClose';
/**
 * The texts are used as React keys and must differ from each other.
 */
const benefits = [
  { icon: 'star', text: '5X rewards on top spends' },
  { icon: 'credit-card', text: 'Zero annual fees' },
  { icon: 'location-on', text: '1% Forex charges' },
  { icon: 'redeem', text: 'In-app reward points redemption' },
];

/**
 * Warns the customer that their card will be closed because they don't use it. They can keep the card by paying with it
 * or by pressing "Keep Card Active".
 */
export default function DormantAccountClose() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  // True only while the confirmation is open, not a record of whether the card has been kept.
  const [isKept, setIsKept] = useState(false);

  // Shared by the back arrow, the screen's `onBackPress` and the closing of the sheet, so that
  // they all end at the same place.
  const leave = () => {
    // If a deep link has opened this page, there may be no previous page.
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate('HomeScreen');
    // By React Native's convention for back handlers, true means that the press has been handled,
    // so the default action doesn't follow.
    return true;
  };
  const checkOffers = () => {
    EventLogger.actionEvent({ action: 'checkOffers', pageName });
    navigation.navigate('Offers');
  };
  const keep = () =>
    run(async () => {
      // Logged before the request, so the event counts presses and not successes.
      EventLogger.actionEvent({ action: 'keepCardActive', pageName });
      // The sheet opens only after the request has resolved to true. With false the page stays as
      // it is, and if the request throws, this state isn't changed at all.
      setIsKept(await keepCardActive());
    });
  // The sheet is hidden before leaving. If `leave` goes to HomeScreen and this page stays mounted
  // beneath it, the sheet would otherwise still be open when the customer returns.
  const close = () => {
    setIsKept(false);
    leave();
  };

  // The button widths of 43% and 53% leave a gap of 4%. The illustration is sized by the screen's
  // height, like the band behind it: on a screen 800 high, it is 240 wide in a band of 200. The
  // sheet is rendered all the time, and `isKept` alone controls whether it is visible.
  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      isLoading={isBusy}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <View style={styles.buttons}>
          <VynButton text="Check Offers" {...tinted} width="43%" onPress={checkOffers} />
          <VynButton text="Keep Card Active" width="53%" onPress={keep} />
        </View>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.top}>
          <DormantIllustration width={SCREEN_HEIGHT * 0.3} />
          <BackArrow onPress={leave} icon="arrow-back" color={THEME.text_white} style={styles.back} />
        </View>
        <View style={styles.column}>
          <PageTitle size="l" fontStyle="bold" style={styles.title}>
            Transact now to keep your card active
          </PageTitle>
          <View style={styles.strip}>
            <Icon name="info" size={20} color={THEME.waitlist_blue} />
            <VynText size="xxs" textAlign="left" style={styles.stripText}>
              Your Quorvel will be closed due to non-usage. To avoid cancellation please use your Quorvel or
              provide consent to keep it active.
            </VynText>
          </View>
          <View style={styles.card}>
            {benefits.map(({ icon, text }) => (
              <View key={text} style={styles.benefit}>
                <RoundIcon name={icon} />
                <VynText fontStyle="semiBold" textAlign="left" style={styles.benefitText}>
                  {text}
                </VynText>
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
      <InfoSheet
        isVisible={isKept}
        onClose={close}
        isDone
        title="Your card stays active"
        text="Thank you. You can use your Quorvel card as usual."
        button="Okay"
      />
    </Screen>
  );
}

/**
 * `back` is positioned absolutely, which takes the arrow out of the layout and lets the
 * illustration stay centred in `top`. `stripText` and `benefitText` need `flex: 1` to wrap within
 * the space left by their icons.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.xl },
  top: {
    width: SCREEN_WIDTH,
    height: SCREEN_HEIGHT * 0.25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.tabs_top_primary,
  },
  back: { position: 'absolute', top: DIMENSIONS.SPACING.sm, left: DIMENSIONS.SPACING.r },
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.m, paddingTop: DIMENSIONS.SPACING.l },
  title: { lineHeight: 28 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_light_blue,
  },
  stripText: { flex: 1, lineHeight: 18 },
  card: {
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.m,
    ...PANEL_STYLE,
  },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  benefitText: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
