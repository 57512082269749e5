/*
 * Draws card data that it reads from the `useWebRedirection` store and keeps no state of its own.
 * The flags of the store decide which values can be copied and which buttons appear. A press on a
 * button calls a toggle of the store, and the result comes back as new store state. A press on a
 * value goes through `copy`, which asks for permission before it touches the clipboard.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { toast } from '../../platform/toast';
import { copyCardDetail, mayCopyCardNumber } from '../../shared/home/copyCardDetail';
import { Touchable } from '../../ui/buttons/Touchable';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { useWebRedirection } from './useWebRedirection';

function copy(name: string, text: string): void {
  if (!mayCopyCardNumber()) return;
  // The toast waits until copying has succeeded. If copying fails, the empty handler ignores the
  // error and no toast claims success.
  copyCardDetail(text).then(
    () => toast.show(`${name} copied`, 'long'),
    () => {},
  );
}

/**
 * Shows the number, expiry date and CVV of the card above a merchant's web page. They are hidden at first. The customer
 * can copy the details that are visible.
 */
export function CardDetailsBox() {
  const { showCardDetails, showCardNumber, isCvvLoading, data, toggleCardDetails, toggleCvvVisibility } =
    useWebRedirection();
  // Only digits count as a visible CVV. "123" can be copied, but the placeholder "XXX" and the
  // empty text during loading or after a failed request can't.
  const isCvvShown = !showCardNumber && /^\d+$/.test(data.cvv);
  // `toggleCvvVisibility` handles a failed CVV request itself, but rejects if the card can't be
  // read. `toggleCardDetails` catches its own errors, so it needs no such wrapper.
  const flip = () => toggleCvvVisibility().catch(() => toast.show('Please try after some time', 'long'));

  return (
    <View style={styles.place}>
      <LinearGradient
        colors={['#FFFFFF', '#000000', '#FFFFFFB0']}
        start={[0, 0]}
        end={[1, 0]}
        style={styles.frame}
      >
        <View style={styles.box}>
          <View style={styles.row}>
            <Detail label="Card number" value={inFours(data.cardNumber)} canCopy={showCardNumber} />
            <Control
              label={showCardDetails ? 'Hide card details' : 'Show card details'}
              text={showCardDetails ? 'Hide' : 'Show'}
              onPress={toggleCardDetails}
            />
          </View>
          <View style={styles.row}>
            <Detail label="Expiry" value={data.expiryDate} canCopy={showCardNumber} />
            <Detail label="CVV" value={isCvvLoading ? '…' : data.cvv || 'XXX'} canCopy={isCvvShown} />
            {showCardDetails && (
              <Control
                text={showCardNumber ? 'Show CVV' : 'Show number'}
                onPress={flip}
                disabled={isCvvLoading}
              />
            )}
          </View>
        </View>
      </LinearGradient>
    </View>
  );
}

/**
 * Turns "4111111111114321" into "4111 1111 1111 4321". The lookahead prevents a space after the
 * last group. The initial placeholder already contains spaces and stays as it is.
 */
const inFours = (number: string) => (number.includes(' ') ? number : number.replace(/(.{4})(?=.)/g, '$1 '));

/**
 * The spaces are only for display: `copy` gets the value without them, so that payment forms
 * receive plain digits.
 */
function Detail({ label, value, canCopy }: { label: string; value: string; canCopy: boolean }) {
  return (
    <View style={styles.detail}>
      <VynText size="xxs" color={THEME.text_white} textAlign="left" style={styles.label}>
        {label}
      </VynText>
      <Touchable
        label={`Copy ${label}`}
        disabled={!canCopy}
        onPress={() => copy(label, value.replaceAll(' ', ''))}
        hitSlop={{ top: 14, bottom: 10 }}
        style={styles.value}
      >
        <VynText size="s" fontStyle="semiBold" color={THEME.text_white} numberOfLines={1}>
          {value}
        </VynText>
        {canCopy && <Icon name="content-copy" size={16} color={THEME.text_white} />}
      </Touchable>
    </View>
  );
}

interface ControlProps {
  text: string;
  label?: string;
  onPress: () => void;
  /**
   * Set while the CVV loads, so that a second press can't start another switch meanwhile.
   */
  disabled?: boolean;
}

const Control = ({ text, ...touchable }: ControlProps) => (
  <Touchable {...touchable} hitSlop={8} style={styles.control}>
    <VynText size="xxs" fontStyle="bold" color={THEME.text_white}>
      {text}
    </VynText>
  </Touchable>
);

/**
 * The 1-point padding of `frame` lets the gradient show as a border. The radius of `box` is 1
 * smaller, so that both curves run parallel.
 */
const styles = StyleSheet.create({
  place: {
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    backgroundColor: '#000000',
  },
  frame: { padding: 1, borderRadius: DIMENSIONS.BORDER_RADIUS_2 },
  box: {
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2 - 1,
    backgroundColor: '#000000',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.l },
  detail: { flexShrink: 1 },
  label: { opacity: 0.7 },
  value: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  control: {
    marginLeft: 'auto',
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 16,
    backgroundColor: '#FFFFFF26',
  },
});
