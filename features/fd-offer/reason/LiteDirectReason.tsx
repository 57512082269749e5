/*
 * Explains in one sentence why a deposit is needed, lists four facts about it and leads on to
 * `FDSelection`. `forReason` checks the route parameters first and then renders `DirectReason`,
 * which requests the price of the minimum deposit and shows a loader until it arrives. The
 * interest rate from that price goes into the facts. `info` connects the two tiles with the sheet:
 * a tile sets the type, and closing the sheet sets it back to null.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { DepositIllustration } from '../../../shared/fd/DepositIllustration';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { BasicFullScreenLoader } from '../../../ui/BasicFullScreenLoader';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { getMoney } from '../../../ui/money/getMoney';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useSmallestPrice } from '../price/useSmallestPrice';
import type { FdReason } from '../routes';
import { Buttons } from './Buttons';
import { forReason, type ReasonProps } from './forReason';
import { InfoModal, type InfoType } from './InfoModal';

/**
 * Serves as route name for `forReason`, as page name in analytics and as page name in error
 * reports.
 */
const pageName = 'LiteDirectReason';

/**
 * The `Record` type makes the compiler demand a text for each `FdReason`, so a new reason can't be
 * added without one.
 */
const reasons: Record<FdReason, string> = {
  metalDeclined: 'Based on our eligibility criteria, you need to create an FD to get your Quorvel ',
  metalNonServiceable: 'Based on your location, you need to create an FD to get your Quorvel',
};
/**
 * The route parameter is a plain string, so it may be something other than an `FdReason`. For
 * example, "X" gets the text of `metalDeclined`. The cast is needed because `in` doesn't narrow a
 * string to the keys of the object.
 */
const textFor = (reason: string) => (reason in reasons ? reasons[reason as FdReason] : reasons.metalDeclined);

function factsOf(interestRate: number | undefined): string[] {
  // `||` also replaces an amount of 0, so the fact never promises a metal card for a deposit of
  // nothing.
  const required = FdDetailsState.config.metalStatus.amountRequiredToUnlock || 50_000;
  // `??` replaces only a missing rate: 7.25 stays 7.25, and undefined becomes 6.5. A 0 would be
  // kept, so the 0 from the response in `reason.test.tsx` must already be undefined when it gets
  // here.
  return [
    'No Credit Score required',
    'Credit limit will be 100% - 150% of FD',
    `Earn ${interestRate ?? 6.5}% interest on FD`,
    `Get Lifetime Free Metal Card with FD of ${getMoney(required, true)} or more`,
  ];
}

/** Explains briefly why the card needs a fixed deposit. `SecuredOffer` is the long version. */
function DirectReason({ reason }: ReasonProps) {
  const navigation = useNavigation();
  const [info, setInfo] = useState<InfoType | null>(null);
  // `offer` is a function, so `offerId` is read when the request is sent, not when the page
  // renders.
  const price = useSmallestPrice({ pageName, offer: () => ({ offerId: FD_OFFER_DATA.offerId }) });

  // Stands before the early return for the loader, so the events don't depend on the price.
  // `loadPage` gets the page that "Continue" opens; change both together.
  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: pageName });
    analytics.event('Page_LiteDirectReason', { reason });
    loadPage('FDSelection');
  });

  // The price is undefined until the response arrives, and stays so if the request fails.
  // `useFdPrices` then opens the error page, except after an expired session.
  if (!price) return <BasicFullScreenLoader />;
  return (
    <Screen
      navigation={navigation}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Continue" onPress={() => navigation.navigate('FDSelection')} />}
    >
      <CommonHeader
        text="Create an FD"
        onBackPress={navigation.goBack}
        backgroundColor={THEME.bg_primary_background}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <DepositIllustration />
        <View style={styles.reason}>
          <VynText fontStyle="semiBold" style={styles.line}>
            {textFor(reason)}
          </VynText>
        </View>
        <View style={styles.facts}>
          {factsOf(price.interestRate).map((fact) => (
            <View key={fact} style={styles.fact}>
              <Icon name="check-circle" size={20} color={THEME.state_success} />
              <VynText textAlign="left" style={styles.text}>
                {fact}
              </VynText>
            </View>
          ))}
        </View>
        <Buttons open={setInfo} />
      </ScrollView>
      <InfoModal type={info} isVisible={info !== null} closeModal={() => setInfo(null)} />
    </Screen>
  );
}

/**
 * `DirectReason` isn't exported, so the page can't be rendered without the checks of `forReason`.
 */
const LiteDirectReason = forReason(pageName, DirectReason);
export default LiteDirectReason;

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  reason: {
    alignSelf: 'stretch',
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_blue_tint,
  },
  line: { lineHeight: 21 },
  facts: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.sm },
  fact: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  text: { flex: 1, lineHeight: 20 },
});
