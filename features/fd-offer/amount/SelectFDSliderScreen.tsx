/*
 * Shows a slider for the deposit amount and previews the credit limit and yearly interest from
 * constants, without asking the backend for a price. Moving the slider updates `amount`, from
 * which both previews are calculated again on each render. The button passes the amount to
 * `useConfirmFd`, and after that the page continues to `LiteOfferScreen2`. A short timer keeps the
 * page in its loading state at first.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { analytics } from '../../../platform/analytics';
import { shell } from '../../../platform/shell';
import { DepositIllustration } from '../../../shared/fd/DepositIllustration';
import { getCreditLimit, limitText } from '../../../shared/fd/depositFigures';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { HorizontalSlider } from '../../../ui/forms/HorizontalSlider';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { needsCardHoldersOffer } from '../neededOffer';
import { cardHoldersOffer } from '../price/PricedOffer';
import { useConfirmFd } from '../price/useConfirmFd';

/**
 * Credit limit per rupee of deposit in the preview. The initial 55,000 gives 60,500.
 */
const MULTIPLIER = 1.1;
/**
 * Interest in percent per year. 55,000 * 6.5 / 100 gives 3,575, which the page shows as the return
 * for one year.
 */
const RATE = 6.5;
/**
 * Leaves 40 on each side of the centred column. The slider gets the same width as a number, so
 * both must change together.
 */
const WIDTH = SCREEN_WIDTH - 80;
/**
 * Milliseconds for which the page shows its loading state. A test that looks for the slider has to
 * wait longer than this.
 */
const LOADING_MS = 1000;

/**
 * Lets the applicant choose the deposit with a slider. The credit limit and the interest are only a preview at fixed
 * rates. The backend returns the final values.
 */
function FdSlider() {
  const navigation = useNavigation();
  // The initial amount has to lie on a step of the slider. The steps run from 5,000 to 100,000 in
  // units of 5,000, and 55,000 is one of them. One step up gives 60,000.
  const [amount, setAmount] = useState(55_000);
  // Only the timer below ends this state. It doesn't wait for a request.
  const [isLoading, setIsLoading] = useState(true);
  useFocusedTimeout(LOADING_MS, () => setIsLoading(false));
  // `isBusy` also feeds the page's loading state below, so the applicant sees that the
  // confirmation is running.
  const { isBusy, confirm } = useConfirmFd({
    pageName: 'SelectFDSliderScreen',
    offer: cardHoldersOffer,
    goOn: () => navigation.navigate('LiteOfferScreen2'),
  });
  // Records the event before the confirmation starts, so an attempt that fails later is counted
  // too.
  const handleConfirmFDAmountPress = () => {
    analytics.event('Action_ConfirmFd');
    confirm(amount);
  };

  // The slider takes `amount` as its initial value and reports changes through `setAmount`. The
  // previews read the same state, so the limit, the amount and the interest on the page belong
  // together.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => isBusy}
      isLoading={isLoading || isBusy}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Confirm FD Amount" onPress={handleConfirmFDAmountPress} />}
    >
      <CommonHeader
        text="Select your FD Amount"
        onBackPress={navigation.goBack}
        backgroundColor={THEME.bg_primary_background}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <DepositIllustration width={120} />
          <VynText color={THEME.text_body_main}>Your Credit Card Limit</VynText>
          <MoneyComp amount={getCreditLimit({ amount, multiplier: MULTIPLIER })} size="xxl" hideSuperScript />
          <Chip text={`@${limitText(MULTIPLIER)} of FD Amount`} />
        </View>
        <View style={styles.choice}>
          <VynText color={THEME.text_body_main}>Choose FD amount to Invest</VynText>
          <MoneyComp amount={amount} size="xl" hideSuperScript />
          <HorizontalSlider
            label="Choose FD amount to Invest"
            textOf={(value) => getMoney(value, true)}
            min={5000}
            max={100_000}
            step={5000}
            initialValue={amount}
            width={WIDTH}
            onChangeValue={setAmount}
            showStepDashes
            invertDashes
          />
        </View>
        <View style={styles.returns}>
          <VynText size="xs">{`Returns on FD @${RATE}% p.a. are`}</VynText>
          <Chip text={getMoney((amount * RATE) / 100)} />
        </View>
        <BrandAndBankContainer
          bankLogoSize={{ width: 80, height: 40 }}
          brandLogoSize={{ width: 50, height: 40 }}
        />
        {settings.testNumbers.includes(GLOBAL_DATA.mobileNumber) && (
          <VynText size="xxs" color={THEME.text_gray}>
            {`Version ${shell.appVersion()}\nBuild ${shell.appBuild()}`}
          </VynText>
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * Small green label, used for both the multiplier and the yearly interest.
 */
const Chip = ({ text }: { text: string }) => (
  <View style={styles.chip}>
    <VynText size="xxs" fontStyle="bold" color="success">
      {text}
    </VynText>
  </View>
);

/**
 * In addition to the general check for applicants, this page passes a condition of its own, which
 * is about the card holder's offer.
 */
const SelectFDSliderScreen = forApplicants(FdSlider, needsCardHoldersOffer);
export default SelectFDSliderScreen;

/**
 * `page` has the width of the slider, and `choice` adds no padding, so the slider fills the column
 * exactly.
 */
const styles = StyleSheet.create({
  page: { width: WIDTH, alignSelf: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.l },
  card: { ...PANEL_STYLE, alignItems: 'center', gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.r },
  choice: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  returns: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  chip: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_tint_green,
  },
});
