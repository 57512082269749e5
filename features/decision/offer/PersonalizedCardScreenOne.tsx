import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired, useSessionExpiry } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { limitOf } from '../../../shared/decision/limitOf';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { CARD, DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { acceptCreditOffer } from '../acceptCreditOffer';
import { offerApi } from '../offerApi';
import { AnimatingQuorvel } from './AnimatingQuorvel';
import { MigrationCheckBox, migrationTerms } from './MigrationCheckBox';
import { TwoButtonContainer } from './TwoButtonContainer';

const benefits: readonly { key: string; icon: IconName; text: string; subText2: string }[] = [
  {
    key: 'fees',
    icon: 'credit-card',
    text: 'No membership fees',
    subText2: 'You pay for what you buy and for nothing else.',
  },
  {
    key: 'emi',
    icon: 'insert-chart',
    text: 'Pay in parts',
    subText2: 'Convert spends to EMI and manage them all in the app.',
  },
  {
    key: 'rewards',
    icon: 'redeem',
    text: 'Points that never expire',
    subText2: '5X on the categories that you use most.',
  },
  {
    key: 'safety',
    icon: 'lock',
    text: 'Your own limits',
    subText2: 'Lock the card at once and unlock it just as fast.',
  },
];

/** The bank's offer to whom it has just made a card holder. */
export default function PersonalizedCardScreenOne() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const [limit, setLimit] = useState<number>();
  const { isBusy, run } = useTask();
  const [hasAgreed, setHasAgreed] = useState(false);

  useEffect(() => {
    analytics.event('Page_Offer');
    analytics.event('Onboarding_Status', { page: 'Offer' });
    postHogCapture.screen({ pageName: 'Page_Offer' });
  }, []);

  useFocusEffect(() => {
    let isInFront = true;
    const getCreditOffer = async () => {
      const { cardHolderToken } = GLOBAL_DATA;
      const offer = cardHolderToken
        ? await offerApi.gethardOfferDetails({ cardholerToken: cardHolderToken })
        : null;
      if (!isInFront || useSessionExpiry.getState().isExpired) return;
      const approved = limitOf(offer, 'offer.approvedOffer');
      setLimit(approved);
      if (approved === undefined) navigation.navigate('ErrorScreen');
    };
    if (authSession.sessionId) getCreditOffer();
    else showSessionExpired();
    return () => {
      isInFront = false;
    };
  });

  const accept = () =>
    run(async () => {
      if (await acceptCreditOffer()) return () => navigation.navigate('StatusScreen');
    });

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={isBusy || limit === undefined}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <AnimatingQuorvel />
        </View>
        <View style={styles.limit}>
          <VynText color={THEME.text_body_main}>Your credit limit</VynText>
          <MoneyComp amount={limit} hideSuperScript size="t36" />
        </View>
        {benefits.slice(0, 4).map(({ key, icon, text, subText2 }) => (
          <View key={key} style={styles.benefit}>
            <RoundIcon name={icon} size={48} />
            <View style={styles.texts}>
              <View style={styles.tag}>
                <VynText size="xxxs" fontStyle="semiBold" color="primary">
                  Benefits
                </VynText>
              </View>
              <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
                {text}
              </VynText>
              <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
                {subText2}
              </VynText>
            </View>
          </View>
        ))}
        <BrandAndBankFooter />
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: DIMENSIONS.SPACING.r + bottom }]}>
        <MigrationCheckBox isChecked={hasAgreed} setChecked={setHasAgreed} />
        <TwoButtonContainer
          padding={DIMENSIONS.SPACING.sm}
          disabled={hasAgreed || !migrationTerms()}
          onPress={accept}
          primaryText="Get Quorvel Now"
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  card: { width: SCREEN_WIDTH, alignSelf: 'center', height: SCREEN_HEIGHT * 0.3 },
  limit: { alignItems: 'center', marginBottom: DIMENSIONS.SPACING.s },
  benefit: { ...CARD, flexDirection: 'row', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 8,
    backgroundColor: THEME.bg_blue_tint,
  },
  foot: { backgroundColor: THEME.bg_white },
});
