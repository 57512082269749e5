/*
 * Shows the approved limit and lets the applicant accept the offer. The limit is observed in the
 * shared `creditOffer` record, while `useLiteAcceptance` provides both the action and the flag
 * that tells whether it is running. That flag puts the screen into its loading state and blocks
 * the way back. Otherwise, going back leads to 'ModifyFD', whatever page came before.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { needsCardHoldersOffer } from '../neededOffer';
import { useLiteAcceptance } from './useLiteAcceptance';

/**
 * One size for both logos, so that brand and bank get equal room. The object stands outside the
 * component, so it stays the same across renders.
 */
const logo = { width: 100, height: 40 };

/** Shows the credit limit for the confirmed deposit, with the button to accept the offer. */
function Congratulations() {
  const navigation = useNavigation();
  // Undefined as long as the record holds no data.
  const limit = creditOffer.useData(({ data }) => data?.approvedOffer);
  const { isAccepting, accept } = useLiteAcceptance();

  useFocusEffect(() => {
    // `LiteOfferScreen` logs the same name for a confirmed deposit, so both pages count as the
    // same step in the analytics.
    analytics.event('Page_LiteOffer2');
    analytics.event('Onboarding_Status', { page: 'LiteOffer2' });
  });
  // Returns true in both cases, which reports the press as handled, so no default back action
  // follows. During the acceptance, a press does nothing, so the applicant can't go to 'ModifyFD'
  // in the middle of it.
  const onBackPress = () => {
    if (!isAccepting) navigation.navigate('ModifyFD');
    return true;
  };

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Congratulations!"
      onBackPress={onBackPress}
      isLoading={isAccepting}
      screenBgColor={THEME.bg_white}
      footer={<VynButton text="Get Quorvel Now" onPress={accept} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Floating>
          <DecisionIllustration subject="card" mark="check" />
        </Floating>
        <View style={styles.caption}>
          <View style={styles.rule} />
          <VynText color={THEME.text_body_main}>Your Approved Limit is</VynText>
          <View style={styles.rule} />
        </View>
        <MoneyComp amount={limit} hideSuperScript size="t36" />
        <BrandAndBankContainer brandLogoSize={logo} bankLogoSize={logo} />
      </ScrollView>
    </ScreenWithHeader>
  );
}

const LiteOfferScreen2 = forApplicants(Congratulations, needsCardHoldersOffer);
export default LiteOfferScreen2;

/**
 * `flexGrow` makes the content at least as tall as the scroll view, so that `justifyContent` can
 * centre it; taller content still scrolls. The two rules share the width left beside the caption
 * equally.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.m,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  caption: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  rule: { flex: 1, height: 1, backgroundColor: THEME.divider_grey },
});
