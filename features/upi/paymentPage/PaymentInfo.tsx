/*
 * Shows who is paid and lets the customer edit the amount and the note. `PaymentInfo` chooses
 * between loader, content and nothing, and the container fades the content in once there is room
 * for it. The payee, the amount and the note each read `paymentInfo` from `useUpiPayment`. Edits
 * go straight back to that store, so the text fields hold no text of their own and other readers
 * of the store get the same amount.
 */
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { displayInfo } from '../../../platform/displayInfo';
import { toast } from '../../../platform/toast';
import { getAmountFromStr, getAmText } from '../../../shared/upi/payment/upiAmounts';
import { useUpiPayment } from '../../../shared/upi/useUpiPayment';
import { Icon } from '../../../ui/icons/Icon';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, IS_SMALL_PHONE, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PaymentInfoLoader } from './PaymentInfoLoader';

interface PaymentInfoProps {
  /** Height available for this section. The section is hidden while the height is 0. */
  height?: number;
}

/**
 * Subscribes to a single field, so that typing an amount doesn't render this level again. States
 * other than `LOADING` and `CONTENT` show nothing.
 */
export function PaymentInfo({ height = 0 }: PaymentInfoProps) {
  const infoUiState = useUpiPayment((state) => state.infoUiState);
  if (infoUiState === 'LOADING') return <PaymentInfoLoader />;
  return infoUiState === 'CONTENT' ? <PaymentInfoContainer height={height} /> : null;
}

/** Maximum height of the payee and the amount, so that the selected account below them stays visible. */
const MOST_OF_PAGE = SCREEN_HEIGHT * (IS_SMALL_PHONE ? 0.25 : 0.37);

function PaymentInfoContainer({ height }: Required<PaymentInfoProps>) {
  // At a height of 0 the content is still mounted, only transparent.
  const isShown = height > 0;
  // The ref keeps one animated value across renders. With a new value on each render, the section
  // would jump back to invisible.
  const shown = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    // Runs only when `isShown` flips. A change of the height from 400 to 300 doesn't start the
    // animation again.
    Animated.timing(shown, { toValue, duration: 250, useNativeDriver: displayInfo.nativeDriver }).start();
  }, [shown, isShown]);

  // Moves the section up while it fades in: it starts 15 below its place and is 7.5 below it
  // halfway through.
  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [15, 0] });
  // The column's minimum height is the smallest of three values. With a `height` of 400 on a large
  // phone with a screen of 800, these are 380, 300 and 296, so 296 applies. With a `height` of
  // 200, it is 180.
  return (
    <Animated.View style={[styles.block, { opacity: shown, transform: [{ translateY: rise }] }]}>
      <View style={[styles.column, { minHeight: Math.min(height - 20, 300, MOST_OF_PAGE) }]}>
        <Payee />
        <AmountField />
      </View>
      <NoteField />
    </Animated.View>
  );
}

/**
 * Small phones get no circle with initials. Elsewhere, "fruits" becomes "FRU". The name is
 * converted to upper case before it is cut, because that can lengthen it ("ß" becomes "SS").
 */
function Payee() {
  const info = useUpiPayment((state) => state.paymentInfo);
  return (
    <>
      {!IS_SMALL_PHONE && (
        <View style={styles.initials}>
          <VynText size="l" fontStyle="bold" color="white" numberOfLines={1}>
            {info.logoName?.toUpperCase().slice(0, 3)}
          </VynText>
        </View>
      )}
      <VynText size="r" fontStyle="bold" numberOfLines={3} style={IS_SMALL_PHONE && styles.besideArrow}>
        {`Paying ${info.payingTo}`}
      </VynText>
      <View style={styles.banking}>
        {info.showVerifiedTag && (
          <View role="img" accessibilityLabel="Verified merchant">
            <Icon name="check-circle" size={18} color={THEME.waitlist_blue} />
          </View>
        )}
        <VynText size="xxs" fontStyle="semiBold" numberOfLines={3} style={styles.shrink}>
          {info.bankingNamePrefix}
          <VynText size="xxs" fontStyle="medium">
            {info.bankingName?.toUpperCase()}
          </VynText>
        </VynText>
      </View>
      <VynText fontStyle="medium" color="inactive" numberOfLines={2}>
        {info.upiId}
      </VynText>
    </>
  );
}

