/*
 * Shows the amount from `creditOffer` together with the limit, interest and tenure that
 * `useFdPrices` fetches for it. Both buttons go through `onceAccepted`, so neither continuing nor
 * changing the amount works before the terms are accepted. Continue confirms the amount through
 * `useConfirmFd`, which moves on to `LiteOfferScreen2`, while the other button opens `ModifyFD`.
 * If the amount in `creditOffer` changes in the meantime, the page loads the new figures and the
 * applicant has to press Continue again.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { DepositIllustration } from '../../../shared/fd/DepositIllustration';
import { getTenure, interestText } from '../../../shared/fd/depositFigures';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { useShake } from '../../../ui/useShake';
import { VynText } from '../../../ui/VynText';
import { LiteConsent } from '../acceptance/LiteConsent';
import { needsCardHoldersOffer } from '../neededOffer';
import { cardHoldersOffer } from '../price/PricedOffer';
import { useConfirmFd } from '../price/useConfirmFd';
import { useFdPrices } from '../price/useFdPrices';

const pageName = 'ConfirmFD';

/** Asks the applicant to confirm the deposit that the bank proposes. The applicant can also choose another amount. */
function Confirmation() {
  const navigation = useNavigation();
  // The amount is read from the shared offer and not copied into state, so a change made elsewhere
  // shows up here. A missing amount becomes 0, which gives the lookups below a number to work
  // with.
  const fdAmount = creditOffer.useData(({ data }) => data?.fdAmount) ?? 0;
  const [conditionsAccepted, setConditionsAccepted] = useState(false);
  // A counter and not a flag, because every refused press has to change the value: 0, 1, 2 and so
  // on. A flag would stay true after the first refusal, and `useShake` couldn't notice the second.
  const [refusals, setRefusals] = useState(0);
  const shaking = useShake(refusals);
  const { prices, priceOf } = useFdPrices({ pageName, offer: cardHoldersOffer });
  const { isBusy, confirm } = useConfirmFd({
    pageName,
    offer: cardHoldersOffer,
    goOn: () => navigation.navigate('LiteOfferScreen2'),
  });

  useFocusEffect(() => {
    analytics.event('Page_ConfirmFd');
    analytics.event('Onboarding_Status', { page: 'ConfirmFd' });
    // Covers the return from `ModifyFD` with the same amount, for which the effect below doesn't
    // run again.
    priceOf(fdAmount);
  });
  // Fetches the credit limit and interest again if `fdAmount` changes while this page is open. This happens if the app
  // finds out late that another amount was confirmed.
  useEffect(() => void priceOf(fdAmount), [fdAmount]);

  // Prices are looked up by amount. If the amount changes to 10,000, there may be no entry for it
  // yet, and the page goes back to loading instead of showing the old limit beside the new amount.
  const price = prices[fdAmount];
  const { interestRate, tenureYears: tenure, autoRenewal, creditLimit } = price ?? {};
  /** Runs `goOn` only if the applicant has accepted the terms. Otherwise, the checkbox shakes. */
  const onceAccepted = (goOn: () => void) => () =>
    conditionsAccepted ? goOn() : setRefusals((times) => times + 1);
  // Changing the amount also needs the accepted terms, since the button wraps this function in
  // `onceAccepted`.
  const modify = () => {
    analytics.event('Action_ModifyLimit');
    navigation.navigate('ModifyFD');
  };
  const goOn = () => {
    analytics.event('Action_ConfirmFdContinue');
    confirm(fdAmount);
  };

  // A figure that is missing or 0 stays falsy and is left out of the list below. `autoRenewal` is
  // compared with undefined because false is a real answer that has to appear as "No".
  const facts = [
    ['Credit Limit', creditLimit && getMoney(creditLimit, true)],
    ['Interest', interestRate && interestText(interestRate)],
    ['Tenure', tenure && getTenure(tenure)],
    ['Auto-renewal', autoRenewal === undefined ? undefined : autoRenewal ? 'Yes' : 'No'],
  ] as const;
  // `onBackPress` returns true without doing anything, which blocks the back button, and the
  // header hides its arrow to match. The page counts as loading until there is a price, so that
  // the applicant sees the terms of the deposit before confirming it.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={!price || isBusy}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <Animated.View style={shaking}>
            <LiteConsent isChecked={conditionsAccepted} onChecked={setConditionsAccepted} />
          </Animated.View>
          <VynButton text="Continue" onPress={onceAccepted(goOn)} />
          <VynButton text="Change the amount" {...tinted} onPress={onceAccepted(modify)} />
        </>
      }
    >
      <CommonHeader
        text="Confirm your FD"
        subText="The bank keeps this amount as security for your card"
        showBack={false}
        backgroundColor={THEME.bg_primary_background}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <DepositIllustration width={180} />
        <View style={styles.amount}>
          <MoneyComp amount={fdAmount} size="t36" hideSuperScript />
          <VynText size="xxs" color={THEME.text_body_main}>
            This money stays yours and earns interest.
          </VynText>
        </View>
        <View style={styles.facts}>
          {facts.map(([label, value]) =>
            value ? (
              <View key={label} style={styles.fact}>
                <VynText size="xxs" color={THEME.text_body_main}>
                  {label}
                </VynText>
                <VynText size="m" fontStyle="bold" color="primary" numberOfLines={1} adjustsFontSizeToFit>
                  {value}
                </VynText>
              </View>
            ) : null,
          )}
        </View>
        <BrandAndBankContainer
          bankLogoSize={{ width: 80, height: 40 }}
          brandLogoSize={{ width: 50, height: 40 }}
        />
      </ScrollView>
    </Screen>
  );
}

const ConfirmFD = forApplicants(Confirmation, needsCardHoldersOffer);
export default ConfirmFD;

/**
 * `as const` keeps 'center' as a literal type. As a plain string it wouldn't fit the style types
 * when spread below.
 */
const box = {
  ...PANEL_STYLE,
  alignItems: 'center',
  gap: DIMENSIONS.SPACING.xs,
  padding: DIMENSIONS.SPACING.r,
} as const;
/**
 * A basis of 40% puts two facts in a row, since a third would need 120%. With `flexGrow`, they
 * fill the width: four facts make two rows of two, and with three facts the last one takes a whole
 * row.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  amount: { ...box, alignSelf: 'stretch' },
  facts: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.sm },
  fact: { ...box, flexGrow: 1, flexBasis: '40%', paddingVertical: DIMENSIONS.SPACING.sm },
});
