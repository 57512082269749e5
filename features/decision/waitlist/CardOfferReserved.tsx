/*
 * Offers a place on the waitlist and shows the applicant's credit limit if one is known. The
 * button calls reserveCard, and a successful reservation is stored in state, which puts
 * SuccessAnimation over the page. When the animation ends, the page removes it and opens
 * DirectCardReserved with the original route data plus the reservation number. A failed
 * reservation leaves the page as it was, so the applicant can press the button again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { OnboardingButton } from '../../../shared/application/OnboardingButton';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { limitOf } from '../../../shared/decision/limitOf';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BulletPoint } from '../BulletPoint';
import { reserveCard } from './reserveCard';
import { SuccessAnimation } from './SuccessAnimation';

/** Page for applicants who must wait for a card. They can join the waitlist by reserving a card. */
export default function CardOfferReserved() {
  const navigation = useNavigation();
  const data = useParams('CardOfferReserved')?.data;
  const { isBusy, run } = useTask();
  // Has three meanings: undefined means that there is no success message to show, null means that
  // the card is reserved but the response had no number, and a string is the number itself.
  const [preBookingId, setPreBookingId] = useState<string | null>();
  // Without this value the whole limit block is left out. The range below it needs both bounds, so
  // a missing or zero bound leaves just the single amount.
  const limit = limitOf(data);
  const [minCreditLimit, maxCreditLimit] = [limitOf(data, 'minCreditLimit'), limitOf(data, 'maxCreditLimit')];

  useFocusEffect(() => analytics.event('Page_CardOfferReserved'));

  const onButtonPress = () =>
    run(async () => {
      const reservation = await reserveCard();
      // Tests the reservation and not its number, because a reservation whose preBookingId is null
      // is a success too.
      if (reservation) setPreBookingId(reservation.preBookingId);
    });
  // Resetting the state unmounts the animation, but this function still holds the value from its
  // own render. With the number "A1", the next page receives "A1" although the state is already
  // undefined.
  const goOn = () => {
    setPreBookingId(undefined);
    navigation.whenFocused(() =>
      navigation.navigate('DirectCardReserved', { data: { ...data, preBookingId } }),
    );
  };

  // The success message is the last child, so that it covers the content. The button is disabled
  // while a reservation is running, which prevents a second press from starting another.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      screenBgColor={THEME.bg_black}
      footer={
        <OnboardingButton
          text="Reserve my card"
          onPress={onButtonPress}
          loading={isBusy}
          disabled={isBusy}
          width={DIMENSIONS.CONTAINER_WIDTH}
          height={48}
          font="semiBold"
          borderRadius={DIMENSIONS.BORDER_RADIUS_1}
          shadow={false}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Floating>
          <DecisionIllustration subject="card" width={SCREEN_WIDTH * 0.65} />
        </Floating>
        <PageTitle size="xl" fontStyle="bold" color="white" style={styles.title}>
          Reserve your metal card
        </PageTitle>
        {limit !== undefined && (
          <View style={styles.limit}>
            <VynText color="white">Your credit limit</VynText>
            <MoneyComp amount={limit} hideSuperScript size="t36" textColor={THEME.text_white} />
            {minCreditLimit && maxCreditLimit ? (
              <VynText size="xxs" color="white">
                {`between ${getMoney(minCreditLimit, true)} and ${getMoney(maxCreditLimit, true)}`}
              </VynText>
            ) : null}
          </View>
        )}
        <View style={styles.points}>
          <BulletPoint text="More people get cards every month" />
          <BulletPoint text="It is free to reserve a card" />
          <BulletPoint text="We’ll tell you when it’s your turn" />
        </View>
      </ScrollView>
      {preBookingId !== undefined && <SuccessAnimation onEnd={goOn} />}
    </Screen>
  );
}

/**
 * In the page style, flexGrow lets short content fill the height and be centred, while longer
 * content can still scroll.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { width: DIMENSIONS.CONTAINER_WIDTH },
  limit: { minHeight: 96, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  points: { maxWidth: DIMENSIONS.CONTAINER_WIDTH },
});
