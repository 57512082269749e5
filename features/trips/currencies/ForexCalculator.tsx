/*
 * Combines three hooks that share one currency pair: one holds the typed amount and its error, one
 * converts the amount for display, and one works out the saving when the customer presses the
 * button. The saving opens its own modal as soon as it isn't null, and closing that modal goes
 * back through the hook. The rate explanation is a separate modal with local state.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import { AmountField } from './AmountField';
import { ConversionInfoModal } from './ConversionInfoModal';
import { ConvertedAmount } from './ConvertedAmount';
import { CurrencyButton } from './CurrencyButton';
import { forexCountries } from './countries';
import { ForexSavedModal } from './ForexSavedModal';
import { SwitchButton } from './SwitchButton';
import { useConversion } from './useConversion';
import { useCurrencyPair } from './useCurrencyPair';
import { useForexSaving } from './useForexSaving';
import { showInvalidAmount, useTypedAmount } from './useTypedAmount';
import { worthText } from './worthText';

/**
 * Page that converts an amount between rupees and another currency, and shows the foreign exchange fees that the
 * customer saves with this card.
 */
export default function ForexCalculator() {
  const pageName = useRoute().name;
  // `foreign` names the currency that isn't the rupee, whichever side it is on. The rate line uses
  // it instead of `base`, so it still reads as rupees for one foreign unit after the customer
  // switches sides.
  const { base, result, foreign, changeBase, changeResult, switchSides } = useCurrencyPair();
  // `typed` is the raw text in the field, while `amount` is the value that the hook releases for
  // conversion. The field has to show `typed`, or it wouldn't follow the keyboard.
  const { typed, setTyped, settle, amount, error: amountError } = useTypedAmount('1000');
  // Shared by the conversion and the saving, so both use the same direction. With rupees on top
  // and dollars below, it is from INR to USD.
  const sides = { from: base.code, to: result.code };
  // The page has a single line for errors, and an error in the amount takes precedence there over
  // `error` from this hook. The rate line appears only while there is a conversion.
  const { conversion, error, retry } = useConversion({ amount, ...sides });
  // This hook gets the raw text, unlike the conversion above. While `isLoading` is true, the
  // footer button changes to its loading type.
  const { saving, isLoading, calculate, close } = useForexSaving({ amount: typed, ...sides });
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Preloads the list of countries, which the customer needs to choose another currency.
  useEffect(() => void forexCountries.fetchIfNeeded(), []);

  // Runs on each press of the footer button. The keyboard closes and the action is logged even if
  // the amount is refused, so the log counts presses and not finished calculations.
  const pressCalculate = () => {
    // Use the returned value for the calculation. `amount` and `typed` in this function still
    // belong to the last render, even if settling changes the state.
    const asked = settle();
    // A refused amount starts no calculation. An empty field gets its message from
    // `showInvalidAmount`; for other refused text, the page relies on `amountError`.
    if (asked) calculate({ amount: asked, ...sides });
    else if (typed === '') showInvalidAmount();
    Keyboard.dismiss();
    logTripAction(pageName, 'CalculateForex');
  };
  return (
    <TripPage
      title="Forex calculator"
      footer={
        <VynButton
          text="Calculate savings"
          type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={pressCalculate}
        />
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <Label text="From" />
          <View style={styles.row}>
            <CurrencyButton currency={base} onPress={changeBase} style={styles.currency} />
            <AmountField
              label={`Amount in ${base.code}`}
              isWrong={Boolean(amountError)}
              value={typed}
              onChangeText={setTyped}
              style={styles.amount}
            />
          </View>
        </View>
        <SwitchButton onPress={switchSides} />
        <View style={styles.card}>
          <Label text="To" />
          <View style={[styles.row, styles.wrapping]}>
            <CurrencyButton currency={result} onPress={changeResult} style={styles.currency} />
            <View style={styles.converted}>
              <ConvertedAmount amount={conversion?.converted} heardIn={result.code} />
            </View>
          </View>
        </View>
        {amountError || error ? (
          <AnnouncedText color="error" style={styles.text}>
            {amountError ?? error}
          </AnnouncedText>
        ) : null}
        {retry && <UnderlineButton text="Retry" fontStyle="bold" onPress={retry} />}
        {conversion && (
          <VynText color={THEME.text_body_main}>
            {foreign.code} 1 = ₹ {worthText(conversion.rate)}
          </VynText>
        )}
        <UnderlineButton text="About these rates" onPress={() => setIsInfoOpen(true)} />
      </ScrollView>
      <ConversionInfoModal showConversionInfoModal={isInfoOpen} setShowConversionInfoModal={setIsInfoOpen} />
      <ForexSavedModal showForexSaved={saving !== null} setshowForexSaved={close} forexData={saving} />
    </TripPage>
  );
}

const Label = ({ text }: { text: string }) => (
  <VynText size="xxs" color="inactive" textAlign="left">
    {text}
  </VynText>
);

/**
 * In `amount`, `minWidth: 0` lets the field shrink to the space beside the currency button,
 * because browsers otherwise keep text inputs at their own default width.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  card: { gap: DIMENSIONS.SPACING.s, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  currency: { backgroundColor: THEME.bg_grey_bottom },
  amount: {
    flex: 1,
    minWidth: 0,
    height: 48,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    // `borderBottomColor` would hide the line on iPhones, which draw dashes only if all sides have one colour.
    borderColor: THEME.text_gray,
    textAlign: 'right',
    fontFamily: THEME.text_font_family_bold,
    fontSize: THEME.text_size_l,
    color: THEME.text_black,
  },
  // Long amounts wrap to the line below the currency.
  wrapping: { flexWrap: 'wrap' },
  converted: { flexGrow: 1, alignItems: 'flex-end' },
  text: { lineHeight: 21 },
});