/** Completes the paise of a typed amount: "12.5" → "12.50", "12.0" → "12". */
function completed(typed: string): string {
  // Without a point, `paise` is empty and counts as 0, so only the rupees remain. "12.05" keeps
  // its paise, because "05" is greater than 0 as a number and already has two digits.
  const [rupees, paise = ''] = getAmountFromStr(typed).split('.');
  return getAmText(Number(paise) > 0 ? `${rupees}.${paise.padEnd(2, '0')}` : rupees);
}

function AmountField() {
  const { paymentInfo, changePaymentInfo } = useUpiPayment();
  const { amount = '', amountEditable } = paymentInfo;
  const change = (typed: string) => {
    try {
      // An empty text skips `getAmText`, so that the customer can clear the field. If `getAmText`
      // throws, the store isn't changed and the field keeps the previous amount.
      changePaymentInfo({ amount: typed === '' ? '' : getAmText(typed, { before: amount }) });
    } catch (error) {
      toast.show(stringAt('message', error) ?? 'Please enter another amount', 'long');
    }
  };
  // The amount is completed only when the customer submits it. Doing so on each change would turn
  // "12." back into "12", and no paise could be typed.
  return (
    <View style={styles.amount}>
      <VynText size="xxl" fontStyle="bold">
        ₹
      </VynText>
      <TextInput
        accessibilityLabel="Amount"
        autoFocus={amountEditable}
        editable={amountEditable}
        value={amount}
        placeholder="0"
        placeholderTextColor={THEME.text_black}
        returnKeyType="done"
        keyboardType="numeric"
        maxLength={16}
        contextMenuHidden
        onChangeText={change}
        onSubmitEditing={() => amount !== '' && changePaymentInfo({ amount: completed(amount) })}
        style={[styles.amountInput, { width: widthOf(amount || '0') }]}
      />
    </View>
  );
}

/**
 * An editable note goes into the text field even if it is already filled in.
 */
function NoteField() {
  const { paymentInfo, changePaymentInfo } = useUpiPayment();
  const { note = '', noteEditable = false } = paymentInfo;
  // Shows the payee's note as plain text, because a text field would only show the first line.
  if (note && !noteEditable)
    return (
      <View style={styles.note}>
        <VynText size="xs" numberOfLines={3}>
          {note}
        </VynText>
      </View>
    );
  // The limit of 50 characters applies to this field only. A longer note from the payee is shown
  // above, on up to three lines.
  return (
    <TextInput
      accessibilityLabel="Note"
      editable={noteEditable}
      value={note}
      placeholder="Add a note"
      placeholderTextColor={THEME.text_inactive}
      maxLength={50}
      onChangeText={(typed) => changePaymentInfo({ note: typed })}
      style={[styles.note, styles.noteInput]}
    />
  );
}

/**
 * Used for both the font size and the estimated width, which have to scale together. For
 * "1,250.50", with 6 digits and 2 other characters, the width is 0.2 + 3.72 + 0.56 = 4.48 times
 * this size.
 */
const AMOUNT_SIZE = THEME.text_size_36;
/**
 * Estimates the width of the amount, because a text field doesn't grow with its text. Digits are wider than commas and
 * points.
 */
const widthOf = (text: string) =>
  AMOUNT_SIZE * (0.2 + text.replace(/\D/g, '').length * 0.62 + text.replace(/\d/g, '').length * 0.28);

/**
 * `amountInput` stays 32 narrower than the container, which leaves room for the rupee sign beside
 * a long amount.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'center' },
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: DIMENSIONS.SPACING.xs,
  },
  initials: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_black,
  },
  besideArrow: { width: DIMENSIONS.CONTAINER_WIDTH - 80 },
  banking: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  shrink: { flexShrink: 1 },
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  amountInput: {
    maxWidth: DIMENSIONS.CONTAINER_WIDTH - 32,
    padding: 0,
    fontFamily: THEME.text_font_family_bold,
    fontSize: AMOUNT_SIZE,
    color: THEME.text_black,
  },
  note: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 40,
    justifyContent: 'center',
    marginTop: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.featured_card_bg,
  },
  noteInput: {
    textAlign: 'center',
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
    color: THEME.text_black,
  },
});
