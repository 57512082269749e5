/*
 * Draws the payment choices as one group of radio buttons: the full amount, then a row of EMI
 * plans. The choice lives in the store as `tenureSelected`, where 0 means full payment and another
 * value is the tenure of the chosen plan. A tap writes it through `select`, and the new value
 * comes back to mark the option and to show the terms. When the terms are laid out, the list
 * scrolls to them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import type { EmiOffer, Instalments } from '../../../../shared/controls/approval/service/Transaction';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { RadioMark } from '../../../../ui/forms/RadioMark';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { ImportantNote } from './ImportantNote';

const MAX_OPTIONS = 3;
/**
 * Room in points that stays above the terms after scrolling, so that the row of plans remains in
 * view.
 */
const PLAN_HEIGHT = 116;

/**
 * A missing or unknown unit becomes an empty string, so the plan then shows only its number.
 */
const units: Record<string, string | undefined> = { M: 'months', D: 'days', Y: 'years' };

/**
 * Takes the first charge that matches both conditions. The result is `undefined` if there are no
 * charges or none matches, and the plan then shows no rate.
 */
const monthlyRate = ({ charges }: Instalments) =>
  charges?.find(({ chargeTypeId, amountType }) => chargeTypeId === -1 && amountType === '%')?.amount;

interface SwiperEMIDetailsProps {
  offer: EmiOffer;
  /**
   * True in low windows, which only have room for one title. The title then also names the EMIs, because the EMI plans
   * may be below the edge.
   */
  isLow: boolean;
}

/**
 * Lets the customer choose between full payment and up to three EMI plans. This component scrolls separately from the
 * sheet, so that the long terms of a plan don't push the buttons off the screen.
 */
export function SwiperEMIDetails({ offer, isLow }: SwiperEMIDetailsProps) {
  // A plan is recognised by its tenure alone, which is also its React key. Tenures in an offer
  // therefore have to differ from each other and from 0.
  const tenureSelected = useSwipeToPay((state) => state.tenureSelected);
  const amount = useSwipeToPay((state) => state.transactionData.amount);
  const select = useSwipeToPay((state) => state.stateChangeTenureSelected);
  // Keeps the order of the offer: of five plans, the first three are shown. A shorter list is used
  // whole.
  const options = offer.instlDetails.slice(0, MAX_OPTIONS);
  // `showTerms` needs the terms to be a direct child of the scroll view, because `onLayout`
  // measures `y` from the parent. Terms at 300 scroll the list to 300 - 116 = 184. The layout
  // event comes when the terms appear or their layout changes, so switching between plans with
  // equally long terms doesn't scroll again.
  const scroll = useRef<ScrollView>(null);
  // Scrolls to the terms of the selected EMI plan, because a small phone doesn't have room for them.
  const showTerms = ({ nativeEvent }: LayoutChangeEvent) =>
    scroll.current?.scrollTo({ y: nativeEvent.layout.y - PLAN_HEIGHT });

  return (
    <ScrollView ref={scroll} style={styles.area} contentContainerStyle={styles.column}>
      <VynText fontStyle="semiBold" textAlign="left">
        {isLow ? 'Pay Full Amount or Convert to EMI' : 'Pay Full Amount'}
      </VynText>
      <Touchable
        role="radio"
        label="Pay Full Amount"
        state={{ checked: !tenureSelected }}
        onPress={() => select(0)}
        style={[styles.option, styles.full, !tenureSelected && styles.selected]}
      >
        <MoneyComp amount={amount} size="l" textColor={tenureSelected ? THEME.text_gray : undefined} />
        <RadioMark isChosen={!tenureSelected} />
      </Touchable>
      {!isLow && (
        <>
          <ORComponent />
          <VynText fontStyle="semiBold" textAlign="left">
            Convert to EMI
          </VynText>
        </>
      )}
      <View style={styles.row}>
        {options.map((item) => (
          <EMITabContainer
            key={item.tenure}
            item={item}
            unit={units[offer.tenureUnit ?? ''] ?? ''}
            isSelected={tenureSelected === item.tenure}
            onPress={() => select(item.tenure)}
          />
        ))}
      </View>
      {tenureSelected ? (
        <View onLayout={showTerms}>
          <ImportantNote noteList={offer.importantTerms} />
        </View>
      ) : null}
    </ScrollView>
  );
}

interface EMITabContainerProps {
  item: Instalments;
  unit: string;
  isSelected: boolean;
  onPress: () => void;
}

function EMITabContainer({ item, unit, isSelected, onPress }: EMITabContainerProps) {
  const rate = monthlyRate(item);
  // Used for the visible text and for the spoken label: 6 with "months" and an instalment of 500
  // is read as "6 months, 500 rupees each".
  const tenure = `${item.tenure} ${unit}`;
  return (
    <Touchable
      role="radio"
      label={`${tenure}, ${item.instalmentAmount} rupees each`}
      state={{ checked: isSelected }}
      onPress={onPress}
      style={[styles.option, styles.plan, isSelected && styles.selected]}
    >
      <VynText size="xxxs" fontStyle="semiBold" color={THEME.text_status_good}>
        {rate ? `@${rate} % p.m` : ' '}
      </VynText>
      <MoneyComp
        amount={item.instalmentAmount}
        size="s"
        textColor={isSelected ? undefined : THEME.text_gray}
      />
      <VynText size="xxs" color={THEME.text_body_main}>
        {tenure}
      </VynText>
      <RadioMark isChosen={isSelected} />
    </Touchable>
  );
}

/**
 * Separates the full payment from the plans. The left line fades in towards "Or" and the right one
 * fades out from it.
 */
function ORComponent() {
  // Appends an alpha of zero to the same grey, as in "#cccccc" to "#cccccc00". The theme colour
  // therefore has to be a six-digit hex value; a colour name or a short hex would give an invalid
  // colour.
  const clear = `${THEME.divider_grey}00`;
  const line = (colors: readonly [string, string]) => (
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.line} />
  );
  return (
    <View style={styles.or}>
      {line([clear, THEME.divider_grey])}
      <VynText color={THEME.text_gray}>Or</VynText>
      {line([THEME.divider_grey, clear])}
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view as high as its content, while it can still shrink when the
 * parent's height is limited. `selected` changes only colours and not the border width, so options
 * don't move when chosen.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'stretch', flexGrow: 0 },
  column: { gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  option: {
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    padding: DIMENSIONS.SPACING.sm,
    alignItems: 'center',
  },
  full: { flexDirection: 'row', justifyContent: 'space-between' },
  plan: { flex: 1, gap: DIMENSIONS.SPACING.xs, paddingHorizontal: DIMENSIONS.SPACING.xs },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_selected },
  or: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  line: { flex: 1, height: 1 },
});
