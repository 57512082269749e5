/*
 * Formats an amount while it is typed and calculates the EMIs for it. The typed text is the only
 * state kept here: the digits for the request and for PlanCard are derived from it on each render,
 * while the plans and the loading state belong to useInstalments. Each edit drops the plans before
 * the new text is stored, so that they aren't shown beside an amount they weren't calculated for.
 * Calculate is hidden once there are plans, and an edit brings it back.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { handleAmountWithCommasAndCurrency, wholeRupeesOf } from '../../../core/helpers/money';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { EMI_SOURCE } from '../../../core/records/EMI_SOURCE';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { useInstalments } from '../../../shared/emi/conversion/useInstalments';
import { PlanCard } from '../../../shared/emi/costs/PlanCard';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Calculates the EMIs for an amount, without converting anything. */
export default function EmiCalculator() {
  const navigation = useNavigation();
  // The same object goes to PlanCard, so the button and the card see the same calculation.
  const instalments = useInstalments();
  /** Formatted amount, such as "₹ 5,000". Null until the customer types something. */
  const [amountEntered, setAmountEntered] = useState<string | null>(null);
  useFocusEffect(() => analytics.event('Page_EmiCalculator'));

  // Derived rather than stored, so that it can't differ from the text in the field: "₹
  // 1,23,456.00" gives "123456".
  const digits = wholeRupeesOf(amountEntered ?? '');
  // Runs for each change of the text, even one that leaves the same whole rupees, so a new
  // calculation is needed after it. The formatter gets the earlier text along with the new one.
  const processText = (typed: string) => {
    instalments.drop();
    setAmountEntered(handleAmountWithCommasAndCurrency(typed, amountEntered ?? ''));
  };
  // The button and the keyboard's done key both lead here, so the amount is checked here and not
  // by disabling the button.
  const calculateButtonClick = async () => {
    analytics.event('Action_ECCalculate', { amount: amountEntered });
    if (amountEntered === null) return toast.show('Please enter an amount', 'long');
    // Written as a negation so that NaN is refused as well, which `Number(digits) < 1` would let
    // through. "₹ 0" gives 0 and ends here; "₹ 1" is the smallest amount that passes.
    if (!(Number(digits) >= 1)) return toast.show('Please enter an amount of at least ₹ 1', 'long');
    // Comes after the checks, so the keyboard stays open while the amount still has to be
    // corrected.
    Keyboard.dismiss();
    // Plans arrive through instalments and are drawn by PlanCard; what comes back here is a reason
    // to show if there is one.
    const { reason } = await instalments.calculate({ amount: digits, src: EMI_SOURCE.calc });
    if (reason) toast.show(reason, 'long');
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <VynText color={THEME.text_body_main}>What amount do you want to convert to EMIs?</VynText>
          <TextInput
            aria-label="Amount"
            value={amountEntered ?? ''}
            onChangeText={processText}
            onSubmitEditing={calculateButtonClick}
            keyboardType="number-pad"
            returnKeyType="done"
            placeholder="₹ 0"
            maxLength={14}
            style={styles.amount}
          />
          {!instalments.emi && (
            <VynButton
              text="Calculate"
              type={instalments.isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
              width="100%"
              onPress={calculateButtonClick}
            />
          )}
        </View>
        <PlanCard amount={Number(digits)} instalments={instalments} />
        <View style={styles.banners}>
          <BannerComponent screenName="EmiOffersDashboard" navigation={navigation} />
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * The negative margin lets the banners reach beyond the centred page: with a container of 360 and
 * a screen of 400, it is -20 on each side.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.m,
  },
  // The banners are as wide as the screen.
  banners: { marginHorizontal: (DIMENSIONS.CONTAINER_WIDTH - SCREEN_WIDTH) / 2 },
  card: { gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  amount: {
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderBottomWidth: 2,
    borderBottomColor: THEME.waitlist_blue,
    textAlign: 'center',
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_xxxl,
    color: THEME.text_black,
  },
});
