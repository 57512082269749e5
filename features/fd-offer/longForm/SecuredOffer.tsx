/*
 * Renders the long explanation of why the card needs a fixed deposit and decides which page comes
 * next. forReason wraps LongReason into the exported page and supplies its props; the cohort among
 * them selects the texts, which are handed down to the section components. The bank splits the
 * flow: applicants of SBM skip the price request and never go to FDSelection, while for others the
 * page stays in its loading state until useSmallestPrice returns a price. Both paths make a detour
 * to AddressSelect if the address may be changed.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { AnimatingQuorvel } from '../../../shared/decision/offer/AnimatingQuorvel';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { approvedOffer } from '../price/PricedOffer';
import { useSmallestPrice } from '../price/useSmallestPrice';
import { forReason, type ReasonProps } from '../reason/forReason';
import { BrandOffers } from './BrandOffers';
import { Entrance } from './Entrance';
import { FdReasonComponent } from './FdReasonComponent';
import { HowToGetQvComponent } from './HowToGetQvComponent';
import { cohortOf } from './LongFormCohortData';
import { OfferCards } from './OfferCards';
import { WhyFDComponent } from './WhyFDComponent';

const pageName = 'SecuredOffer';
/**
 * Brand logo and bank logo share this size, so that they look equally important side by side.
 */
const logo = { width: 90, height: 30 };

/**
 * Explains in detail why the card needs a fixed deposit, and which advantages the deposit has. `LiteDirectReason` is
 * the short version.
 */
function LongReason({ reason, cohortType: givenCohort, addressChangeAllowed, data }: ReasonProps) {
  const navigation = useNavigation();
  // Decides three things below that have to agree: whether a price is requested, whether the page
  // waits for it, and where the button leads.
  const isSbm = GLOBAL_DATA.bankCode === PRODUCT_CONSTANTS.banks.SBM;
  // Doesn't load the credit limit for applicants of the bank SBM, because they choose the deposit on the bank's own web
  // pages.
  const price = useSmallestPrice({ pageName, offer: approvedOffer, isWanted: !isSbm });
  // A missing cohort is treated as 'C' throughout the page. That also picks the closing sentence
  // for 'C' and passes HowToGetQV on, which other cohorts don't get.
  const cohortType = givenCohort ?? 'C';
  const cohort = cohortOf(cohortType);
  const { isReasonPresent } = cohort.Reason;

  // Logs the cohort as it was given, so a missing one is reported as undefined and not as the
  // fallback 'C'. It is separate from the focus effect because it depends on the cohort and not on
  // the page being visible.
  useEffect(
    () => EventLogger.pageEvent({ pageName: 'SecuredOfferLongForm', cohort: givenCohort }),
    [givenCohort],
  );
  // Reports the visit to three services whenever the page gets the focus, so returning from a
  // later page counts again. FDSelection is requested here only for banks whose applicants can
  // reach it from goOn.
  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName, reason });
    analytics.event('Onboarding_Status', { page: pageName });
    attribution.event(`af_final_offer_${GLOBAL_DATA.bankCode}`);
    if (!isSbm) loadPage('FDSelection');
  });

  // For SBM, the session flags are set before navigating, so that the next page already finds
  // them. Only an explicit true opens AddressSelect; undefined counts as not allowed. FDSelection
  // starts with the minimum deposit, which is read at the moment of the press and not when the
  // page was rendered.
  const goOn = () => {
    if (isSbm) {
      Object.assign(GLOBAL_DATA, { eligible: true, isInFlow: false });
      navigation.navigate(addressChangeAllowed === true ? 'AddressSelect' : 'StatusScreen');
    } else if (addressChangeAllowed === true) navigation.navigate('AddressSelect');
    else navigation.navigate('FDSelection', { fdAmount: FdDetailsState.config.onboarding.FD_MINIMUM });
  };

  // The loading state must exclude SBM: no price is requested there, so waiting for one would
  // never end.
  return (
    <Screen
      navigation={navigation}
      isLoading={!isSbm && !price}
      barStyle="light-content"
      statusBgColor={THEME.bg_black}
      footer={
        <Entrance from={100} duration={1000} style={styles.footer}>
          <VynButton text="Continue" onPress={goOn} />
          <ContinueUPI />
        </Entrance>
      }
    >
      <ScrollView bounces={false}>
        <View style={styles.band}>
          <VynText size="xl" fontStyle="bold" color="white" accessibilityRole="header">
            {cohort.header}
          </VynText>
          <VynText size="s" color="white">
            {cohort.subHeader}
          </VynText>
          <View style={styles.card}>
            <AnimatingQuorvel />
          </View>
        </View>
        <Entrance from={SCREEN_HEIGHT / 2} duration={500} style={styles.column}>
          {isReasonPresent && <FdReasonComponent cohortType={cohortType} />}
          <HowToGetQvComponent
            isReasonPresent={isReasonPresent}
            textObj={cohortType === 'C' ? cohort.HowToGetQV : undefined}
            data={data}
          />
          <WhyFDComponent whyFd={cohort.WhyFd} />
          <OfferCards />
          <BrandOffers />
          <DashedLine style={styles.rule} />
          <View style={styles.info}>
            <Icon name="group" size={20} color={THEME.waitlist_blue} />
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.text}>
              {cohortType === 'C'
                ? 'Millions of people in India use FD based credit cards. Join the family'
                : 'Millions of people in India use FD based credit cards to build their credit score.'}
            </VynText>
          </View>
          <BrandAndBankContainer brandLogoSize={logo} bankLogoSize={logo} />
        </Entrance>
      </ScrollView>
    </Screen>
  );
}

/**
 * LongReason isn't exported itself, because it relies on forReason for its props. The page name
 * passed here is the same one that the events and the price request use.
 */
const SecuredOffer = forReason(pageName, LongReason);
export default SecuredOffer;

/**
 * Sizes follow the screen. On a screen 400 wide and 800 high, the card area is 400 by 272, and the
 * dashed line and info row are 320 wide.
 */
const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    paddingBottom: 60,
    backgroundColor: THEME.tabs_top_primary,
  },
  card: { width: SCREEN_WIDTH, height: SCREEN_HEIGHT * 0.34 },
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.xl },
  rule: { width: SCREEN_WIDTH * 0.8, opacity: 0.6 },
  info: {
    width: SCREEN_WIDTH * 0.8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  text: { flex: 1, lineHeight: 18 },
  footer: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
